/*
 * Gives the samples their common frame, a titled column, and their common button, which can be
 * marked as chosen.
 */
import type { ReactNode } from 'react';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Col padding={0}>
      <StyledText role="heading" size={20} weight={900}>
        {title}
      </StyledText>
      {children}
    </Col>
  );
}

export function Choice({ title, chosen, onPress }: { title: string; chosen?: boolean; onPress: () => void }) {
  const { paperBg } = useTheme();
  // Passes either a kind or a colour, never both. Leaving chosen out counts as not chosen, as
  // plain action buttons do.
  const paint = chosen ? ({ kind: 'purple' } as const) : { buttonColor: paperBg };
  return <Button title={title} height={34} onPress={onPress} {...paint} />;
}
