import { StyleSheet, View } from 'react-native';
import PlayIcon from 'react-native-heroicons/solid/PlayIcon';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { useFilter } from '@/core/stores/useFilter';
import { useTheme } from '@/core/theme/useTheme';
import { useVideoStatus, type VideoHandle } from '@/device/media/video/videoHandle';
import { numberToShortString } from '@/model/counts';
import { Touchable } from '@/ui/controls/Touchable';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { StyledText } from '@/ui/text/StyledText';
import { ProgressBar } from '@/ui/widgets/ProgressBar';

type Props = { views: number; handle: VideoHandle; showAds: boolean };

const LINE_HEIGHT = 26;
const lineTop = (showAds: boolean) => (showAds ? 180 : 110);

/** How far down the page they reach. */
export const factsEnd = (showAds: boolean) => lineTop(showAds) + LINE_HEIGHT;

/** Under the player's title: how far the reel has played, that safe search is on, and how often it was seen. */
export function ReelFacts({ views, handle, showAds }: Props) {
  const safeSearch = useFilter('safeSearch');
  const top = lineTop(showAds);
  return (
    <>
      <View style={[styles.band, { top: showAds ? 160 : 80 }]}>
        <ReelSlider handle={handle} />
      </View>
      {safeSearch && <SafeSearchChip top={top} />}
      <View style={[styles.line, styles.views, { top }]}>
        <PlayIcon size={16} color="white" />
        <StyledText size={14} weight={600} color="white" shadow="black">
          {numberToShortString(views)}
        </StyledText>
      </View>
    </>
  );
}

function ReelSlider({ handle }: { handle: VideoHandle }) {
  const duration = useVideoStatus(handle, 'duration');
  const position = useVideoStatus(handle, 'position');
  return (
    <ProgressBar
      aria-hidden
      percent={duration ? (100 * position) / duration : 0}
      color="#fff"
      style={styles.slider}
    />
  );
}

function SafeSearchChip({ top }: { top: number }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable
      onPress={() => navigate('FilterScreen')}
      hitSlop={8}
      style={[styles.line, styles.chip, { top }]}
    >
      <GradientIcon
        iconLib="FontAwesome6"
        iconName="shield-cat"
        size={14}
        gradients={colors.gradientPrimary}
      />
      <StyledText size={12} weight={600} color="white">
        {t('Safe search')}
      </StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    width: '100%',
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  slider: { width: 200, height: 3, borderRadius: 3 },
  line: {
    position: 'absolute',

    height: LINE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  views: { right: 20, pointerEvents: 'none' },
  chip: { left: 20, paddingHorizontal: 9, borderRadius: 13, backgroundColor: 'rgba(0, 0, 0, 0.45)' },
});
