import { useIsNarrow } from '@/ui/layout/windowSize';
import { StyledText, type StyledTextProps } from '@/ui/text/StyledText';

export function HeaderTitle({ children, align }: Pick<StyledTextProps, 'children' | 'align'>) {
  const size = useIsNarrow() ? 16 : 18;
  return (
    <StyledText role="heading" size={size} weight={600} align={align} numberOfLines={2}>
      {children}
    </StyledText>
  );
}
