import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { ProgressBar } from '@/ui/widgets/ProgressBar';

export function StreakProgressBar(props: { percent: number; color?: string }) {
  const { t } = useLocale();
  return <ProgressBar {...props} aria-label={t('Progress today')} style={styles.bar} />;
}

const styles = StyleSheet.create({ bar: { width: '100%', marginTop: 10 } });
