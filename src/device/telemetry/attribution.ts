import { lazySdk } from '@/device/lazySdk';
import { phoneSettings } from '@/device/phoneSettings';

const SECONDS_TO_WAIT_FOR_CONSENT = 300;

const sdk = lazySdk<typeof import('singular-react-native')>(phoneSettings.SINGULAR_API_KEY, () =>
  require('singular-react-native'),
);

/** Tells which campaign an install came from. */
export const attribution = {
  start() {
    const singular = sdk();
    singular?.Singular.init(
      new singular.SingularConfig(phoneSettings.SINGULAR_API_KEY, phoneSettings.SINGULAR_SECRET)
        .withSkAdNetworkEnabled(true)
        .withWaitForTrackingAuthorizationWithTimeoutInterval(SECONDS_TO_WAIT_FOR_CONSENT),
    );
  },
  setUserId: (id: string) => sdk()?.Singular.setCustomUserId(id),
};

export type Attribution = typeof attribution;
