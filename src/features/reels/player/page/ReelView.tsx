import { StyleSheet, View } from 'react-native';
import type { ReelFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useUiStore } from '@/core/stores/useUiStore';
import { useVideoHandle } from '@/device/media/video/videoHandle';
import { Picture } from '@/device/pictures/Picture';
import { LinearGradient } from '@/device/views/LinearGradient';
import { type ControlsProps, ReelViewControls } from '@/features/reels/player/controls/ReelViewControls';
import type { PageProps } from '@/features/reels/player/ReelPager';
import { getShortName } from '@/model/member/names';
import { Spinner } from '@/ui/feedback/Spinner';
import { getImageSource } from '@/ui/imageSources';
import { useCoveredFoot } from '@/ui/layout/systemRoom';
import { outOfReach } from '@/ui/outOfReach';
import { StyledText } from '@/ui/text/StyledText';
import { MatchControls } from './MatchControls';
import { factsEnd, ReelFacts } from './ReelFacts';
import { ReelVideo } from './ReelVideo';

type Props = ControlsProps &
  PageProps & {
    /** The player's banner shows, and what stands at the top makes room for it. */
    showAds: boolean;
    mayStart: boolean;
  };

/** Lets white be read on a bright video. */
const SHADE = ['#00000066', '#00000000', '#00000000', '#00000080'] as const;
const SHADE_STOPS = [0, 0.25, 0.55, 1] as const;

/** One reel as a whole page. The page in view has a player, and the next one loads; the thumbnail stands in until the first frame. */
export function ReelView(props: Props) {
  const { reel, me, feedType, isMutedUI, setIsMutedUI, height, showAds, inView, isNext, mayStart } = props;
  const handle = useVideoHandle();
  const foot = useCoveredFoot();
  return (
    <View testID={inView ? 'reel-in-view' : undefined} style={styles.page} {...outOfReach(!inView)}>
      {reel.uploadComplete && (
        <Picture
          source={getImageSource(reel.thumbnailUrl)}
          blurhash={reel.thumbnailBlurhash}
          style={StyleSheet.absoluteFill}
        />
      )}
      {reel.uploadComplete && (inView || isNext) && (
        <ReelVideo url={reel.url} handle={handle} muted={isMutedUI} mayStart={mayStart} inView={inView} />
      )}
      {reel.uploadComplete === false && <Processing />}
      <LinearGradient colors={SHADE} locations={SHADE_STOPS} style={styles.shade} />
      <View style={[styles.overlays, { bottom: foot }]}>
        <ReelFacts views={reel.views ?? 0} handle={handle} showAds={showAds} />
        <ReelViewControls
          {...{ reel, me, feedType, isMutedUI, setIsMutedUI }}
          room={height - foot - factsEnd(showAds)}
        />
        <Caption owner={reel.user} description={reel.description} />
      </View>
    </View>
  );
}

function Processing() {
  const { t } = useLocale();
  return (
    <View style={styles.processing}>
      <Spinner />
      <StyledText color="white">{t('Video upload not completed')}</StyledText>
      <StyledText color="white">{t('Processing video...')}</StyledText>
    </View>
  );
}

function Caption({
  owner,
  description,
}: Pick<ReelFragment, 'description'> & { owner: ReelFragment['user'] }) {
  const reelMatchControls = useUiStore('reelMatchControls');
  // Line breaks would push the name off the page.
  const text = description?.trim().replace(/\s+/g, ' ');
  return (
    <View style={styles.caption}>
      {reelMatchControls && owner.matchesFilter && <MatchControls user={owner} />}
      <View style={styles.texts}>
        <StyledText size={20} weight={900} color="white" shadow="black">
          {getShortName(owner, 30)}
        </StyledText>
        {text ? (
          <StyledText color="white" shadow="black">
            {text}
          </StyledText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  shade: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  overlays: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  processing: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  caption: { position: 'absolute', left: 20, right: 80, bottom: 10, gap: 8, pointerEvents: 'box-none' },
  texts: { gap: 8, pointerEvents: 'none' },
});
