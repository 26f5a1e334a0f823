import type { ReelFragment } from '@/api/types';
import { useWindowHeight } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { ReelCommentsView } from './ReelCommentsView';

type Props = { reel: ReelFragment };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ReelCommentsModal: Props;
  }
}

const SURROUNDINGS = 200;

export function ReelCommentsModal({ reel }: Props) {
  return (
    <PaperModal padding={0} height={useWindowHeight() - SURROUNDINGS}>
      {/* A light dialog has nearly the colour of the bubbles. */}
      <Paper padding={0} height="100%">
        <ReelCommentsView reel={reel} />
      </Paper>
    </PaperModal>
  );
}
