export type ListRow<Item> = {
  items: [Item, ...Item[]];
  /** The place of its first item in the whole list. */
  start: number;
  /** How many cells share its width, the empty ones of a short row included. */
  cells: number;
};

/** Deals items into rows of so many columns. A wide item has a row to itself, and ends the one before it. */
export function toRows<Item>(items: readonly Item[], columns: number, isWide?: (item: Item) => boolean) {
  const rows: ListRow<Item>[] = [];
  for (const [start, item] of items.entries()) {
    const last = rows.at(-1);
    if (isWide?.(item)) rows.push({ items: [item], start, cells: 1 });
    else if (last && last.items.length < last.cells) last.items.push(item);
    else rows.push({ items: [item], start, cells: columns });
  }
  return rows;
}
