import { useEffect } from 'react';
import { openModal } from '@/core/navigation/dialogs';
import { useUiStore } from '@/core/stores/useUiStore';
import { HOUR } from '@/model/dates';

const PAUSE = 48 * HOUR;

/** Offers a boost to the member who has arrived, at most every other day. */
export function useArrivalBoost(arrived: boolean) {
  useEffect(() => {
    const { autoOpenPopularityModals, lastBoostModalOpen, setLastBoostModalOpen } = useUiStore.getState();
    const isRecent = !!lastBoostModalOpen && Date.now() - Date.parse(lastBoostModalOpen) < PAUSE;
    if (!arrived || !autoOpenPopularityModals || isRecent) return;
    setLastBoostModalOpen(new Date().toISOString());
    openModal('BoostModal');
  }, [arrived]);
}
