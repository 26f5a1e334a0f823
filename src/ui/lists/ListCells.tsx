import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListRow } from './rows';

export type RenderItem<Item> = (item: Item, index: number) => ReactNode;

type Props<Item> = { row: ListRow<Item>; gap: number; horizontal: boolean; renderItem: RenderItem<Item> };

/** One row of a `List`, with the gap that follows it. */
export function ListCells<Item>({ row, gap, horizontal, renderItem }: Props<Item>) {
  const { items, start, cells } = row;
  if (cells === 1) {
    const cell = <Cell item={items[0]} index={start} renderItem={renderItem} />;
    // The list's own view of the row does for it.
    if (gap === 0 && !horizontal) return cell;
    return <View style={horizontal ? { paddingRight: gap } : { paddingBottom: gap }}>{cell}</View>;
  }
  // Keyed by column, so that a recycled row keeps its views.
  return (
    <View style={[styles.row, { columnGap: gap, paddingBottom: gap }]}>
      {Array.from({ length: cells }, (_, column) => (
        <View key={column} style={styles.cell}>
          <Cell item={items[column]} index={start + column} renderItem={renderItem} />
        </View>
      ))}
    </View>
  );
}

type CellProps<Item> = { item: Item | undefined; index: number; renderItem: RenderItem<Item> };

/** A component of its own, so that a change to one item redraws no other. */
function Cell<Item>({ item, index, renderItem }: CellProps<Item>) {
  return <>{item !== undefined && renderItem(item, index)}</>;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, cell: { flex: 1 } });
