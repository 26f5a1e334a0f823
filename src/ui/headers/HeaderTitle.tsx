import type { ReactNode } from 'react';
import { StyledText } from '@/ui/text/StyledText';

export function HeaderTitle({ children }: { children: ReactNode }) {
  return (
    <StyledText role="heading" size={18} weight={600} numberOfLines={1}>
      {children}
    </StyledText>
  );
}
