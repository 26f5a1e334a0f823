import { useApolloClient } from '@apollo/client/react';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import StopCircleIcon from 'react-native-heroicons/outline/StopCircleIcon';
import UserIcon from 'react-native-heroicons/outline/UserIcon';
import { SET_LIVE_BAN } from '@/api/main/live';
import type { UserListFragment } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { currentMe } from '@/core/members/useMe';
import { useOpenMember } from '@/core/members/useOpenMember';
import { navigate } from '@/core/navigation/routes';
import { openOptions } from '@/ui/dialogs/openOptions';

/** Gives a function that offers what can be done about a member of a stream's audience. */
export function useAudienceOptions({ mayBan, allowChat }: { mayBan: boolean; allowChat: boolean }) {
  const client = useApolloClient();
  const openMember = useOpenMember();

  return (member: UserListFragment) => {
    const me = currentMe(client);
    const isOther = me && me._id !== member._id;
    const success = 'User banned from your LIVE streams';
    openOptions('Options', [
      isOther && {
        text: 'View Profile',
        Icon: UserIcon,
        onPress: () => openMember(member, { allowChat }),
        opensDialog: true,
      },
      {
        text: 'Report user',
        Icon: HandRaisedIcon,
        color: 'red',
        onPress: () => navigate('ReportScreen', { reportType: 'USER', contentId: member._id }),
      },
      mayBan && {
        text: 'Ban user from your LIVE',
        Icon: StopCircleIcon,
        color: 'red',
        onPress: () => runAction(client, SET_LIVE_BAN, { userId: member._id, value: true }, { success }),
      },
    ]);
  };
}
