import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { getPopularityColor } from './popularity';

type Props = {
  /** From 0 to 100. */
  popularity: number;
  /** Of the track. */
  backgroundColor?: string;
};

// A sliver always shows, so that the band's colour does.
const LEAST_FILL = 5;

export function PopularityBar({ popularity, backgroundColor }: Props) {
  const theme = useTheme();
  const width = `${Math.max(popularity, LEAST_FILL)}%` as const;
  return (
    <View style={[styles.track, { backgroundColor: backgroundColor ?? theme.screenBg }]}>
      <View style={[styles.fill, { width, backgroundColor: getPopularityColor(popularity, theme) }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: 8, borderRadius: 4, overflow: 'hidden' },
  fill: { height: '100%' },
});
