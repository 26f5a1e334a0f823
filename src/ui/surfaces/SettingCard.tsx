import type { ReactNode } from 'react';
import { useTheme } from '@/core/theme/useTheme';
import { Label } from '@/ui/text/Label';
import { StyledText } from '@/ui/text/StyledText';
import { Paper } from './Paper';

type Props = { heading?: string; headingColor?: string; explanation?: string; children: ReactNode };

export function SettingCard({ heading, headingColor, explanation, children }: Props) {
  const { colors } = useTheme();
  return (
    <Paper padding={15} rowGap={12} alignItems="stretch">
      {heading && (
        <Label weight={600} color={headingColor ?? colors.darkPurpleText}>
          {heading}
        </Label>
      )}
      {explanation && <StyledText>{explanation}</StyledText>}
      {children}
    </Paper>
  );
}
