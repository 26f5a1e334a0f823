import type { Point } from '@/device/system/position.types';
import { WorldMap } from '@/ui/map/WorldMap';
import { PaperModal } from '@/ui/surfaces/PaperModal';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    MapModal: Point;
  }
}

export function MapModal({ latitude, longitude }: Point) {
  return (
    <PaperModal padding={0} height={400}>
      <WorldMap centre={{ latitude, longitude }} height={400} borderRadius={15} />
    </PaperModal>
  );
}
