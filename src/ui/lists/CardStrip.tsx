import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInLeft, SlideOutLeft } from 'react-native-reanimated';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Touchable } from '@/ui/controls/Touchable';
import type { Glyph } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { CentredPulse } from '@/ui/widgets/Pulse';
import { List, type ListProps } from './List';

type AddButton = { label: string; glyph: Glyph; onPress: () => void; pulsing?: boolean; top?: number };

type Props<Item> = Pick<ListProps<Item>, 'items' | 'keyOf' | 'kindOf' | 'renderItem' | 'gap' | 'testID'> & {
  height: number;
  add: AddButton;
};

const ADD_HIDES_AFTER = 40;

/** A horizontal row of cards. Until it is scrolled, a button to add one's own stands before the first. */
export function CardStrip<Item>({ height, add, ...list }: Props<Item>) {
  const [atStart, setAtStart] = useState(true);

  function follow(offset: number) {
    if (offset !== ADD_HIDES_AFTER) setAtStart(offset < ADD_HIDES_AFTER);
  }

  return (
    <View style={[styles.strip, { height }]}>
      <List gap={2} {...list} header={<View style={styles.lead} />} horizontal onScroll={follow} />
      {atStart && <AddButtonContainer top={height / 2 - 20} {...add} />}
    </View>
  );
}

function AddButtonContainer({ label, glyph, onPress, pulsing, top }: AddButton) {
  const { gradientGold } = useTheme().colors;
  return (
    <Animated.View entering={SlideInLeft.delay(500)} exiting={SlideOutLeft} style={[styles.place, { top }]}>
      <Touchable aria-label={label} onPress={() => onPress()} style={styles.tab}>
        {pulsing && <CentredPulse size={80} />}
        <OnPicture>
          <GradientIcon {...glyph} size={30} gradients={gradientGold} />
        </OnPicture>
      </Touchable>
    </Animated.View>
  );
}

const TAB_WIDTH = 52;

const styles = StyleSheet.create({
  strip: { width: '100%' },
  lead: { width: TAB_WIDTH + 4 },
  place: { position: 'absolute', left: 0 },
  tab: {
    width: TAB_WIDTH,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 40,
    borderBottomRightRadius: 40,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
