import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import {
  ADD_VIEWING_CHAT,
  CHAT,
  CHATS,
  NEW_MESSAGES_FOR_CHAT,
  REMOVE_VIEWING_CHAT,
  VIEW_CHAT,
} from '@/api/main/chats';
import type { Chat, ChatMessage, NewMessagesForChatQuery } from '@/api/types';
import { changeRecord } from '@/core/client/changeRecord';
import { refetchLive } from '@/core/client/refetch';
import { useAnswer } from '@/core/client/useAnswer';
import { usePoll } from '@/core/client/usePoll';
import { audioPing } from '@/core/sounds';
import { hapticImpactLight } from '@/device/system/haptics';
import { dropDelivered, findUnsent } from '@/features/chat/outbox/outbox';
import {
  chatVariables,
  heldMessages,
  heldPartner,
  holdLoad,
  holdMessages,
  holdState,
  useHeldChat,
} from './heldChat';
import { BEGINNING, laterOf, newestDate } from './mergeMessages';
import { signal } from './signal';

/** What each poll tells beside the messages. */
export type ChatActivity = Omit<NewMessagesForChatQuery['newMessagesForChat'], 'nodes'>;

const POLL_INTERVAL = 5000;
const CLOSED_INTERVAL = 30_000;

/** Loads a chat and keeps it current for as long as the caller is there. Without an id it waits. */
export function useConversation(knownId: string | undefined) {
  const chatId = knownId ?? '';
  const client = useApolloClient();
  const chat = useHeldChat(knownId);
  const [loads, setLoads] = useState(0);
  const [activity, setActivity] = useState<ChatActivity>();
  // Never moved by a send's answer: the other member's messages from just before it would be skipped.
  const [lastMessageDate, setLastMessageDate] = useState(BEGINNING);

  function afterFetching(messages: ChatMessage[]) {
    dropDelivered(chatId, messages);
    setLastMessageDate((date) => laterOf(newestDate(messages), date));
    void signal(client, VIEW_CHAT, { chatId });
  }

  function takeLoad(loaded: Chat) {
    holdLoad(client, loaded);
    afterFetching(loaded.messages.nodes);
    setLoads((count) => count + 1);
    void signal(client, ADD_VIEWING_CHAT, { chatId });
  }

  function takePoll({ newMessagesForChat: { nodes, ...told } }: NewMessagesForChatQuery) {
    // Most polls tell nothing new, and then nothing is redrawn.
    setActivity((known) => (JSON.stringify(known) === JSON.stringify(told) ? known : told));
    showActive(client, chatId, nodes, told.lastViewed);
    if (nodes.length === 0) return;
    const held = new Set(heldMessages(client, chatId).map(({ _id }) => _id));
    if (nodes.some(({ _id, clientId }) => !held.has(_id) && !findUnsent(chatId, clientId))) {
      audioPing();
      hapticImpactLight();
    }
    holdMessages(client, chatId, nodes, 'poll');
    afterFetching(nodes);
  }

  const load = useAnswer(CHAT, chatVariables(chatId), (data) => takeLoad(data.chat), {
    skip: !chatId,
    cached: false,
  });
  usePoll(NEW_MESSAGES_FOR_CHAT, {
    variables: { chatId, lastMessageDate },
    every: loads > 0 ? POLL_INTERVAL : null,
    atOnce: true,
    cached: false,
    then: takePoll,
  });
  // Nothing else tells that the other side has opened it again.
  const closed = chat && (chat.ended || chat.blocked || !chat.allowNew);
  usePoll(CHAT, {
    variables: chatVariables(chatId),
    every: closed ? CLOSED_INTERVAL : null,
    cached: false,
    then: ({ chat: news }) => holdState(client, news),
  });
  useLeaving(knownId);

  return { ...load, chat, loads, activity };
}

/** Writing and reading here show that the partner is there. `lastActive` itself is as old as the last load. */
function showActive(
  client: ApolloClient,
  chatId: string,
  messages: ChatMessage[],
  viewed: ChatActivity['lastViewed'],
) {
  const partner = heldPartner(client, chatId);
  if (!partner) return;
  const written = messages.filter(({ fromId }) => fromId === partner._id).map(({ created }) => created);
  const read = viewed.filter(({ userId }) => userId === partner._id).map((view) => view.lastViewedDate);
  const known = partner.lastActive ?? BEGINNING;
  const lastActive = [...written, ...read].reduce(laterOf, known);
  if (lastActive !== known) changeRecord(client, partner, { lastActive });
}

/** However the chat is left, the server is told, and the chat list shows what has happened in it. */
function useLeaving(chatId: string | undefined) {
  const client = useApolloClient();
  useEffect(() => {
    if (!chatId) return;
    return () =>
      void signal(client, REMOVE_VIEWING_CHAT, { chatId }).then(() => refetchLive(client, [CHATS]));
  }, [client, chatId]);
}
