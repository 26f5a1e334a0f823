import { openModal } from '@/core/navigation/dialogs';
import { useUiStore } from '@/core/stores/useUiStore';
import { HOUR } from '@/model/dates';

const PAUSE = 48 * HOUR;

const stamps = {
  BoostModal: { field: 'lastBoostModalOpen', setter: 'setLastBoostModalOpen' },
  SpotlightModal: { field: 'lastSpotlightModalOpen', setter: 'setLastSpotlightModalOpen' },
} as const;

/** Opens a dialog unasked: at most every other day, and never for a member who has switched that off. */
export function offerOnArrival(dialog: keyof typeof stamps) {
  const ui = useUiStore.getState();
  const { field, setter } = stamps[dialog];
  const lastOpen = ui[field];
  const isRecent = !!lastOpen && Date.now() - Date.parse(lastOpen) < PAUSE;
  if (!ui.autoOpenPopularityModals || isRecent) return;
  ui[setter](new Date().toISOString());
  openModal(dialog);
}
