/*
 * Judges from the age of the last message who has left a chat hanging, and changes a member's
 * `ghostingChats` count together with the chat's `ghostingIds`.
 */
import { DAY } from '../clock';
import type { Member } from '../members';
import type { World } from '../world';
import { type Chat, lastMessageOf } from './chats';

const GHOSTING_AFTER = 3 * DAY;
const BOTH_GHOSTING_AFTER = 14 * DAY;

/** Only a conversation that both have joined, and nobody has ended, can be left hanging. */
export function ghostingStatusOf(world: World, chat: Chat, viewer: Member) {
  const last = lastMessageOf(world, chat);
  if (!last || chat.acceptedByIds.length < 2 || chat.endedDate) return { you: false, receiver: false };

  // If the partner wrote last, 4 days ago, only `you` is true; after 15 days both are.
  const isSilent = (owesAnswer: boolean) =>
    last.created < world.clock.ago(owesAnswer ? GHOSTING_AFTER : BOTH_GHOSTING_AFTER);
  return { you: isSilent(last.fromId !== viewer._id), receiver: isSilent(last.fromId === viewer._id) };
}

export function reportGhosting(chat: Chat, ghost: Member) {
  // Without this check a second report would raise the count twice for one chat.
  if (chat.ghostingIds.includes(ghost._id)) return;
  chat.ghostingIds.push(ghost._id);
  ghost.ghostingChats++;
}

export function forgiveGhosting(chat: Chat, member: Member) {
  if (!chat.ghostingIds.includes(member._id)) return;
  chat.ghostingIds = chat.ghostingIds.filter((id) => id !== member._id);
  member.ghostingChats--;
}
