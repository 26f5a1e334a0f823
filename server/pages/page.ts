import { html } from '../http/route';

/** Makes a text safe to stand in HTML, also inside an attribute. */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

const palettes = {
  light: 'color-scheme: light; background: #ffffff; color: #1f1d2b',
  dark: 'color-scheme: dark; background: #17161d; color: #ecebf3',
};

const DARK_THEMES = ['dark', 'blue', 'darkBlue', 'red', 'darkRed', 'purple'];

/** A small page for a phone, light or dark as the address's `theme` asks. `body` is HTML. */
export function page(url: URL, title: string, body: string, status = 200) {
  const palette = DARK_THEMES.includes(url.searchParams.get('theme') ?? '') ? 'dark' : 'light';
  return html(
    `<!doctype html>
<html lang="en" style="${palettes[palette]}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)}</title>
<style>
  body { max-width: 36rem; margin: 0 auto; padding: 20px; font: 16px/1.55 system-ui, sans-serif }
  h1 { margin: 0 0 8px; font-size: 24px }
  h2 { margin: 24px 0 4px; font-size: 17px }
  p { margin: 0 0 12px }
  input, button { box-sizing: border-box; width: 100%; margin: 0 0 12px; padding: 12px 16px; font: inherit }
  input, button { border: 1px solid #8886; border-radius: 12px }
  button { background: #8881; cursor: pointer }
  small { opacity: .65 }
</style>
<h1>${escapeHtml(title)}</h1>
${body}
</html>`,
    status,
  );
}
