import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { MINUTE } from '@/model/dates';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';
import { Counter } from '@/ui/widgets/Counter';

export const LIVE_END_GRACE = 3 * MINUTE;

type Props = { isHost: boolean; lastActiveVideoDate: string; clockLead: number };

/** It only informs: the server ends a stream whose camera stays off. */
export function EndTimer({ isHost, lastActiveVideoDate, clockLead }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const end = Date.parse(lastActiveVideoDate) + LIVE_END_GRACE + clockLead;
  return (
    <Col width="100%" alignItems="center">
      <StyledText size={20} weight={900} color={colors.red}>
        {t('LIVE will end in')}
      </StyledText>
      <Counter key={end} expiresDate={end} textSize={26} color={colors.white} />
      {isHost && (
        <StyledText size={20} weight={900} color={colors.white} align="center">
          {t('Turn on camera to continue LIVE')}
        </StyledText>
      )}
    </Col>
  );
}
