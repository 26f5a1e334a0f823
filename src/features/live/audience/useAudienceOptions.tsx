import { useApolloClient } from '@apollo/client/react';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import StopCircleIcon from 'react-native-heroicons/outline/StopCircleIcon';
import UserIcon from 'react-native-heroicons/outline/UserIcon';
import { SET_LIVE_BAN } from '@/api/main/live';
import type { UserListFragment } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { currentMe } from '@/core/members/useMe';
import { useOpenMember } from '@/core/members/useOpenMember';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';

/** Gives a function that offers what can be done about a member of a stream's audience. */
export function useAudienceOptions({ mayBan, allowChat }: { mayBan: boolean; allowChat: boolean }) {
  const client = useApolloClient();
  const { t } = useLocale();
  const { colors, textColor } = useTheme();
  const openMember = useOpenMember();

  return (member: UserListFragment) => {
    const me = currentMe(client);
    const profile = {
      text: t('View Profile'),
      icon: <UserIcon color={textColor} />,
      opensDialog: true,
      onPress: () => openMember(member, { allowChat }),
    };
    const report = {
      text: t('Report user'),
      icon: <HandRaisedIcon color={colors.red} />,
      onPress: () => navigate('ReportScreen', { reportType: 'USER', contentId: member._id }),
    };
    const success = 'User banned from your LIVE streams';
    const ban = {
      text: t('Ban user from your LIVE'),
      icon: <StopCircleIcon color={colors.red} />,
      onPress: () => runAction(client, SET_LIVE_BAN, { userId: member._id, value: true }, { success }),
    };
    const options = [...(me && me._id !== member._id ? [profile] : []), report, ...(mayBan ? [ban] : [])];
    openModal('OptionsModal', { title: t('Options'), options });
  };
}
