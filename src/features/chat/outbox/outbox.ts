import type { ApolloClient } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { create } from 'zustand';
import { CHAT, SEND_MESSAGE_TO_CHAT } from '@/api/main/chats';
import type { ChatMessage } from '@/api/types';
import { isRefusal } from '@/core/client/failures';
import { refetchLive } from '@/core/client/refetch';
import { runAction } from '@/core/client/useAction';
import { translate } from '@/core/language/translations';
import { onReset } from '@/core/stores/reset';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { track } from '@/core/telemetry/useAmplitude';
import { showToast } from '@/core/toasts';
import { heldMessages, heldPartner, holdMessages } from '@/features/chat/conversation/heldChat';
import { newestDate } from '@/features/chat/conversation/mergeMessages';
import { getRandomUuid } from '@/model/getRandomUuid';
import { fill } from '@/model/translate';
import { type UnsentMessage, withoutDelivered } from './unsent';

const NOTHING: readonly UnsentMessage[] = [];

/** By chat, in the order of writing. It outlives the screen, but neither the sign-in nor the app's run. */
const useOutbox = create<Partial<Record<string, readonly UnsentMessage[]>>>(() => ({}));

/** By chat, the end of the last send in line. */
const lines = new Map<string, Promise<unknown>>();

function empty() {
  useOutbox.setState({}, true);
  lines.clear();
}
onReset(empty);
useAuthStore.subscribe(({ authenticated }) => authenticated || empty());

export const useUnsent = (chatId: string) => useOutbox((outbox) => outbox[chatId] ?? NOTHING);

const unsentOf = (chatId: string) => useOutbox.getState()[chatId] ?? NOTHING;
const keep = (chatId: string, unsent: readonly UnsentMessage[]) => useOutbox.setState({ [chatId]: unsent });

export const findUnsent = (chatId: string, id: ChatMessage['clientId']) =>
  unsentOf(chatId).find((entry) => entry.id === id);

function setFailure({ chatId, id }: UnsentMessage, failure: UnsentMessage['failure']) {
  const marked = unsentOf(chatId).map((entry) => (entry.id === id ? { ...entry, failure } : entry));
  keep(chatId, marked);
}

/** For whatever brings messages: a copy may come by a load or a poll while its send's answer is lost. */
export function dropDelivered(chatId: string, messages: readonly ChatMessage[]) {
  if (unsentOf(chatId).length > 0) keep(chatId, withoutDelivered(unsentOf(chatId), messages));
}

/** The chat whose bubbles the member sees. Elsewhere a toast tells what has failed. */
let shownChatId: string | undefined;

export function useShownChat(chatId: string) {
  const inFront = useIsFocused();
  useEffect(() => {
    if (!inFront) return;
    shownChatId = chatId;
    return () => {
      if (shownChatId === chatId) shownChatId = undefined;
    };
  }, [chatId, inFront]);
}

function onFailure(client: ApolloClient, entry: UnsentMessage, error: unknown) {
  setFailure(entry, { error });
  // The other side may have ended the chat, or blocked.
  if (isRefusal(error)) void refetchLive(client, [CHAT]);
  if (entry.chatId === shownChatId) return;
  const name = heldPartner(client, entry.chatId)?.username ?? '';
  showToast(fill(translate('Your message to {{1}} was not sent.'), name), 'error');
}

async function send(client: ApolloClient, entry: UnsentMessage, onSent?: () => void) {
  const { chatId, text, id } = entry;
  if (!findUnsent(chatId, id)) return;
  const args = { chatId, text, clientId: id };
  await runAction(
    client,
    SEND_MESSAGE_TO_CHAT,
    { args },
    {
      logAs: 'Error sending message: ',
      onError: (error) => onFailure(client, entry, error),
      onSuccess({ sendMessageToChat: { message } }) {
        holdMessages(client, chatId, [message], 'send');
        dropDelivered(chatId, [{ ...message, clientId: id }]);
        onSent?.();
      },
    },
  );
}

/** One after another, so that they arrive as they were written. A send never rejects, so none ends the line. */
function sendInTurn(client: ApolloClient, entry: UnsentMessage, onSent?: () => void) {
  const before = lines.get(entry.chatId) ?? Promise.resolve();
  const sent = before.then(() => send(client, entry, onSent));
  lines.set(entry.chatId, sent);
}

export function addUnsent(client: ApolloClient, chatId: string, text: string, meId: string) {
  const after = newestDate(heldMessages(client, chatId));
  const entry = { id: getRandomUuid(), chatId, text, created: new Date().toISOString(), after };
  keep(chatId, [...unsentOf(chatId), entry]);
  sendInTurn(client, entry, () => track('message_sent', {}, meId));
}

export function retryUnsent(client: ApolloClient, entry: UnsentMessage) {
  if (!findUnsent(entry.chatId, entry.id)?.failure) return;
  setFailure(entry, undefined);
  sendInTurn(client, entry);
}

export function discardUnsent({ chatId, id }: UnsentMessage) {
  const others = unsentOf(chatId).filter((entry) => entry.id !== id);
  keep(chatId, others);
}
