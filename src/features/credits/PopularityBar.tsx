import { StyleSheet } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { ProgressBar } from '@/ui/widgets/ProgressBar';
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
  return (
    <ProgressBar
      aria-hidden
      percent={Math.max(popularity, LEAST_FILL)}
      color={getPopularityColor(popularity, theme)}
      trackColor={backgroundColor ?? theme.screenBg}
      style={styles.bar}
    />
  );
}

const styles = StyleSheet.create({ bar: { width: '100%' } });
