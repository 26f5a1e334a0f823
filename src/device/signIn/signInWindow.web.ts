const LOOK_EVERY = 300;

/** The address that the redirect page sends from the window; nothing when the window is closed before. */
function lastAddressOf(popup: Window, redirectOrigin: string) {
  return new Promise<string | undefined>((resolve) => {
    // The page closes itself as it sends, so its message is given one more round to arrive.
    let closed = false;
    const watch = setInterval(() => (closed ? end() : (closed = popup.closed)), LOOK_EVERY);

    function listen({ source, origin, data }: MessageEvent) {
      const fromOurPage = source === popup && origin === redirectOrigin;
      if (fromOurPage && typeof data === 'string') end(data);
    }
    function end(address?: string) {
      clearInterval(watch);
      window.removeEventListener('message', listen);
      resolve(address);
    }
    window.addEventListener('message', listen);
  });
}

/** Opens a provider's page in a window of its own. Gives nothing when the browser blocks that. */
export function openSignInWindow(url: string, redirectOrigin: string) {
  const popup = window.open(url, '_blank', 'width=500,height=650');
  if (!popup) return undefined;
  return { lastAddress: lastAddressOf(popup, redirectOrigin), close: () => popup.close() };
}
