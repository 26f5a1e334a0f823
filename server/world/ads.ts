export const adSteps = ['start', 'load', 'display'] as const;
export type AdStep = (typeof adSteps)[number];

export const consentFormStates = ['not required', 'required', 'unreachable'] as const;

/** How the test network behaves, which plays both ad networks for a build without their keys. */
export type TestAds = {
  /** How many milliseconds a load takes. */
  loadTime: number;
  /** How many more times each step fails. */
  failures: Record<AdStep, number>;
  consentForm: (typeof consentFormStates)[number];
  /** How many ads have been loaded: the samples take turns. */
  served: number;
};

export const soundTestAds = (): TestAds => ({
  loadTime: 400,
  failures: { start: 0, load: 0, display: 0 },
  consentForm: 'not required',
  served: 0,
});
