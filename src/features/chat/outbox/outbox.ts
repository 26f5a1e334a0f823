import type { ApolloClient } from '@apollo/client';
import { create } from 'zustand';
import { SEND_MESSAGE_TO_CHAT } from '@/api/main/chats';
import type { ChatMessage } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { onReset } from '@/core/stores/reset';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { track } from '@/core/telemetry/useAmplitude';
import { heldMessages, holdMessages } from '@/features/chat/conversation/heldChat';
import { newestDate } from '@/features/chat/conversation/mergeMessages';
import { getRandomUuid } from '@/model/getRandomUuid';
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
      onError: (error) => setFailure(entry, { error }),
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
