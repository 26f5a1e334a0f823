import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/core/theme/useTheme';
import { useWidth } from './windowSize';

/** Keeps all that the app draws within its width, in the middle of a wider window. */
export function AppColumn({ children }: { children: ReactNode }) {
  const { screenBg, headerIconCircle } = useTheme();
  const paint = { backgroundColor: screenBg, boxShadow: `0 0 0 1px ${headerIconCircle}` };
  return <View style={[styles.column, paint, { width: useWidth() }]}>{children}</View>;
}

const styles = StyleSheet.create({ column: { flex: 1, alignSelf: 'center', overflow: 'hidden' } });
