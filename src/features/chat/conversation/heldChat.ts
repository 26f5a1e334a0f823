import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useSyncExternalStore } from 'react';
import { CHAT } from '@/api/main/chats';
import type { Chat, ChatMessage } from '@/api/types';
import { currentMe } from '@/core/members/useMe';
import { mergeMessages } from './mergeMessages';

export const chatVariables = (chatId: string) => ({ chatId, page: 1, limit: 40 });

const requestFor = (chatId: string) => ({ query: CHAT, variables: chatVariables(chatId) });

const heldChat = (client: ApolloClient, chatId: string) => client.readQuery(requestFor(chatId))?.chat;

/** Newest first. */
export const heldMessages = (client: ApolloClient, chatId: string) =>
  heldChat(client, chatId)?.messages.nodes ?? [];

function hold(client: ApolloClient, chat: Chat, nodes: ChatMessage[]) {
  const data = { chat: { ...chat, messages: { ...chat.messages, nodes } } };
  client.writeQuery({ ...requestFor(chat._id), data });
}

/** The other member, as far as the chat is held. */
export const heldPartner = (client: ApolloClient, chatId: string) =>
  heldChat(client, chatId)?.members.find(({ _id }) => _id !== currentMe(client)?._id);

export function holdLoad(client: ApolloClient, chat: Chat) {
  hold(client, chat, mergeMessages(heldMessages(client, chat._id), chat.messages.nodes, 'load'));
}

/** All but the messages, which the poll brings. */
export const holdState = (client: ApolloClient, chat: Chat) =>
  hold(client, chat, heldMessages(client, chat._id));

export function holdMessages(
  client: ApolloClient,
  chatId: string,
  messages: ChatMessage[],
  source: 'poll' | 'send',
) {
  const chat = heldChat(client, chatId);
  if (chat) hold(client, chat, mergeMessages(chat.messages.nodes, messages, source));
}

/** Follows the chat in the cache. Not by a live query: a refetch of that would write its page over the merge. */
export function useHeldChat(chatId: string | undefined) {
  const client = useApolloClient();

  function follow(callback: () => void) {
    if (!chatId) return () => {};
    const query = client.documentTransform.transformDocument(CHAT);
    return client.cache.watch({ ...requestFor(chatId), query, optimistic: true, callback });
  }
  return useSyncExternalStore(follow, () => (chatId ? heldChat(client, chatId) : undefined));
}
