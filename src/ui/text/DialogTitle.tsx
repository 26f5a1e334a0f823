import { createContext, use } from 'react';
import { StyledText, type StyledTextProps } from './StyledText';

/** The id under which a dialog looks for its name. */
export const DialogTitleId = createContext<string | undefined>(undefined);

/** A dialog's one title, which screen readers also announce as its name. */
export function DialogTitle(props: StyledTextProps) {
  return <StyledText id={use(DialogTitleId)} role="heading" size={18} weight={600} {...props} />;
}
