import { STAND_IN_ORIGIN } from '@/core/addresses';
import { currentLanguage, translate } from '@/core/language/translations';
import { settings } from '@/device/settings';

/** The two checks, by the name that the server knows them by. The invisible one dims the screen only when it drags on. */
const checks = {
  'v2-invisible': { sitekey: settings.RECAPTCHA_INVISIBLE_SITE_KEY, size: 'invisible', dimAfter: '1.5s' },
  v2: { sitekey: settings.RECAPTCHA_SITE_KEY, size: 'normal', dimAfter: '0s' },
};

export type CaptchaVersion = keyof typeof checks;

export type CaptchaEvent =
  | { type: 'verified'; token: string }
  | { type: 'error'; error: string }
  | { type: 'expired' | 'closed' };

/** A value as it may stand inside a script. */
const literal = (value: string) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The page that runs one check and posts a `CaptchaEvent`. Without a site key the stand-in server's widget runs. */
export function captchaPage(version: CaptchaVersion) {
  const { sitekey, size, dimAfter } = checks[version];
  const home = sitekey ? 'https://www.google.com/recaptcha' : `${STAND_IN_ORIGIN}/captcha`;
  const script = `${home}/api.js?render=explicit&onload=start&hl=${encodeURIComponent(currentLanguage())}`;
  return `<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0 }
  main { position: fixed; inset: 0; display: grid; place-content: center; justify-items: center; gap: 20px }
  main { background: #000e; animation: appear .2s ${dimAfter} both }
  #cancel { padding: 12px 24px; border: 0; border-radius: 24px; background: #3a3f47; color: #fff }
  #cancel { font: 600 16px Roboto, system-ui; cursor: pointer }
  @keyframes appear { from { opacity: 0; visibility: hidden } }
</style>
<main><div id="widget"></div><button id="cancel"></button></main>
<script>
  const post = (event) => app.postMessage(JSON.stringify(event));
  const fail = (error) => post({ type: 'error', error });
  const cancel = document.getElementById('cancel');
  cancel.textContent = ${literal(translate('Cancel'))};
  cancel.onclick = () => post({ type: 'closed' });
  addEventListener('keydown', ({ key }) => key === 'Escape' && cancel.click());

  function start() {
    const size = ${literal(size)};
    const widget = grecaptcha.render('widget', {
      sitekey: ${literal(sitekey)},
      size,
      action: 'login',
      callback: (token) => post({ type: 'verified', token }),
      'expired-callback': () => post({ type: 'expired' }),
      'error-callback': () => fail('The check could not be made.'),
    });
    if (size === 'invisible') grecaptcha.execute(widget);
  }
  const notLoaded = () => fail('The widget could not be loaded.');
  document.head.append(
    Object.assign(document.createElement('script'), { src: ${literal(script)}, onerror: notLoaded }),
  );
</script>`;
}
