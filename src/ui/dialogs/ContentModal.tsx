import type { ReactNode } from 'react';
import { PaperModal } from '@/ui/surfaces/PaperModal';

type Props = { content: ReactNode };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ContentModal: Props;
  }
}

export function ContentModal({ content }: Props) {
  return <PaperModal>{content}</PaperModal>;
}
