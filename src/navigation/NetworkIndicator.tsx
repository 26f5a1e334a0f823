import { StyleSheet, View } from 'react-native';
import Animated, { SlideInRight, SlideOutLeft } from 'react-native-reanimated';
import { TAB_BAR_HEIGHT } from '@/core/constants';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { useLocale } from '@/core/useLocale';
import { useNavigationType } from '@/core/useNavigationType';
import { useNetwork } from '@/core/useNetwork';
import { StyledText } from '@/ui/text/StyledText';

export function NetworkIndicator() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { isConnected } = useNetwork();
  const authenticated = useAuthStore('authenticated');
  const tabBarVisible = useUiStore('tabBarVisible');
  const aboveTabs = useNavigationType() === 'tabs' && tabBarVisible && authenticated;

  if (isConnected) return null;
  return (
    <Animated.View
      role="alert"
      entering={SlideInRight}
      exiting={SlideOutLeft}
      style={[styles.bar, { bottom: aboveTabs ? TAB_BAR_HEIGHT : 0, backgroundColor: colors.red }]}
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
    minHeight: 60,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  texts: { gap: 2 },
});
