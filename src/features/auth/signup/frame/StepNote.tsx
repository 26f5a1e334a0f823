import { useTheme } from '@/core/theme/useTheme';
import { StyledText } from '@/ui/text/StyledText';

/** The small print of a step. */
export function StepNote({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <StyledText size={14} color={colors.gray}>
      {children}
    </StyledText>
  );
}
