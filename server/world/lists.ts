/** A sorted copy, the highest score first. Equals keep their order, so pages never overlap. */
export function highestFirst<Item>(items: readonly Item[], score: (item: Item) => number | Date) {
  return items
    .map((item) => ({ item, rank: Number(score(item)) }))
    .sort((a, b) => b.rank - a.rank)
    .map(({ item }) => item);
}

export const newestFirst = <Item extends { created: Date }>(items: readonly Item[]) =>
  highestFirst(items, (item) => item.created);

export const withId = <Item extends { _id: string }>(items: readonly Item[], id: string | null | undefined) =>
  items.find((item) => item._id === id);
