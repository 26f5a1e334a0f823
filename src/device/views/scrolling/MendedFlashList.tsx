import { FlashList } from '@shopify/flash-list';
import {
  RecyclerViewContextProvider,
  useRecyclerViewContext,
} from '@shopify/flash-list/dist/recyclerview/RecyclerViewContextProvider';
import type { LongListProps } from './LongList.types';

const noWait = () => {};

/**
 * A FlashList measures no row while one within it has yet to be laid out. It would wait for good for one whose
 * first drawing React has dropped, as it may while the screen is covered: so none asks for that wait.
 */
export function MendedFlashList<Item>(props: LongListProps<Item>) {
  const around = useRecyclerViewContext();
  return (
    <RecyclerViewContextProvider value={around && { ...around, markChildLayoutAsPending: noWait }}>
      <FlashList {...props} />
    </RecyclerViewContextProvider>
  );
}
