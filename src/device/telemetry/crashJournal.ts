import { lazySdk } from '@/device/lazySdk';
import { phoneSettings } from '@/device/phoneSettings';

const sdk = lazySdk<typeof import('@react-native-firebase/crashlytics')>(
  phoneSettings.hasGoogleServices,
  () => require('@react-native-firebase/crashlytics'),
);

/** What accompanies a crash report. */
export const crashJournal = {
  /** Switches collection on and says whom it is about. */
  async identify(id: string, attributes: Record<string, string>) {
    const firebase = sdk();
    await firebase?.setCrashlyticsCollectionEnabled(firebase.getCrashlytics(), true);
    await firebase?.setUserId(firebase.getCrashlytics(), id);
    await firebase?.setAttributes(firebase.getCrashlytics(), attributes);
  },
  write(line: string) {
    const firebase = sdk();
    firebase?.log(firebase.getCrashlytics(), line);
  },
  report(error: Error) {
    const firebase = sdk();
    firebase?.recordError(firebase.getCrashlytics(), error);
  },
};

export type CrashJournal = typeof crashJournal;
