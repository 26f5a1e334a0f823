import type { LocationInput } from '@/api/types';
import { openModal } from '@/core/navigation/dialogs';
import { showToast } from '@/core/toasts';
import type { Maybe } from '@/model/maybe';
import { usablePosition } from '@/model/member/distances';
import { WorldMap } from '@/ui/map/WorldMap';

export const tellInvalidLocation = () => showToast('Destination has invalid location.', 'error');

export function DestinationMapPreview({ place }: { place: Maybe<LocationInput> }) {
  const position = usablePosition({ type: 'Point', coordinates: place?.geo?.coordinates });
  const open = () => (position ? openModal('MapModal', position) : tellInvalidLocation());
  return <WorldMap centre={position} height={120} borderRadius={15} onPreviewPress={open} />;
}
