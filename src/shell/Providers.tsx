import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { ThemeProvider } from '@/core/theme/ThemeProvider';
import { themeFor } from '@/core/theme/themes';
import { setPageColor } from '@/device/system/page';
import { AdCoverHost } from '@/features/ads/AdCoverHost';
import { dialogRegistry } from '@/navigation/dialogRegistry';
import { noteTouches } from '@/ui/controls/claimPress';
import { DialogStack } from '@/ui/dialogs/DialogStack';
import { ToastHost } from '@/ui/feedback/ToastHost';
import { AppColumn } from '@/ui/layout/AppColumn';

type Props = { dialogs?: typeof dialogRegistry; children: ReactNode };

/** What every screen relies on: safe areas, gestures, the theme, toasts and dialogs. */
export function Providers({ dialogs = dialogRegistry, children }: Props) {
  const theme = themeFor(useAuthStore('theme'));
  useEffect(() => setPageColor(theme.headerBg), [theme]);
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={styles.fill} {...noteTouches}>
        <ThemeProvider theme={theme}>
          <AppColumn>
            <AdCoverHost>
              <ToastHost>
                <DialogStack stack={dialogs}>
                  <StatusBar style={theme.name === 'light' ? 'dark' : 'light'} />
                  {children}
                </DialogStack>
              </ToastHost>
            </AdCoverHost>
          </AppColumn>
        </ThemeProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
