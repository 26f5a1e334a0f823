import { StyleSheet } from 'react-native';
import type { TouchableProps } from '@/ui/controls/Touchable';
import { Paper } from '@/ui/surfaces/Paper';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';

/** One place in a grid of the member's own media: `size` wide, and half as much again high. */
export function Tile({ size, ...props }: Omit<TouchableProps, 'style'> & { size: number }) {
  return (
    <PaperTouch
      width={size}
      height={1.5 * size}
      padding={0}
      borderRadius={4}
      style={styles.tile}
      {...props}
    />
  );
}

/** The place of a tile before it is known what stands there. */
export const BareTile = ({ size }: { size: number }) => (
  <Paper width={size} height={1.5 * size} padding={0} borderRadius={4}>
    {null}
  </Paper>
);

const styles = StyleSheet.create({ tile: { justifyContent: 'center', gap: 6, overflow: 'hidden' } });
