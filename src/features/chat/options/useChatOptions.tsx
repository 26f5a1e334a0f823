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
import { useLocale } from '@/core/language/useLocale';
import { openArea } from '@/core/navigation/areas';
import { leaveDialogs, openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { type ChatParties, useChatActions, usePartnerActions } from './useChatActions';

type Entry = [text: TextKey, Icon: typeof BellIcon, color: string, onPress: () => void, shown?: boolean];

const behindSheet = (go: () => void) => () => leaveDialogs(go);

/** The sheet behind the header's button, and the translation switch that the input bar shares with it. */
export function useChatOptions(parties: ChatParties) {
  const { chat, partner } = parties;
  const { t } = useLocale();
  const { colors } = useTheme();
  const onChat = useChatActions(parties);
  const onPartner = usePartnerActions(parties);

  const loaded = chat !== undefined;
  const pushing = chat?.usePushNotification ?? true;
  const translating = chat?.useTranslation ?? false;
  const togglePush = () => onChat.handleSetPush(!pushing);
  const toggleTranslation = () => onChat.handleSetTranslation(!translating);

  const contentId = partner?._id ?? '';
  const report = behindSheet(() => navigate('ReportScreen', { reportType: ReportType.User, contentId }));
  const privacy = behindSheet(() => openArea('menu', 'PrivacySettings'));
  const getTokens = behindSheet(() => navigate('TokensScreen'));
  const showCode = behindSheet(() => navigate('UserQRCode', { username: partner?.username ?? '' }));

  // prettier-ignore
  const entries: Entry[] = [
    ['End Chat', StopCircleIcon, colors.red, onChat.handleEndChat],
    ['Give access to private media', EyeSlashIcon, colors.gray, onPartner.handleGiveAccessToPrivatePhotos],
    ['Request private media access', EyeSlashIcon, colors.pink, onPartner.handleRequestPrivateMediaAccess],
    ['Report user', HandRaisedIcon, colors.error, report],
    ['Block user', NoSymbolIcon, colors.error, onPartner.handleAddBlock, !onPartner.isBlocked],
    ['Unblock user', NoSymbolIcon, colors.error, onPartner.handleRemoveBlock, onPartner.isBlocked],
    ['Privacy settings', LockClosedIcon, colors.gray, privacy],
    [pushing ? 'Turn off push notifications' : 'Turn on push notifications', BellIcon, colors.primary, togglePush, loaded],
    [translating ? 'Turn off translations' : 'Turn on translations', ArrowsRightLeftIcon, colors.blue, toggleTranslation, loaded],
    ['Get more translation tokens', ArrowsRightLeftIcon, colors.primary, getTokens, loaded],
    ['User QR code', QrCodeIcon, colors.green, showCode],
    ['Archive chat', ArchiveBoxArrowDownIcon, colors.orange, onChat.handleArchiveChat],
  ];

  function showOptions() {
    const options = entries.flatMap(([text, Icon, color, onPress, shown = true]) =>
      shown ? [{ text: t(text), icon: <Icon size={24} color={color} />, onPress }] : [],
    );
    openModal('OptionsModal', { title: t('Options'), options });
  }

  return { showOptions, toggleTranslation };
}
