import { CURRENT_APP_VERSION } from '@/api/main/me';
import { useAnswer } from '@/core/client/useAnswer';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { APP_VERSION } from '@/device/settings';
import { isOlderVersion } from '@/model/versions';

/** Tells the member of a newer version: when its screen is first shown, and at each refetch. */
export function useVersionCheck() {
  useAnswer(CURRENT_APP_VERSION, {}, ({ currentAppVersion }) => {
    const outdated = isOlderVersion(APP_VERSION, currentAppVersion);
    if (outdated && !isModalOpen('VersionUpdateModal')) openModal('VersionUpdateModal');
  });
}
