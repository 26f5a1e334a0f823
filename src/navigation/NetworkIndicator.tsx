import { StyleSheet, View } from 'react-native';
import Animated, { SlideInRight, SlideOutLeft } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocale } from '@/core/language/useLocale';
import { useNavigationType } from '@/core/navigation/useNavigationType';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { useNetwork } from '@/core/useNetwork';
import { useTabBarHeight } from '@/ui/layout/systemRoom';
import { StyledText } from '@/ui/text/StyledText';

export function NetworkIndicator() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { isConnected } = useNetwork();
  const authenticated = useAuthStore('authenticated');
  const tabBarVisible = useUiStore('tabBarVisible');
  const aboveTabs = useNavigationType() === 'tabs' && tabBarVisible && authenticated;
  const tabBar = useTabBarHeight();
  const { bottom } = useSafeAreaInsets();
  const place = aboveTabs ? { bottom: tabBar } : { bottom: 0, paddingBottom: bottom };

  if (isConnected) return null;
  return (
    <Animated.View
      role="alert"
      entering={SlideInRight}
      exiting={SlideOutLeft}
      style={[styles.bar, place, { backgroundColor: colors.red }]}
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
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  texts: { minHeight: 60, justifyContent: 'center', gap: 2 },
});
