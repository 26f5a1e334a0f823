import ArchiveBoxArrowDownIcon from 'react-native-heroicons/outline/ArchiveBoxArrowDownIcon';
import ArrowsRightLeftIcon from 'react-native-heroicons/outline/ArrowsRightLeftIcon';
import BellIcon from 'react-native-heroicons/outline/BellIcon';
import EyeSlashIcon from 'react-native-heroicons/outline/EyeSlashIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import LockClosedIcon from 'react-native-heroicons/outline/LockClosedIcon';
import NoSymbolIcon from 'react-native-heroicons/outline/NoSymbolIcon';
import QrCodeIcon from 'react-native-heroicons/outline/QrCodeIcon';
import StopCircleIcon from 'react-native-heroicons/outline/StopCircleIcon';
import { ReportType } from '@/api/enums';
import { openArea } from '@/core/navigation/areas';
import { navigate } from '@/core/navigation/routes';
import { openOptions } from '@/ui/dialogs/openOptions';
import { type ChatParties, useChatActions, usePartnerActions } from './useChatActions';

/** The options behind the header's button, and the translation switch that the input bar shares with it. */
export function useChatOptions(parties: ChatParties) {
  const { chat, partner } = parties;
  const onChat = useChatActions(parties);
  const onPartner = usePartnerActions(parties);

  const pushing = chat?.usePushNotification ?? true;
  const translating = chat?.useTranslation ?? false;
  const togglePush = () => onChat.handleSetPush(!pushing);
  const toggleTranslation = () => onChat.handleSetTranslation(!translating);

  const contentId = partner?._id ?? '';
  const report = () => navigate('ReportScreen', { reportType: ReportType.User, contentId });
  const privacy = () => openArea('menu', 'PrivacySettings');
  const getTokens = () => navigate('TokensScreen');
  const showCode = () => navigate('UserQRCode', { username: partner?.username ?? '' });

  // prettier-ignore
  const showOptions = () => openOptions('Options', [
    { text: 'End Chat', Icon: StopCircleIcon, color: 'red', onPress: onChat.handleEndChat, opensDialog: true },
    { text: 'Give access to private media', Icon: EyeSlashIcon, color: 'gray', onPress: onPartner.handleGiveAccessToPrivatePhotos },
    { text: 'Request private media access', Icon: EyeSlashIcon, color: 'pink', onPress: onPartner.handleRequestPrivateMediaAccess },
    { text: 'Report user', Icon: HandRaisedIcon, color: 'error', onPress: report, opensDialog: true },
    onPartner.isBlocked
      ? { text: 'Unblock user', Icon: NoSymbolIcon, color: 'error', onPress: onPartner.handleRemoveBlock }
      : { text: 'Block user', Icon: NoSymbolIcon, color: 'error', onPress: onPartner.handleAddBlock, opensDialog: true },
    { text: 'Privacy settings', Icon: LockClosedIcon, color: 'gray', onPress: privacy, opensDialog: true },
    chat && { text: pushing ? 'Turn off push notifications' : 'Turn on push notifications', Icon: BellIcon, color: 'primary', onPress: togglePush },
    chat && { text: translating ? 'Turn off translations' : 'Turn on translations', Icon: ArrowsRightLeftIcon, color: 'blue', onPress: toggleTranslation },
    chat && { text: 'Get more translation tokens', Icon: ArrowsRightLeftIcon, color: 'primary', onPress: getTokens, opensDialog: true },
    { text: 'User QR code', Icon: QrCodeIcon, color: 'green', onPress: showCode, opensDialog: true },
    { text: 'Archive chat', Icon: ArchiveBoxArrowDownIcon, color: 'orange', onPress: onChat.handleArchiveChat, opensDialog: true },
  ]);

  return { showOptions, toggleTranslation };
}
