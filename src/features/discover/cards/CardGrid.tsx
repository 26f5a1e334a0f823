import { StyleSheet, View } from 'react-native';
import { useProfile } from '@/core/members/useProfile';
import { useWidth } from '@/ui/layout/windowSize';
import { List, type ListProps } from '@/ui/lists/List';
import type { DiscoverCardType } from './catalogue';
import { renderCard } from './renderCard';

export type CardPair = [left: DiscoverCardType, right: DiscoverCardType];

type Props = Pick<ListProps<unknown>, 'header' | 'reload'> & {
  pairs: CardPair[];
  /** How much narrower than half the window a card is. */
  inset?: number;
  /** A card's height over its width. */
  ratio?: number;
  colGap?: number;
  rowGap?: number;
  subtitleOf?: (kind: DiscoverCardType) => string | undefined;
};

/** Cards of the catalogue, two by two. */
export function CardGrid({
  pairs,
  inset = 4,
  ratio = 1.4,
  colGap = 2,
  rowGap = 2,
  subtitleOf,
  ...list
}: Props) {
  const gender = useProfile().profile?.gender;
  const cardWidth = useWidth() / 2 - inset;
  const size = { cardWidth, cardHeight: cardWidth * ratio };
  return (
    <List
      {...list}
      testID="cards"
      items={pairs}
      keyOf={(kinds) => kinds.join()}
      gap={rowGap}
      renderItem={(kinds) => (
        <View style={[styles.pair, { width: 2 * cardWidth + colGap }]}>
          {kinds.map((kind, column) => (
            <View key={column}>{renderCard(kind, { ...size, subtitle: subtitleOf?.(kind) }, gender)}</View>
          ))}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', alignSelf: 'center', justifyContent: 'space-between' },
});
