import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useUiStore } from '@/core/stores/useUiStore';

/** As on a phone that has just been shown the guide and the dialogs that open by themselves. A test's own values stay. */
export function arriveQuietly() {
  const now = new Date().toISOString();
  const {
    lastBoostModalOpen = now,
    lastSpotlightModalOpen = now,
    preferredTheme = 'dark',
  } = useUiStore.getState();
  useUiStore.setState({ lastBoostModalOpen, lastSpotlightModalOpen, preferredTheme });
  if (!useOnboardingStore.getState().onboardingStarted) {
    useOnboardingStore.setState({ onboardingStarted: true, onboardingSkipped: true });
  }
}
