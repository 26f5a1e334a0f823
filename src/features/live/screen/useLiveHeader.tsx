import ChatBubbleIcon from 'react-native-heroicons/outline/ChatBubbleLeftRightIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import UsersIcon from 'react-native-heroicons/outline/UsersIcon';
import { navigate } from '@/core/navigation/routes';
import { hapticImpactLight } from '@/device/system/haptics';
import { openOptions } from '@/ui/dialogs/openOptions';
import { DismissButton } from '@/ui/headers/DismissButton';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';

type Props = { isHost: boolean; streamerId: string | undefined; leave: () => void };

export function useLiveHeader({ isHost, streamerId = '', leave }: Props) {
  function dismiss() {
    hapticImpactLight();
    leave();
  }

  const offerOptions = () =>
    openOptions('Options', [
      isHost
        ? {
            text: 'Show LIVE comments',
            Icon: ChatBubbleIcon,
            color: 'pink',
            onPress: () => navigate('LiveCommentsScreen'),
          }
        : {
            text: 'Report LIVE stream',
            Icon: HandRaisedIcon,
            color: 'red',
            onPress: () => navigate('ReportScreen', { reportType: 'LIVE', contentId: streamerId }),
          },
      {
        text: 'Current LIVE viewers',
        Icon: UsersIcon,
        color: 'pink',
        onPress: () => navigate('LiveViewersScreen', { userId: streamerId }),
      },
    ]);

  useHeader({
    // The comments and the viewers close in the same place, and a slip here would end the stream.
    left: <DismissButton quick={false} onPress={dismiss} />,
    right: <HeaderIcon type={HeaderIconType.Options} onPress={offerOptions} />,
  });
}
