import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { ADD_VIEWING_CHAT, CHAT_FOR_USER } from '@/api/main/chats';
import { useAnswer } from '@/core/client/useAnswer';
import { useLocale } from '@/core/language/useLocale';
import { showToast } from '@/core/toasts';
import { translateIfKnown } from '@/model/translate';
import { signal } from './signal';

/** A chat is opened by its own id, or by the other member's. */
export type ChatAddress = { chatId?: string; userId?: string };

export function useChatId({ chatId, userId = '' }: ChatAddress) {
  const { t } = useLocale();
  const client = useApolloClient();
  const [found, setFound] = useState<string>();

  const search = useAnswer(
    CHAT_FOR_USER,
    { userId },
    ({ chatForUser: { _id } }) => {
      setFound(_id);
      void signal(client, ADD_VIEWING_CHAT, { chatId: _id });
    },
    {
      skip: Boolean(chatId) || !userId,
      onError: ({ message }) =>
        showToast(`${t('Failed to fetch chat for user')} ${translateIfKnown(t, message)}`, 'error'),
    },
  );
  return { ...search, chatId: chatId || found };
}
