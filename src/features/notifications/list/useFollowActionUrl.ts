import { ReelFeedType } from '@/api/enums';
import type { Notif } from '@/api/types';
import { useOpenMember } from '@/core/members/useOpenMember';
import { openArea } from '@/core/navigation/areas';
import { navigate } from '@/core/navigation/routes';
import { useClose } from '@/core/navigation/useClose';
import { appLogger } from '@/device/log';
import { type Place, readActionUrl } from './readActionUrl';

const NEXT_SCREEN_DELAY = 200;

/** These open in place of the list. A member's card opens above it. */
const screens: Record<Exclude<Place, 'user/'>, (value: string) => void> = {
  'user-reels/': (userId) => navigate('ReelsScreen', { userId, feedType: ReelFeedType.User, index: 0 }),
  gifts: () => navigate('GiftsScreen'),
  'promote-reel': (reelId) => navigate('PromoteReelScreen', { reelId }),
  'my-reels': () => navigate('MyReelsScreen'),
  match: () => openArea('match'),
  snapflirt: () => navigate('SnapFlirtScreen'),
};

export function useFollowActionUrl() {
  const close = useClose();
  const openMember = useOpenMember();

  return ({ actionUrl, user }: Notif) => {
    const action = readActionUrl(actionUrl);
    if (!action) return;
    const { place, value } = action;
    if (place !== 'user/') close.andThen(() => setTimeout(() => screens[place](value), NEXT_SCREEN_DELAY));
    else if (value) openMember({ username: value, profilePhoto: user?.profilePhoto });
    else appLogger.error('A notification leads to a member without a username');
  };
}
