import { StyledText, type StyledTextProps } from './StyledText';

export function DialogTitle(props: StyledTextProps) {
  return <StyledText role="heading" size={18} weight={600} {...props} />;
}
