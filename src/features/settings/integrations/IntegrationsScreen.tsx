import { useQuery } from '@apollo/client/react';
import HEADER from '@assets/social-integrations.jpg';
import { ME_INTEGRATIONS } from '@/api/main/me';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Pending } from '@/ui/feedback/Pending';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { StyledText } from '@/ui/text/StyledText';
import { GoogleItem, SpotifyItem, TiktokItem } from './serviceItems';

declare module '@/core/navigation/routes' {
  interface Routes {
    IntegrationsScreen: undefined;
  }
}

export function IntegrationsScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { data, previousData, error, refetch } = useQuery(ME_INTEGRATIONS);
  const linked = (data ?? previousData)?.meIntegrations;

  return (
    <HeroScreen picture={HEADER} title={t('Social Media')} titleBottom={25} shaded={false}>
      <ScrollScreen>
        <Col alignItems="stretch" rowGap={20}>
          <StyledText align="center">
            {t(
              'Connect your Talvoren account to other services to get the most out of Talvoren and show verification badges on your profile.',
            )}
          </StyledText>
          {error && !linked ? (
            <Pending error={error} onRetry={() => refetch()} />
          ) : (
            <>
              <GoogleItem account={linked?.google} />
              <StyledText role="heading" size={20} weight={600} color={colors.purple} align="center">
                {t('Music and videos')}
              </StyledText>
              <SpotifyItem account={linked?.spotify} />
              <TiktokItem account={linked?.tiktok} />
            </>
          )}
        </Col>
      </ScrollScreen>
    </HeroScreen>
  );
}
