import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReadable } from '@/core/theme/Ground';
import { Spinner } from './Spinner';

type Props = {
  loading?: boolean;
  /** Of the spinner. */
  color?: string;
  children: ReactNode;
};

/** While `loading`, a small spinner stands where its content stood, in the same room. */
export function SpinnerInPlace({ loading, color, children }: Props) {
  const readable = useReadable(color);
  if (!loading) return children;
  return (
    <View style={styles.room}>
      <View style={[styles.room, styles.unseen]}>{children}</View>
      <View style={styles.spinner}>
        <Spinner size="small" color={readable} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexShrink: 1 },
  unseen: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
