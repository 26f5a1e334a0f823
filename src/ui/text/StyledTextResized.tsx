import { StyledText, type StyledTextProps } from './StyledText';

type Props = StyledTextProps & {
  text: string;
  /** The longest word that is drawn at full size. */
  maxCharacters?: number;
  /** The longest text that is drawn at full size. */
  maxTotalCharacters?: number;
};

function shrinkage(length: number, allowed = Infinity) {
  if (length >= allowed + 2) return 0.7;
  return length > allowed ? 0.8 : 1;
}

/** A text that shrinks when it, or one of its words, is long. */
export function StyledTextResized({
  text,
  size = 16,
  maxCharacters,
  maxTotalCharacters,
  children,
  ...props
}: Props) {
  const longestWord = Math.max(...text.split(' ').map((word) => word.length));
  const shrunk = size * shrinkage(longestWord, maxCharacters) * shrinkage(text.length, maxTotalCharacters);
  return (
    <StyledText {...props} size={shrunk}>
      {text}
      {children}
    </StyledText>
  );
}
