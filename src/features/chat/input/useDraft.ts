import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { TYPING_IN_CHAT } from '@/api/main/chats';
import { signal } from '@/features/chat/conversation/signal';

/** The text in the field. The other member sees the typing sign for as long as there is one. */
export function useDraft(chatId: string) {
  const client = useApolloClient();
  const [text, setText] = useState('');
  const lastSignal = useRef(Promise.resolve());
  const typing = text !== '';

  useEffect(() => {
    if (!typing) return;
    // In turn: an end that overtook its beginning would leave the sign on.
    const tell = (status: boolean) => {
      lastSignal.current = lastSignal.current.then(() => signal(client, TYPING_IN_CHAT, { chatId, status }));
    };
    tell(true);
    return () => tell(false);
  }, [client, chatId, typing]);

  return [text, setText] as const;
}
