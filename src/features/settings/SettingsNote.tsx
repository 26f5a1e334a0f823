import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';

/** The line above a screen's cards that says what they are about. */
export function SettingsNote({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <StyledText weight={600} color={colors.gray} align="center" style={{ padding: 10 }}>
      {children}
    </StyledText>
  );
}
