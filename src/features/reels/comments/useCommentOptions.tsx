import { useApolloClient } from '@apollo/client/react';
import ArrowPathIcon from 'react-native-heroicons/outline/ArrowPathIcon';
import ClipboardIcon from 'react-native-heroicons/outline/ClipboardIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import { DELETE_COMMENT } from '@/api/main/comments';
import type { CommentDataFragment } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { leaveDialogs, openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { copyText } from '@/device/system/clipboard';
import type { Option } from '@/ui/dialogs/OptionsModal';

type Settings = { meId: string; reload: () => Promise<void>; onDeleted?: () => void };

const ICON_SIZE = 20;

/** Gives what a long press on a comment does. */
export function useCommentOptions({ meId, reload, onDeleted }: Settings) {
  const { t } = useLocale();
  const { colors, textColor } = useTheme();
  const client = useApolloClient();
  const plain = { size: ICON_SIZE, color: textColor };
  const grave = { size: ICON_SIZE, color: colors.error };

  function remove(commentId: string) {
    function onSuccess() {
      client.cache.evict({ id: client.cache.identify({ __typename: 'Comment', _id: commentId }) });
      onDeleted?.();
    }
    void runAction(
      client,
      DELETE_COMMENT,
      { commentId },
      { success: 'Comment has been deleted.', onSuccess },
    );
  }

  const report = (contentId: string) =>
    leaveDialogs(() => navigate('ReportScreen', { reportType: 'COMMENT', contentId }));

  return ({ _id, byUserId, text }: CommentDataFragment) => {
    const options: Option[] = [
      {
        text: t('Copy to clipboard'),
        icon: <ClipboardIcon {...plain} />,
        onPress: () => copyText(text ?? ''),
      },
      { text: t('Reload comment'), icon: <ArrowPathIcon {...plain} />, onPress: reload },
      byUserId === meId
        ? { text: t('Delete comment'), icon: <TrashIcon {...grave} />, onPress: () => remove(_id) }
        : { text: t('Report comment'), icon: <HandRaisedIcon {...grave} />, onPress: () => report(_id) },
    ];
    openModal('OptionsModal', { title: t('Comment options'), options });
  };
}
