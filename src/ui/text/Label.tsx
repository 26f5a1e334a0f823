import { StyledText, type StyledTextProps } from './StyledText';

/** The caption of a field. */
export function Label(props: Pick<StyledTextProps, 'color' | 'weight' | 'children'>) {
  return <StyledText {...props} size={18} />;
}
