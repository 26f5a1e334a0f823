import type { ChatMessage } from '@/api/types';
import { laterOf } from '@/features/chat/conversation/mergeMessages';

/** An own text that the server isn't known to have. */
export type UnsentMessage = {
  /** Goes to the server as the message's `clientId`. */
  id: string;
  chatId: string;
  text: string;
  /** By the device's clock: it is shown, but places nothing. */
  created: string;
  /** The `created` of the server's message that it stands after. */
  after: string;
  /** Missing while it waits for its turn or is on its way. */
  failure?: { error: unknown };
};

/** Drops the texts whose copies are among the messages. What was written after one stays after its copy. */
export function withoutDelivered(
  unsent: readonly UnsentMessage[],
  messages: readonly Pick<ChatMessage, 'clientId' | 'created'>[],
) {
  const left: UnsentMessage[] = [];
  let delivered: string | undefined;
  for (const entry of unsent) {
    const copy = messages.find(({ clientId }) => clientId === entry.id);
    if (copy) delivered = laterOf(copy.created, delivered ?? copy.created);
    else left.push(delivered ? { ...entry, after: laterOf(delivered, entry.after) } : entry);
  }
  return left;
}
