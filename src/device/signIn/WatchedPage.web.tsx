import { useEffect, useEffectEvent, useState } from 'react';
import { openSignInWindow } from './signInWindow.web';
import type { WatchedPageProps } from './WatchedPage.types';

/** Providers refuse to stand in a frame, so their page gets a window, which goes when this view does. */
export function WatchedPage({ url, redirectOrigin, renderApart, onAddress }: WatchedPageProps) {
  const [opening, setOpening] = useState(0);
  const [ended, setEnded] = useState<number>();
  const heard = useEffectEvent(onAddress);

  useEffect(() => {
    let watching = true;
    const popup = openSignInWindow(url, redirectOrigin);
    void Promise.resolve(popup?.lastAddress).then((address) => {
      if (!watching) return;
      setEnded(opening);
      if (address) heard(address);
    });
    return () => {
      watching = false;
      popup?.close();
    };
  }, [url, redirectOrigin, opening]);

  return renderApart({ isOpen: ended !== opening, reopen: () => setOpening(opening + 1) });
}
