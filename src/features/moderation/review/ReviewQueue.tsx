import type { ReactNode } from 'react';
import { useWidth } from '@/ui/layout/windowSize';
import { List } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import type { CardSize } from './ReviewCard';
import { type Decide, type Queue, useReviewQueue } from './useReviewQueue';

const MARGIN = 20;

type Props<Data, Item> = Queue<Data, Item> & {
  /** Shown as it is, in every language. */
  whenEmpty: string;
  renderCard: (item: Item, size: CardSize, decide: Decide) => ReactNode;
};

export function ReviewQueue<Data, Item>({ whenEmpty, renderCard, ...queue }: Props<Data, Item>) {
  const { list, decideOn } = useReviewQueue(queue);
  const width = Math.min(useWidth() - 2 * MARGIN, 500);
  const size = { width, height: 1.5 * width };

  return (
    <List
      {...list}
      keyOf={queue.keyOf}
      renderItem={(item) => renderCard(item, size, decideOn(item))}
      padding={MARGIN}
      gap={MARGIN}
      empty={
        <StyledText size={20} weight={700} align="center">
          {whenEmpty}
        </StyledText>
      }
    />
  );
}
