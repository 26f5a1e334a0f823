import { useUiStore } from '@/core/stores/useUiStore';

/** As on a phone that has just been shown the dialogs that open by themselves. A test's own stamp stays. */
export function arriveQuietly() {
  const { lastBoostModalOpen, setLastBoostModalOpen } = useUiStore.getState();
  if (!lastBoostModalOpen) setLastBoostModalOpen(new Date().toISOString());
}
