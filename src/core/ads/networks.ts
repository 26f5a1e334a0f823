import { STAND_IN_ORIGIN } from '@/core/addresses';
import { onReset } from '@/core/stores/reset';
import { useAdCovers } from '@/device/ads/covers';
import { admobSdk, applovinSdk } from '@/device/ads/sdks';
import type { TestNetwork } from '@/device/ads/testNetwork/testNetwork';

let testNetwork: TestNetwork | undefined;

async function loadTestNetwork() {
  const { createTestNetwork } = await import('@/device/ads/testNetwork/testNetwork');
  return (testNetwork ??= createTestNetwork(STAND_IN_ORIGIN));
}

// Each is the real SDK, or the test network where the build has none or no key for it.
export const getApplovin = async () => applovinSdk() ?? (await loadTestNetwork()).applovin;
export const getAdmob = async () => admobSdk() ?? (await loadTestNetwork()).admob;

onReset(() => {
  testNetwork?.end();
  testNetwork = undefined;
  useAdCovers.setState([], true);
});
