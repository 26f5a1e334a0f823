import { StyleSheet } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { navigate } from '@/core/navigation/routes';
import { useNavigationType } from '@/core/navigation/useNavigationType';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { StyledText } from '@/ui/text/StyledText';

/** Over a grid's foot: the ways to add a reel and to the member's own stream. */
export function FloatingButtons() {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  const track = useTrack();
  const bottom = useNavigationType() === 'tabs' ? 150 : 70;

  function addVideo() {
    track('add_video_button_tapped');
    navigate('AddReelScreen');
  }

  function watch() {
    track('videos_for_you_button_tapped');
    hapticImpactLight();
    navigate('ReelsForYou');
  }

  return (
    <Animated.View entering={SlideInDown} exiting={SlideOutDown} style={[styles.place, { bottom }]}>
      <HeaderIcon
        type="VideoCall"
        label={t('Add video')}
        size={48}
        iconColor="white"
        circleGradients={colors.gradientPrimary}
        onPress={addVideo}
      />
      <Touchable activeOpacity={0.8} onPress={watch} style={[styles.pill, { backgroundColor: paperBg }]}>
        <Ground color={paperBg}>
          <GradientIcon iconLib="Octicons" iconName="video" size={24} gradients={colors.gradientPrimary} />
          <StyledText weight={600}>{t('Videos For you')}</StyledText>
        </Ground>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    gap: 10,
    pointerEvents: 'box-none',
  },
  pill: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
  },
});
