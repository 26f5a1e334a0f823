import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { PaperModal } from '@/ui/surfaces/PaperModal';

/** The tall frame of a dialog that shows one picture. */
export function ViewerFrame({ children }: { children: ReactNode }) {
  const { height } = useWindowDimensions();
  return (
    <PaperModal padding={0} height={height - 180}>
      {children}
    </PaperModal>
  );
}
