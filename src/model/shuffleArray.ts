/** A shuffled copy, every order as likely as any other (Fisher–Yates). No view uses it. */
export function shuffleArray<Item extends {}>(list: readonly Item[]) {
  const items = [...list];
  for (let last = items.length - 1; last > 0; last--) {
    const drawn = Math.floor(Math.random() * (last + 1));
    const [a, b] = [items[last], items[drawn]];
    if (a !== undefined && b !== undefined) [items[last], items[drawn]] = [b, a];
  }
  return items;
}
