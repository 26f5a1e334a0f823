import { StyleSheet, View } from 'react-native';
import { LayoutAnimationConfig } from 'react-native-reanimated';
import type { MatchingMember } from '@/api/types';
import { MATCH_HEADER_HEIGHT } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { OnPicture } from '@/core/theme/Ground';
import { useVideoHandle } from '@/device/media/video/videoHandle';
import { StyledText } from '@/ui/text/StyledText';
import { CardMedia } from './CardMedia';
import { cardVideo } from './cardVideo';
import { followGesture, type GestureTargets } from './followGesture';
import { GestureLayer } from './GestureLayer';
import { MatchTags } from './MatchTags';
import { NamePanel, PlayPanel } from './panels';

type Props = GestureTargets & {
  user: MatchingMember;
  /** The card that the votes go to. Only it takes touches and plays its video. */
  isCurrent: boolean;
  bannerHeight: number;
  showControls: boolean;
};

/** One member of the deck, filling the box that it is given. Key it by the member. */
export function ListUserView({ user, isCurrent, bannerHeight, showControls, ...targets }: Props) {
  const { t } = useLocale();
  const handle = useVideoHandle();
  const video = cardVideo(user);
  const headerFoot = bannerHeight + MATCH_HEADER_HEIGHT;

  return (
    // The layers move when the controls are toggled, not when the whole card comes or goes.
    <LayoutAnimationConfig skipEntering skipExiting>
      <View aria-hidden={!isCurrent} style={[styles.card, !isCurrent && styles.deaf]}>
        <OnPicture>
          <CardMedia photo={user.profilePhoto} video={video} handle={handle} isCurrent={isCurrent} />
          {isCurrent && (
            <GestureLayer
              showsFeedback={targets.yesVotesLeft > 0}
              onGesture={(gesture) => followGesture(gesture, targets)}
            />
          )}
          {showControls ? (
            <>
              <NamePanel user={user} top={headerFoot + 10} onPress={targets.handleOpenProfile} />
              <MatchTags user={user} top={headerFoot + 75} inView={isCurrent} />
            </>
          ) : (
            <StyledText weight={900} color="white" shadow="black" align="center" style={styles.hint}>
              {t('Tap to show controls')}
            </StyledText>
          )}
          {video && <PlayPanel handle={handle} top={headerFoot + 150} />}
        </OnPicture>
      </View>
    </LayoutAnimationConfig>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden', backgroundColor: 'black' },
  deaf: { pointerEvents: 'none' },
  hint: { position: 'absolute', bottom: 20, width: '100%', pointerEvents: 'none' },
});
