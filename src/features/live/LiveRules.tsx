/*
 * Shows the notice on LIVE streams as a column of four translated paragraphs, with the one on
 * forbidden content set apart in red and heavier type.
 */
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

/** What a member agrees to before going live. */
export function LiveRules() {
  // The English sentences are themselves what `t` gets as its key, so rewording one here means a
  // new key for the translations too.
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Col padding={0} rowGap={10} alignItems="flex-start">
      <StyledText>{t('LIVE is in BETA testing. Please report any bugs or give feedback.')}</StyledText>
      <StyledText color={colors.primary}>
        {t(
          'All LIVE stream content must follow the terms of use. Please read the terms of use before starting a LIVE stream.',
        )}
      </StyledText>
      <StyledText color={colors.red} weight={600}>
        {t(
          'LIVE stream content may not include inappropriate material such as nudity, children, sexual content, hate speech, bullying AND more.',
        )}
      </StyledText>
      <StyledText color={colors.primary}>
        {t('Not complying with the terms of use will result in permanent ban.')}
      </StyledText>
    </Col>
  );
}
