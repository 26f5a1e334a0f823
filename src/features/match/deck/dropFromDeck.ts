const listeners = new Set<(userId: string) => void>();

/** Takes a member out of the deck without a vote, as after a block. Without an open deck it does nothing. */
export const dropFromDeck = (userId: string) => listeners.forEach((listener) => listener(userId));

export function onDropFromDeck(listener: (userId: string) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
