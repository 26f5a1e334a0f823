import { DAY } from '../clock';
import type { Member } from '../members';
import type { World } from '../world';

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
  /** The ids of the ads that were watched to their end. */
  confirmed: Set<number>;
};

export const soundTestAds = (): TestAds => ({
  loadTime: 400,
  failures: { start: 0, load: 0, display: 0 },
  consentForm: 'not required',
  served: 0,
  confirmed: new Set(),
});

export const CREDITS_PER_AD = 2;
const ADS_PER_DAY = 5;

export const hasRewardedAdsLeft = ({ clock }: World, { rewardedAdDates }: Member) =>
  rewardedAdDates.filter((date) => date > clock.ago(DAY)).length < ADS_PER_DAY;

/** The network's word that an ad was watched. It pays once, and only while the member's day has ads left. */
export function confirmWatchedAd(world: World, member: Member, adId: number) {
  const { served, confirmed } = world.testAds;
  if (!Number.isInteger(adId) || adId < 1 || adId > served || confirmed.has(adId)) return;
  confirmed.add(adId);
  if (!hasRewardedAdsLeft(world, member)) return;
  member.rewardedAdDates.push(world.clock.now());
  member.account.credits += CREDITS_PER_AD;
}
