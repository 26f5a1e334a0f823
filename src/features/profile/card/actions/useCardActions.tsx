import EyeSlashIcon from 'react-native-heroicons/outline/EyeSlashIcon';
import GiftIcon from 'react-native-heroicons/outline/GiftIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import NoSymbolIcon from 'react-native-heroicons/outline/NoSymbolIcon';
import QrCodeIcon from 'react-native-heroicons/outline/QrCodeIcon';
import { ReelFeedType, ReportType } from '@/api/enums';
import type { User } from '@/api/types';
import { useTrack } from '@/core/members/useTrack';
import { closeAllModals, leaveDialogs } from '@/core/navigation/dialogs';
import { type Way, wayTo } from '@/core/navigation/routes';
import { useClose } from '@/core/navigation/useClose';
import { showToast } from '@/core/toasts';
import { openOptions } from '@/ui/dialogs/openOptions';
import { useBlock } from './useBlock';
import { useGrantPrivateMedia } from './useGrantPrivateMedia';

export type CardActions = NonNullable<ReturnType<typeof useCardActions>>;

const SHARE_DELAY = 300;

const behindDialogs = (way: Way) => () => leaveDialogs(way);

/** The screens that a card leads to. Each closes all dialogs, and the card with them. */
function waysFrom(user: User, track: (event: string) => void) {
  const { _id: userId, username } = user;
  const chat = behindDialogs(wayTo('ChatScreen', { userId }));
  const share = wayTo('UserQRCode', { username });

  function startChat() {
    track('open_chat_usermodal');
    chat();
  }

  function shareProfile() {
    closeAllModals();
    setTimeout(share, SHARE_DELAY);
  }

  return {
    gift: behindDialogs(wayTo('SendGiftScreen', { user })),
    report: behindDialogs(wayTo('ReportScreen', { reportType: ReportType.User, contentId: userId })),
    reels: behindDialogs(wayTo('ReelsScreen', { userId, username, feedType: ReelFeedType.User, index: 0 })),
    chat: startChat,
    share: shareProfile,
  };
}

/** What can be done with the member of a card; nothing until that is loaded. */
export function useCardActions(user: User | null, meUsername: string) {
  const close = useClose();
  const track = useTrack();
  const block = useBlock();
  const { askAndGrant } = useGrantPrivateMedia(meUsername);
  if (!user) return null;

  const ways = waysFrom(user, track);
  const granting = () => askAndGrant(user._id);
  const blocking = async () => {
    if (!(await block(user._id))) return;
    showToast('User has been blocked.', 'success');
    // Once the card is gone, the open dialogs are somebody else's.
    if (close()) closeAllModals();
  };

  function showOptions() {
    openOptions('User options', [
      { text: 'Send gift', Icon: GiftIcon, color: 'primary', onPress: ways.gift },
      { text: 'Give access to private media', Icon: EyeSlashIcon, color: 'gray', onPress: granting },
      { text: 'Report user', Icon: HandRaisedIcon, color: 'error', onPress: ways.report },
      { text: 'Block user', Icon: NoSymbolIcon, color: 'error', onPress: blocking },
      { text: 'Share profile', Icon: QrCodeIcon, color: 'green', onPress: ways.share },
    ]);
  }

  return { ...ways, showOptions };
}
