import { useApolloClient } from '@apollo/client/react';
import ArrowPathIcon from 'react-native-heroicons/outline/ArrowPathIcon';
import ClipboardIcon from 'react-native-heroicons/outline/ClipboardIcon';
import HandRaisedIcon from 'react-native-heroicons/outline/HandRaisedIcon';
import TrashIcon from 'react-native-heroicons/outline/TrashIcon';
import { DELETE_COMMENT } from '@/api/main/comments';
import type { CommentDataFragment } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { leaveDialogs } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { copyText } from '@/device/system/clipboard';
import { openOptions } from '@/ui/dialogs/openOptions';

type Settings = { meId: string; reload: () => Promise<void>; onDeleted?: () => void };

const ICON_SIZE = 20;

/** Gives what a long press on a comment does. */
export function useCommentOptions({ meId, reload, onDeleted }: Settings) {
  const client = useApolloClient();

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

  return ({ _id, byUserId, text }: CommentDataFragment) =>
    openOptions(
      'Comment options',
      [
        { text: 'Copy to clipboard', Icon: ClipboardIcon, onPress: () => copyText(text ?? '') },
        { text: 'Reload comment', Icon: ArrowPathIcon, onPress: reload },
        byUserId === meId
          ? { text: 'Delete comment', Icon: TrashIcon, color: 'error', onPress: () => remove(_id) }
          : { text: 'Report comment', Icon: HandRaisedIcon, color: 'error', onPress: () => report(_id) },
      ],
      ICON_SIZE,
    );
}
