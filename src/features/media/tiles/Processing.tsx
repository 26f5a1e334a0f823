import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyledText } from '@/ui/text/StyledText';

/** What a tile shows while the server works on its file. */
export function Processing() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <>
      <Spinner size="small" />
      <StyledText size={12} align="center" color={colors.gray}>
        {t('Processing...')}
      </StyledText>
    </>
  );
}
