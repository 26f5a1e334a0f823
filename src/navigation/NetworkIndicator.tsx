import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { LayoutAnimationConfig, SlideInRight, SlideOutLeft } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useNetwork } from '@/core/useNetwork';
import { useCoveredFoot, useKeyboardHeight } from '@/ui/layout/systemRoom';
import { StyledText } from '@/ui/text/StyledText';

/** Whether the screens beneath have to show the indicator. */
const IndicatorDue = createContext(false);

export function WatchNetwork({ children }: { children: ReactNode }) {
  const { isConnected } = useNetwork();
  // A keyboard would lie over it.
  const due = useKeyboardHeight() === 0 && !isConnected;
  return <IndicatorDue value={due}>{children}</IndicatorDue>;
}

/** Ends a screen above the network indicator while there is one, which stands above the tab bar where there is one. */
export function AboveNetworkIndicator({ children }: { children: ReactNode }) {
  const due = use(IndicatorDue);
  const foot = useCoveredFoot();
  return (
    <View style={styles.whole}>
      {/* The screen keeps its own foot clear. That part lies under the indicator, whose own lies under the tab bar. */}
      <View style={[styles.whole, due && { marginBottom: -foot }]}>
        <IndicatorDue value={false}>{children}</IndicatorDue>
      </View>
      <LayoutAnimationConfig skipEntering>{due && <NetworkIndicator foot={foot} />}</LayoutAnimationConfig>
    </View>
  );
}

function NetworkIndicator({ foot }: { foot: number }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Animated.View
      role="alert"
      entering={SlideInRight}
      exiting={SlideOutLeft}
      style={[styles.bar, { paddingBottom: foot, backgroundColor: colors.red }]}
    >
      <View style={styles.texts}>
        <StyledText size={18} weight={900} color="white">
          {t('No Internet Connection')}
        </StyledText>
        <StyledText size={14} color="white">
          {t('Please check your internet connection')}
        </StyledText>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  bar: { alignItems: 'center' },
  texts: { minHeight: 60, justifyContent: 'center', gap: 2 },
});
