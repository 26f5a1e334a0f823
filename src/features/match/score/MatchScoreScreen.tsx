import picture from '@assets/match-score.jpg';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { navigate } from '@/core/navigation/routes';
import { darkStyledTheme } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { getMatchScoreColor } from '@/model/colors';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

declare module '@/core/navigation/routes' {
  interface Routes {
    MatchScoreScreen: undefined;
  }
}

export function MatchScoreScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery();
  return (
    <HeroScreen picture={picture} figure={<Score score={me?.matchScore ?? 0} />} title={t('Match Score')}>
      <ScrollScreen>
        <Col alignItems="stretch" rowGap={16}>
          {!me && error && <ErrorAlert error={error} onRetry={refetchMe} />}
          {me && !me.profilePhotoApproved && (
            <StyledText size={24} weight={900} color={colors.gray} align="center">
              {t('No approved photo yet')}
            </StyledText>
          )}
          <Explanation />
        </Col>
        <Col alignItems="center">
          <Button kind="accent" title={t('My Photos')} onPress={() => navigate('PhotosScreen')} />
        </Col>
      </ScrollScreen>
    </HeroScreen>
  );
}

function Score({ score }: { score: number }) {
  // The picture beneath is dark in every theme.
  const color = getMatchScoreColor(score, darkStyledTheme);
  return (
    <StyledText
      size={68}
      weight={900}
      color={color}
      shadow="black"
      allowFontScaling={false}
      selectable={false}
    >
      {score}
    </StyledText>
  );
}

function Explanation() {
  const { t } = useLocale();
  const { darkPurple, darkPurpleText } = useTheme().colors;
  return (
    <>
      <StyledText>
        {t(
          'Your match score is based on how well your current profile photo is doing in the matching process. It is a number between 0 and 10, where 0 is the worst and 10 is the best.',
        )}
      </StyledText>
      <StyledText>
        {t(
          'When someone votes NO on your profile your score will decrease and when someone votes YES it will increase.',
        )}
      </StyledText>
      <Paper backgroundColor={darkPurple} padding={14}>
        <StyledText color={darkPurpleText}>
          {t(
            'This value is only visible to yourself and is only used to help you improve your profile. If you have a low match score, try changing your profile photo.',
          )}
        </StyledText>
      </Paper>
      <StyledText>
        {t('When you change profile photo, your match score will be reset to the default 5 value.')}
      </StyledText>
    </>
  );
}
