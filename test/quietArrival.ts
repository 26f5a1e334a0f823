import { useUiStore } from '@/core/stores/useUiStore';

/** As on a phone that has just been shown the dialogs that open by themselves. A test's own values stay. */
export function arriveQuietly() {
  const now = new Date().toISOString();
  const {
    lastBoostModalOpen = now,
    lastSpotlightModalOpen = now,
    preferredTheme = 'dark',
  } = useUiStore.getState();
  useUiStore.setState({ lastBoostModalOpen, lastSpotlightModalOpen, preferredTheme });
}
