import { createDeviceStore } from './createDeviceStore';

export const useOnboardingStore = createDeviceStore('onboarding-storage', {
  /** The guide has opened by itself once. */
  onboardingStarted: false,
  /** The guide was completed, or dismissed from its reminder. */
  finishedOnboarding: false,
  /** The guide was left early. */
  onboardingSkipped: false,
  showMatchHelp: true,
});
