import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

export type LongListHandle<Item> = FlashListRef<Item>;

export type LongListProps<Item> = FlashListProps<Item> & { ref?: Ref<LongListHandle<Item>> };
