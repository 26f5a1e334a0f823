import { useQuery } from '@apollo/client/react';
import picture from '@assets/add-reel-header.jpg';
import { StyleSheet } from 'react-native';
import { CHECK_ALLOWED_REEL_UPLOAD } from '@/api/main/reels';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import { ChallengeStar } from '@/features/engagement/challenges/ChallengeStar';
import { useChallengeNotice } from '@/features/engagement/challenges/useChallengeNotice';
import { Pending } from '@/ui/feedback/Pending';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { StyledText } from '@/ui/text/StyledText';
import { ReelForm } from './ReelForm';

declare module '@/core/navigation/routes' {
  interface Routes {
    AddReelScreen: undefined;
  }
}

export function AddReelScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  useChallengeNotice('reel', useMe());

  return (
    <HeroScreen
      picture={picture}
      height={200}
      title={t('Upload video')}
      titleBottom={22}
      caption={
        <StyledText size={18} weight={700} color={colors.white} shadow="black" align="center">
          {t('Dating Match Video')}
        </StyledText>
      }
      overlay={<ChallengeStar challenge="reel" style={styles.star} />}
    >
      <ScrollScreen>
        <GatedForm />
      </ScrollScreen>
    </HeroScreen>
  );
}

function GatedForm() {
  const { data, error, refetch } = useQuery(CHECK_ALLOWED_REEL_UPLOAD, { fetchPolicy: 'network-only' });
  const gate = data?.checkAllowedReelUpload;
  useLoggedFailure('CHECK_ALLOWED_REEL_UPLOAD', error);

  if (!gate) return <Pending error={error} onRetry={() => refetch()} />;
  if (gate.allowed) return <ReelForm />;
  return (
    <StyledText size={22} weight={900} align="center" style={styles.reason}>
      {gate.reason}
    </StyledText>
  );
}

const styles = StyleSheet.create({
  reason: { margin: 20, marginTop: 60 },
  star: { position: 'absolute', top: 44, right: 72 },
});
