import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { DELETE_MEET, GET_MEETS, INTERESTED_MEET } from '@/api/main/travel';
import type { Meet } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';

/** Ideas that something is done to once: one is marked from the press on, and free again if that fails. */
function useMarks() {
  const marks = useRef(new Set<string>());
  const [ids, setIds] = useState<string[]>([]);

  async function mark(id: string, work: () => Promise<unknown>) {
    if (marks.current.has(id)) return;
    setIds([...marks.current.add(id)]);
    if (await work()) return;
    marks.current.delete(id);
    setIds([...marks.current]);
  }
  return [ids, mark] as const;
}

/** The list holds this state, since its cards are recycled. */
export function useMeetActions() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const client = useApolloClient();
  const [interestedInIds, markInterested] = useMarks();
  const [deletingIds, markDeleting] = useMarks();

  const onInterested = ({ _id: meetId }: Meet) =>
    markInterested(meetId, () =>
      runAction(client, INTERESTED_MEET, { meetId }, { logAs: 'interestedMeet onError' }),
    );

  function remove(meetId: string) {
    const id = client.cache.identify({ __typename: 'Meet', _id: meetId });
    const onSuccess = () => client.cache.evict({ id });
    return runAction(
      client,
      DELETE_MEET,
      { meetId },
      { refetch: [GET_MEETS], logAs: 'Delete meet error', onSuccess },
    );
  }

  const onDelete = ({ _id }: Meet) =>
    openModal('ConfirmModal', {
      title: t('Delete meet idea'),
      message: t('Are you sure you want to delete this meet idea?'),
      confirmButtonColor: colors.red,
      onConfirm: () => markDeleting(_id, () => remove(_id)),
    });

  return { interestedInIds, deletingIds, onInterested, onDelete };
}

export type MeetActions = ReturnType<typeof useMeetActions>;
