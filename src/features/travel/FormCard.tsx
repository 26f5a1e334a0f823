import type { ReactNode } from 'react';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

/** One question of a form, with what answers it. */
export function FormCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Paper alignItems="flex-start" rowGap={10}>
      <StyledText role="heading" size={18} weight={600}>
        {title}
      </StyledText>
      {children}
    </Paper>
  );
}
