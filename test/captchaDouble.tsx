import { useEffect, useEffectEvent } from 'react';
import type { HtmlFrameProps } from '@/device/views/web/HtmlFrame.types';

/** Stands for the captcha's page, whose script jsdom doesn't load: the invisible check passes by itself. */
export function HtmlFrame({ html, onMessage }: HtmlFrameProps) {
  const invisible = html.includes('"invisible"');

  async function solve() {
    const answer = await fetch(`${location.origin}/captcha/token/${invisible ? 'v2-invisible' : 'v2'}`, {
      method: 'POST',
    });
    const event = answer.ok ? { type: 'verified', token: await answer.text() } : { type: 'error' };
    onMessage(JSON.stringify(event));
  }
  const start = useEffectEvent(() => invisible && solve());
  useEffect(() => void start(), []);

  return invisible ? null : <button onClick={solve}>I am a human</button>;
}
