import type { Destination } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';
import { audienceText } from './destination';

export function AudienceText({ destination: { audience } }: { destination: Destination }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const inks: Partial<Record<string, string>> = {
    FRIENDS: colors.orange,
    FOLLOWERS: colors.gray,
    MATCHES: colors.purple,
  };
  return (
    <StyledText size={14} color={inks[audience ?? 'PUBLIC'] ?? colors.blue}>
      {`[${audienceText(audience, t)}]`}
    </StyledText>
  );
}
