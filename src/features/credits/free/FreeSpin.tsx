import { useQuery } from '@apollo/client/react';
import { FREE_SPIN_JACKPOT } from '@/api/main/credits';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { BORDER_RADIUS } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';

/** The tile that leads to the wheel, by way of an ad where one is due. */
export function FreeSpin() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const track = useTrack();
  const jackpot = useQuery(FREE_SPIN_JACKPOT).data?.freeSpinJackpot;
  const { withInterstitial } = useAdNetworkInterstitial();

  function openWheel() {
    track('free_spin_button_pressed');
    withInterstitial(1, () => navigate('WheelSpinScreen'));
  }

  return (
    <PaperTouch borderRadius={BORDER_RADIUS} onPress={openWheel}>
      <Row width="100%" wrap="nowrap" colGap={10}>
        <LottieAnimation animationName="jackpot" autoPlay loop={false} width={40} height={40} />
        <Col flex={1} padding={0} rowGap={2}>
          <Row colGap={10} rowGap={0}>
            <StyledText size={18} weight={600}>
              {t('Free Spin')}
            </StyledText>
            {jackpot ? (
              <StyledText weight={800} color={colors.orange}>{`${jackpot} ${t('Jackpot!')}`}</StyledText>
            ) : null}
          </Row>
          <StyledText size={14} color={colors.gray}>
            {t('Spin the fortune wheel and get prizes')}
          </StyledText>
        </Col>
      </Row>
    </PaperTouch>
  );
}
