import type { Chat } from '@/api/types';
import type { Maybe, Some } from '@/model/maybe';
import type { Translate } from '@/model/translate';

/** `beingGhosted`: the other member has not answered for a long time; `maybeGhosting`: the own has not. */
type Silence = 'beingGhosted' | 'maybeGhosting';
export type ChatState = 'ended' | 'reported' | 'reporter' | Silence;

type Status = Some<Chat, 'ended' | 'ghostingIds' | 'ghostingStatus'>;
type Viewer = {
  meId: string;
  /** The member has pressed "Ignore" in this chat. */
  ignored: boolean;
};

/** The one state that a chat shows, if any. Where both members are silent, the first in `order` wins. */
export function chatState(chat: Status, { meId, ignored }: Viewer, order: [Silence, Silence]) {
  const reportedIds = chat.ghostingIds ?? [];
  const holds: Record<ChatState, Maybe<boolean>> = {
    ended: chat.ended,
    reported: reportedIds.includes(meId),
    reporter: reportedIds.length > 0,
    beingGhosted: chat.ghostingStatus?.receiver && !ignored,
    maybeGhosting: chat.ghostingStatus?.you,
  };
  const states: ChatState[] = ['ended', 'reported', 'reporter', ...order];
  return states.find((state) => holds[state]);
}

type Ending = Some<Chat, 'endedByUserId'> & { members: { _id: string; username: string }[] };

/** Who ended the chat, as a sentence. */
export function endedText({ endedByUserId, members }: Ending, meId: string, t: Translate) {
  const ender = members.find(({ _id }) => _id === endedByUserId);
  if (!ender) return t('The chat was ended');
  return ender._id === meId ? t('You ended the chat') : `${t('The chat was ended by')} ${ender.username}`;
}
