import { useEffect, useEffectEvent, useRef } from 'react';
import type { HtmlFrameProps } from './HtmlFrame.types';

export function HtmlFrame({ html, title, onMessage }: HtmlFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const heard = useEffectEvent(onMessage);

  // Written rather than given as `srcDoc`: only so does the page stand at the app's address.
  useEffect(() => {
    const page = frame.current?.contentWindow;
    if (!page) return;
    page.document.open();
    Object.assign(page, { app: { postMessage: (text: string) => heard(text) } });
    page.document.write(`<!doctype html>${html}`);
    page.document.close();
  }, [html]);

  return (
    <iframe ref={frame} title={title} style={{ flex: 1, width: '100%', border: 0, colorScheme: 'normal' }} />
  );
}
