import wheel from '@assets/wheel.png';
import back from '@assets/wheel_back.png';
import centre from '@assets/wheel_center.png';
import pointer from '@assets/wheel_knob.png';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { audioClick3 } from '@/core/sounds';
import { OnPicture } from '@/core/theme/Ground';
import { usePassed } from '@/core/timers';
import { Picture } from '@/device/pictures/Picture';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';
import { middleOf, type Prize, sectors, WHEEL_SIZE } from './prizes';
import { TURN_TIME, useFreeSpin } from './useFreeSpin';

type Props = {
  /** Whether a press may spin. */
  open: boolean;
  wonJackpot: (credits: number) => void;
};

const WHOLE_TURNS = 10 * 360;
/** It zooms in late, and a second tap on what opened the screen would use up the day's spin. */
const WHEEL_SEEN_AFTER = 1000;
const slowingDown = { duration: TURN_TIME, easing: Easing.bezier(0.23, 1, 0.32, 1) };

export function FortuneWheel({ open, wonJackpot }: Props) {
  const { t } = useLocale();
  const rotation = useSharedValue(0);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get()}deg` }] }));
  const turnTo = (angle: number) =>
    rotation.set(withSequence(withTiming(0, { duration: 0 }), withTiming(WHOLE_TURNS + angle, slowingDown)));
  const spin = useFreeSpin({ turnTo, wonJackpot });
  const seen = usePassed(WHEEL_SEEN_AFTER);

  function press() {
    audioClick3();
    if (open) void spin();
  }

  return (
    <Touchable
      aria-label={t('Spin the wheel')}
      activeOpacity={1}
      disabled={!seen}
      onPress={press}
      style={styles.frame}
    >
      <Picture source={back} style={styles.layer} />
      <Animated.View aria-hidden style={[styles.layer, turned]}>
        <Picture source={wheel} style={styles.layer} />
        <OnPicture>
          {sectors.map(
            (prize, place) => prize && <SectorLabel key={prize.reward} prize={prize} place={place} />,
          )}
        </OnPicture>
      </Animated.View>
      <Picture source={pointer} style={styles.layer} />
      <Picture source={centre} style={styles.layer} />
    </Touchable>
  );
}

/** Written over the picture, so that it is in the member's language. */
function SectorLabel({ prize, place }: { prize: Prize; place: number }) {
  const { t } = useLocale();
  const ink = { color: 'white', allowFontScaling: false, selectable: false, numberOfLines: 1 };
  return (
    <View style={[styles.label, { transform: [{ rotate: `${middleOf(place)}deg` }] }]}>
      <StyledText {...ink} size={18} weight={900}>
        {prize.amount}
      </StyledText>
      <StyledText {...ink} size={11} weight={600}>
        {t(prize.unit)}
      </StyledText>
    </View>
  );
}

const LABEL_WIDTH = 72;

const styles = StyleSheet.create({
  // The corners of the turning square must not make the sheet scroll.
  frame: { width: WHEEL_SIZE, height: WHEEL_SIZE, overflow: 'hidden' },
  layer: StyleSheet.absoluteFill,
  label: {
    position: 'absolute',
    left: (WHEEL_SIZE - LABEL_WIDTH) / 2,
    width: LABEL_WIDTH,
    height: WHEEL_SIZE,
    paddingTop: 22,
    alignItems: 'center',
  },
});
