import { useApolloClient } from '@apollo/client/react';
import { DELETE_MEET, GET_MEETS, INTERESTED_MEET } from '@/api/main/travel';
import type { Meet } from '@/api/types';
import { changeRecord } from '@/core/client/changeRecord';
import { runAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';

/** The list holds this state, since its cards are recycled. */
export function useMeetActions() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const [attemptInterest, , interestedInIds] = useOneAtATime();
  const [attemptDeletion, , deletingIds] = useOneAtATime();

  function onInterested(meet: Meet) {
    const meetId = meet._id;
    const onSuccess = () => changeRecord(client, meet, { isInterested: true });
    const options = { logAs: 'interestedMeet onError', onSuccess };
    return attemptInterest(() => runAction(client, INTERESTED_MEET, { meetId }, options), meetId);
  }

  function remove(meet: Meet) {
    const onSuccess = () => client.cache.evict({ id: client.cache.identify(meet) });
    const options = { refetch: [GET_MEETS], awaitRefetch: true, logAs: 'Delete meet error', onSuccess };
    return runAction(client, DELETE_MEET, { meetId: meet._id }, options);
  }

  const onDelete = (meet: Meet) =>
    openModal('ConfirmModal', {
      title: t('Delete meet idea'),
      message: t('Are you sure you want to delete this meet idea?'),
      confirmButtonColor: colors.red,
      onConfirm: () => attemptDeletion(() => remove(meet), meet._id),
    });

  return { interestedInIds, deletingIds, onInterested, onDelete };
}

export type MeetActions = ReturnType<typeof useMeetActions>;
