import { useQuery } from '@apollo/client/react';
import { REEL, REEL_PROMOTION } from '@/api/main/reels';
import { PROMOTE_REEL } from '@/api/store';
import type { ReelFragment } from '@/api/types';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { SpendControl } from '@/features/credits/spend/SpendControl';
import { REGULAR_PRICE } from '@/features/credits/spend/spends';
import type { Maybe } from '@/model/maybe';
import { fill } from '@/model/translate';
import { Pending } from '@/ui/feedback/Pending';
import { Spinner } from '@/ui/feedback/Spinner';
import { getImageSource } from '@/ui/imageSources';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { StyledText } from '@/ui/text/StyledText';
import { Counter } from '@/ui/widgets/Counter';

/** The record, or only its id. */
type Props = { reel?: ReelFragment | null; reelId?: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    PromoteReelScreen: Props;
  }
}

const DISCOUNT_PRICE = 150;

/** The server's word on the reel's discount counts, not that of the list it was opened from. */
export function PromoteReelScreen({ reel, reelId = reel?._id ?? '' }: Props) {
  const { t } = useLocale();
  const asked = { variables: { reelId }, fetchPolicy: 'network-only' } as const;
  const { data, loading, error: reelError, refetch: refetchReel } = useQuery(REEL, asked);
  const { data: status, error: statusError, refetch: refetchStatus } = useQuery(REEL_PROMOTION, asked);
  useLoggedFailure('REEL', reelError);
  useLoggedFailure('REEL_PROMOTION', statusError);
  const error = reelError ?? statusError;
  const promotion = status?.reelPromotion;
  const shown = data?.reel ?? reel;

  return (
    <HeroScreen
      picture={getImageSource(shown?.thumbnailUrl)}
      blurhash={shown?.thumbnailBlurhash}
      placeholder={loading && <Spinner />}
      title={t('Promote video')}
    >
      <ScrollScreen>
        {data && promotion && !error ? (
          <Col alignItems="center" rowGap={16}>
            <StyledText size={18} weight={700} align="center">
              {t('Promote your video for 48 hours to get more engagement.')}
            </StyledText>
            <StyledText align="center">
              {t(
                'During the promotion, your video will be shown to more users, increasing the chances of getting more likes, followers and matches.',
              )}
            </StyledText>
            {promotion.promoted ? (
              <Running expires={promotion.expires} />
            ) : (
              <Offer reelId={reelId} discounted={data.reel?.promoteDiscount === true} />
            )}
          </Col>
        ) : (
          <Pending error={error} onRetry={() => Promise.allSettled([refetchReel(), refetchStatus()])} />
        )}
      </ScrollScreen>
    </HeroScreen>
  );
}

function Running({ expires }: { expires: Maybe<string> }) {
  const { t } = useLocale();
  const { pink } = useTheme().colors;
  return (
    <Col alignItems="center">
      <StyledText size={18} weight={700} align="center" color={pink}>
        {t('Your video is currently promoted!')}
      </StyledText>
      <Counter key={expires} expiresDate={expires} textSize={20} color={pink} />
    </Col>
  );
}

function Offer({ reelId, discounted }: { reelId: string; discounted: boolean }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const price = discounted ? DISCOUNT_PRICE : REGULAR_PRICE;
  return (
    <>
      {discounted && (
        <StyledText weight={700} align="center" color={colors.pink}>
          {fill(
            t(
              'Special offer! For a limited time after video is approved, you can promote your video for {{1}} credits. 50% discount!',
            ),
            price,
          )}
        </StyledText>
      )}
      <SpendControl
        document={PROMOTE_REEL}
        variables={{ reelId }}
        price={price}
        refetch={[REEL_PROMOTION]}
        success="Your video is now promoted for 48 hours!"
        logAs="PROMOTE_REEL"
        label={`${t('Promote video')} ${price} ${t('Credits')}`}
        tooFew="You need to get more credits to promote video."
        tooFewColor={colors.red}
        spinnerFor="button"
        spinnerSize="large"
      />
    </>
  );
}
