import { screen, waitFor } from '@testing-library/react';
import { getApplovin } from '@/core/ads/networks';
import { member } from './bed';

export const findAd = () => screen.findByRole('dialog', { name: 'Test interstitial' });
export const queryAd = () => screen.queryByRole('dialog', { name: 'Test interstitial' });
export const closeAd = async () =>
  member.click(await screen.findByRole('button', { name: 'Close Test interstitial' }));

/** Waits until the test network holds an interstitial, which the consent step begins to load. */
export async function adLoaded() {
  const { interstitial } = await getApplovin();
  await waitFor(async () => expect(await interstitial.isReady('')).toBe(true));
}
