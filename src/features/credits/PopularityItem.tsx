import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import ChevronRightIcon from 'react-native-heroicons/outline/ChevronRightIcon';
import { useTheme } from '@/core/theme/useTheme';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';

type Props = {
  title: string;
  subtitle: string;
  onPress: () => void;
  icon?: ReactNode;
  /** Stands in the icon's place, and takes its own presses. */
  button?: ReactNode;
};

export function PopularityItem({ icon, button, ...item }: Props) {
  const { colors } = useTheme();
  return (
    <View style={styles.item}>
      <PaperTouchItem
        {...item}
        titleWidth="auto"
        icon={<View style={styles.cell}>{icon}</View>}
        actionIcon={<ReadableIcon Icon={ChevronRightIcon} size={20} color={colors.pink} />}
      />
      {/* Over the card, not in it: screen readers can't reach a button inside a button. */}
      {button && <View style={[styles.cell, styles.over]}>{button}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { width: '100%', justifyContent: 'center' },
  cell: { width: 40, alignItems: 'center' },
  over: { position: 'absolute', left: 10, pointerEvents: 'box-none' },
});
