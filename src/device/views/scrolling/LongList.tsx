import { FlashList } from '@shopify/flash-list';
import type { LongListProps } from './LongList.types';

export function LongList<Item>(props: LongListProps<Item>) {
  return <FlashList {...props} />;
}
