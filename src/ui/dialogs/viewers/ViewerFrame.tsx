import type { ReactNode } from 'react';
import { useWindowHeight } from '@/ui/layout/windowSize';
import { PaperModal } from '@/ui/surfaces/PaperModal';

/** The tall frame of a dialog that shows one picture. */
export function ViewerFrame({ children }: { children: ReactNode }) {
  const height = useWindowHeight();
  return (
    <PaperModal padding={0} height={height - 180}>
      {children}
    </PaperModal>
  );
}
