import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';

/** What the AI is told of the member. It ends each screen that has something made from the profile. */
export function AiSmallPrint({ align }: { align?: 'center' }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <StyledText size={12} color={colors.gray} align={align}>
      {t(
        "By using this feature you aknowledge that information from your profile will be used with OpenAI's models to generate a video for you. No identify information will be shared with OpenAI, only interests, personality traits, appearance and other similar profile data.",
      )}
    </StyledText>
  );
}
