import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useTheme } from '@/core/theme/useTheme';
import { type Toast, type ToastPosition, useCurrentToast } from '@/core/toasts';
import { useKeyboardHeight } from '@/ui/layout/systemRoom';
import { messageColor } from './messageColor';

const edges = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;

const placeAt = ({ edge, offset }: ToastPosition): ViewStyle => ({
  justifyContent: edges[edge],
  transform: [{ translateY: offset }],
});

/** Draws the current toast above its children, dialogs included. Touches pass through it. */
export function ToastHost({ children }: { children: ReactNode }) {
  const toast = useCurrentToast();
  const keyboard = useKeyboardHeight();
  // Browsers read a new alert out by themselves; Android has to be told.
  useEffect(() => {
    if (toast) AccessibilityInfo.announceForAccessibility(toast.text);
  }, [toast]);

  return (
    <>
      {children}
      <View style={[styles.layer, { paddingBottom: keyboard }]}>
        {toast && (
          <View style={[styles.place, placeAt(toast.position)]}>
            <ToastView key={toast.text} text={toast.text} look={toast.look} />
          </View>
        )}
      </View>
    </>
  );
}

function ToastView({ text, look }: Pick<Toast, 'text' | 'look'>) {
  const theme = useTheme();
  const alarm = look === 'alarm';
  const paint = alarm
    ? styles.alarm
    : { backgroundColor: theme.modalBg, borderColor: messageColor(theme, look) };
  return (
    <Animated.View entering={FadeIn.duration(200)} role="alert" style={[styles.toast, paint]}>
      <Text style={[styles.text, { color: alarm ? 'white' : theme.textColor }]}>{text}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 30000, overflow: 'hidden', pointerEvents: 'none' },
  place: { flex: 1, alignItems: 'center', paddingHorizontal: 20 },
  toast: { maxWidth: 400, padding: 15, borderRadius: 24, borderWidth: 3 },
  alarm: { backgroundColor: '#CD5146', borderColor: '#CD5146' },
  text: { fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
});
