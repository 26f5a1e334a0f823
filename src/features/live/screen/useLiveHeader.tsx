import ChatBubbleIcon from 'react-native-heroicons/outline/ChatBubbleLeftRightIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import UsersIcon from 'react-native-heroicons/outline/UsersIcon';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { DismissButton } from '@/ui/headers/DismissButton';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';

type Props = { isHost: boolean; streamerId: string | undefined; leave: () => void };

export function useLiveHeader({ isHost, streamerId = '', leave }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();

  function dismiss() {
    hapticImpactLight();
    leave();
  }

  function offerOptions() {
    const comments = {
      text: t('Show LIVE comments'),
      icon: <ChatBubbleIcon color={colors.pink} />,
      onPress: () => navigate('LiveCommentsScreen'),
    };
    const report = {
      text: t('Report LIVE stream'),
      icon: <HandRaisedIcon color={colors.red} />,
      onPress: () => navigate('ReportScreen', { reportType: 'LIVE', contentId: streamerId }),
    };
    const viewers = {
      text: t('Current LIVE viewers'),
      icon: <UsersIcon color={colors.pink} />,
      onPress: () => navigate('LiveViewersScreen', { userId: streamerId }),
    };
    openModal('OptionsModal', { title: t('Options'), options: [isHost ? comments : report, viewers] });
  }

  useHeader({
    left: <DismissButton onPress={dismiss} />,
    right: <HeaderIcon type={HeaderIconType.Options} onPress={offerOptions} />,
  });
}
