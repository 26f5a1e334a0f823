import { type AdStep, adSteps, consentFormStates, type TestAds } from '../../world/credits/ads';
import type { ControlRow } from '../fields';

export const adControls = {
  setAds: {
    title: 'Turn the ad switch',
    hint: 'Off: no interstitials, and house banners in the slots. The app asks once a run.',
    fields: [{ label: 'Ads', type: 'string', choices: ['off', 'on'] }],
    // `void` drops the value of the assignment, so the control has no result and the page shows
    // 'Done.'.
    run: ({ world }, state: 'off' | 'on') => void (world.ads.useAds = state === 'on'),
  },
  lagAds: {
    title: 'Make ads load slowly',
    hint: 'Banners, interstitials and rewarded ads of both networks.',
    fields: [{ label: 'Milliseconds', type: 'number', example: 3000 }],
    run: ({ world }, time: number) => void (world.testAds.loadTime = time),
  },
  failAds: {
    title: 'Make the ad network fail',
    hint: 'Its start, any load, or the display of a full-screen ad. 0 times mends it.',
    fields: [
      { label: 'Step', type: 'string', choices: adSteps },
      { label: 'Times (empty: until mended)', type: 'number', optional: true },
    ],
    // An omitted count becomes Infinity, a failure without end. `??` keeps a given 0, which mends
    // the step, where `||` would turn it into Infinity.
    run: ({ world }, step: AdStep, times?: number) => void (world.testAds.failures[step] = times ?? Infinity),
  },
  setConsentForm: {
    title: 'Require the consent form',
    hint: 'A device that has answered it once is not asked again.',
    fields: [{ label: 'Form', type: 'string', choices: consentFormStates }],
    run: ({ world }, state: TestAds['consentForm']) => void (world.testAds.consentForm = state),
  },
} satisfies Record<string, ControlRow>;
