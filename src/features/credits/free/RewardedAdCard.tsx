import VideoCameraIcon from 'react-native-heroicons/outline/VideoCameraIcon';
import type { Me } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useAppSettings } from '@/core/useAppSettings';
import { Spinner } from '@/ui/feedback/Spinner';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { EarnButton, EarnCard } from './EarnCard';
import { useRewardedAd } from './useRewardedAd';

export function RewardedAdCard({ me }: { me: Me | undefined }) {
  const { t } = useLocale();
  const allowTracking = useAuthStore('allowTracking');
  const { openSettings } = useAppSettings();
  const { watchRewardAd, loading } = useRewardedAd(me);

  if (!me) return null;
  if (!me.rewardedAdsAvailable) {
    return (
      <EarnCard
        title="No rewarded ads available"
        Icon={VideoCameraIcon}
        text={t('You have watched all available rewarded ads for today. Try again tomorrow.')}
      />
    );
  }

  const pay = `${t('You will get')} 2 ${t('free credits')} ${t('for each ad you watch')}.`;
  return (
    <EarnCard
      title="Watch rewarded ads"
      Icon={VideoCameraIcon}
      text={`${t('Watch ads and earn free credits for each ad you watch.')} ${pay}`}
    >
      {allowTracking && !loading && (
        <EarnButton title="Watch Rewarded Ad" Icon={VideoCameraIcon} onPress={watchRewardAd} />
      )}
      {!allowTracking && (
        <>
          <StyledText size={15} weight={600}>
            {t('You need to enable tracking to watch rewarded ads.')}
          </StyledText>
          <EarnButton title="Enable tracking" onPress={openSettings} />
        </>
      )}
      {loading && (
        <Row height={44} justifyContent="center">
          <Spinner size="small" />
        </Row>
      )}
    </EarnCard>
  );
}
