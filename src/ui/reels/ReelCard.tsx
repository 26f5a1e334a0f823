import { StyleSheet, View } from 'react-native';
import type { ReelFragment } from '@/api/types';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { navigate } from '@/core/navigation/routes';
import { Picture } from '@/device/pictures/Picture';
import { Touchable } from '@/ui/controls/Touchable';
import { getImageSource } from '@/ui/imageSources';
import { StyledText } from '@/ui/text/StyledText';
import { CardContainer, type CardSize } from './cardParts';

type Props = CardSize & {
  reel: ReelFragment;
  onOpenVideo?: () => void;
  /** What buttons over the card take from its texts. */
  coveredRight?: number;
};

const AD_CHANCE = 0.5;

/** A reel's thumbnail, which opens the player. */
export function ReelCard({ reel, onOpenVideo, coveredRight = 0, ...size }: Props) {
  const { t } = useLocale();
  const track = useTrack();
  const { withInterstitial } = useAdNetworkInterstitial();

  function handlePressReel() {
    if (reel.approved === false) return;
    track('reel_card_tapped', { id: reel._id });
    onOpenVideo?.();
    withInterstitial(AD_CHANCE, () => navigate('ReelsForYou', { reel }));
  }

  return (
    <Touchable
      aria-label={`${t('Video by')} ${reel.user.username}`}
      activeOpacity={0.8}
      onPress={handlePressReel}
    >
      <CardContainer {...size} color={reel.uploadComplete ? undefined : 'black'}>
        {reel.uploadComplete ? (
          <Picture
            source={getImageSource(reel.thumbnailUrl)}
            blurhash={reel.thumbnailBlurhash}
            fadeIn={200}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Processing coveredRight={coveredRight} />
        )}
      </CardContainer>
    </Touchable>
  );
}

// On black, since what lies over a card is written for a picture.
function Processing({ coveredRight }: Required<Pick<Props, 'coveredRight'>>) {
  const { t } = useLocale();
  return (
    <View style={[styles.processing, { marginRight: coveredRight }]}>
      <StyledText size={14} weight={600} align="center">
        {t('Processing...')}
      </StyledText>
      <StyledText size={12} align="center">
        {t('Refresh screen to reload')}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({ processing: { gap: 5, paddingHorizontal: 4 } });
