import type { ChatMessage, LastViewedMarker } from '@/api/types';
import type { ReadMarker } from '@/features/chat/bubbles/chatMessages';
import { type MessageOrderType, orderType } from '@/features/chat/bubbles/runs';
import type { UnsentMessage } from '@/features/chat/outbox/unsent';
import { isOlderThanHours } from '@/model/dates';
import { isAfter } from './mergeMessages';

type Entry = { key: string } & (
  | { kind: 'received'; message: ChatMessage }
  | { kind: 'sent'; message: ChatMessage; marker: ReadMarker }
  | { kind: 'unsent'; message: UnsentMessage }
);

export type ChatRow = Entry & {
  messageOrderType: MessageOrderType;
  /** Whether its time stands above it. */
  dated: boolean;
};

type Conversation = {
  /** Newest first. */
  messages: readonly ChatMessage[];
  unsent: readonly UnsentMessage[];
  meId: string;
  /** How far the other member has read. */
  viewed?: LastViewedMarker;
};

const MOST_UNDATED = 3;

function markerOf({ _id, created }: ChatMessage, viewed?: LastViewedMarker): ReadMarker {
  if (viewed?.messageId === _id) return 'seenUpToHere';
  return viewed && isAfter(viewed.lastViewedDate, created) ? 'seen' : 'sent';
}

/** Oldest first. */
function entriesOf({ messages, unsent, meId, viewed }: Conversation) {
  const entries = messages
    .toReversed()
    .map((message): Entry =>
      message.fromId === meId
        ? { kind: 'sent', key: message._id, message, marker: markerOf(message, viewed) }
        : { kind: 'received', key: message._id, message },
    );
  for (const message of unsent) {
    const newer = entries.findIndex(
      (entry) => entry.kind !== 'unsent' && isAfter(entry.message.created, message.after),
    );
    entries.splice(newer < 0 ? entries.length : newer, 0, { kind: 'unsent', key: message.id, message });
  }
  return entries;
}

const onSameSide = (entry: Entry, neighbour?: Entry) =>
  neighbour !== undefined && (neighbour.kind === 'received') === (entry.kind === 'received');

/** A conversation from top to bottom, with its runs, read markers and dates. */
export function toChatRows(conversation: Conversation): ChatRow[] {
  const entries = entriesOf(conversation);
  return entries.map((entry, place) => {
    const above = entries[place - 1];
    return {
      ...entry,
      messageOrderType: orderType(onSameSide(entry, above), onSameSide(entry, entries[place + 1])),
      dated: above
        ? isOlderThanHours(above.message.created, entry.message.created, 1)
        : entries.length > MOST_UNDATED,
    };
  });
}
