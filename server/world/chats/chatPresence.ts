import { SECOND } from '../clock';
import type { Member } from '../members';
import type { World } from '../world';
import type { Chat } from './chats';

const LASTS = 15 * SECOND;

/** What a member does in a chat. It holds while their app keeps asking, so one that crashed leaves nothing on. */
export type Presence = { viewing: boolean; typing: boolean; until: Date };
export type PresenceChange = { viewing?: boolean; typing?: boolean };

export function isDoing({ clock }: World, chat: Chat, memberId: string, activity: keyof PresenceChange) {
  const presence = chat.presences[memberId];
  return !!presence?.[activity] && !clock.isPast(presence.until);
}

/** An app that wakes up on the chat is viewing it again, but no longer typing. */
export function notePresence(world: World, chat: Chat, { _id }: Member, change?: PresenceChange) {
  chat.presences[_id] = {
    viewing: chat.presences[_id]?.viewing ?? false,
    typing: isDoing(world, chat, _id, 'typing'),
    until: world.clock.ahead(LASTS),
    ...change,
  };
}
