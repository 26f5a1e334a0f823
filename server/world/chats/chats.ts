import type { UploadPostInfo } from '../../generated/schema';
import type { Upload } from '../media/media';
import { type Member, memberOf } from '../members';
import { isInCircle } from '../people/circles';
import type { World } from '../world';
import type { Presence } from './chatPresence';

/** A conversation of two. Its lists of ids name the members for whom the thing holds. */
export type Chat = {
  _id: string;
  memberIds: string[];
  updatedDate: Date;
  acceptedByIds: string[];
  archivedByIds: string[];
  translatedForIds: string[];
  mutedByIds: string[];
  /** They cannot reply until the chat is unlocked. */
  lockedForIds: string[];
  ghostingIds: string[];
  presences: Record<string, Presence>;
  isSnapFlirt: boolean;
  unlocked: boolean;
  endedDate?: Date;
  endedByUserId?: string;
};

export type Attachment = Upload & { contentType: string; expires: Date; deleted: boolean };

export type Message = {
  _id: string;
  chatId: string;
  clientId?: string;
  fromId: string;
  text: string;
  created: Date;
  /** When each member first saw it; the sender at once. */
  views: { userId: string; date: Date }[];
  reactions: { userId: string; reaction: string; created: Date }[];
  attachments: Attachment[];
  /** Where its sender posts the attachments. */
  postInfos?: UploadPostInfo[];
  /** For its receiver alone. */
  translated?: { toLang: string; translated: string };
  videoCallRequest: boolean;
  videoCallId?: string;
  snapFlirt: boolean;
};

export const chatsOf = (world: World, { _id }: Member) =>
  world.chats.filter(({ memberIds }) => memberIds.includes(_id));

/** The one chat of the two, made when they have none. */
export function chatBetween(world: World, a: Member, b: Member) {
  const known = chatsOf(world, a).find(({ memberIds }) => memberIds.includes(b._id));
  if (known) return known;
  const chat: Chat = {
    _id: world.newId(),
    memberIds: [a._id, b._id],
    updatedDate: world.clock.now(),
    acceptedByIds: [],
    archivedByIds: [],
    translatedForIds: [],
    mutedByIds: [],
    lockedForIds: [],
    ghostingIds: [],
    presences: {},
    isSnapFlirt: false,
    unlocked: false,
  };
  world.chats.push(chat);
  return chat;
}

export const partnerOf = (world: World, { memberIds }: Chat, { _id }: Member) =>
  memberOf(world, memberIds.find((id) => id !== _id) ?? _id);

/** Whoever has written in a chat hears from its other member, whatever their settings say. */
export function isWelcome(world: World, chat: Chat, member: Member) {
  const partner = partnerOf(world, chat, member);
  return (
    chat.acceptedByIds.includes(partner._id) ||
    partner.settings.messages.allowNewFrom.some((circle) => isInCircle(world, member, circle, partner))
  );
}

export const canReply = (chat: Chat, memberId: string) =>
  chat.unlocked || !chat.lockedForIds.includes(memberId);

/** Newest first. */
export const messagesOf = (world: World, chat: Chat) =>
  world.messages.filter(({ chatId }) => chatId === chat._id).reverse();

export const lastMessageOf = (world: World, chat: Chat) =>
  world.messages.findLast(({ chatId }) => chatId === chat._id);

/** Polls ask for what is newer than a date, so no two messages of a chat may share one. */
function dateAfter(last: Message | undefined, wanted: Date) {
  return last && last.created >= wanted ? new Date(last.created.getTime() + 1) : wanted;
}

export type NewMessage = Partial<Message> & { text: string };

/** Only stores it, as the seed needs. What members send goes through `postMessage`. */
export function addMessage(world: World, chat: Chat, from: Member, details: NewMessage) {
  const created = dateAfter(lastMessageOf(world, chat), details.created ?? world.clock.now());
  const message: Message = {
    _id: world.newId(),
    chatId: chat._id,
    fromId: from._id,
    views: [{ userId: from._id, date: created }],
    reactions: [],
    attachments: [],
    videoCallRequest: false,
    snapFlirt: false,
    ...details,
    created,
  };
  world.messages.push(message);
  chat.updatedDate = created;
  if (!chat.acceptedByIds.includes(from._id)) chat.acceptedByIds.push(from._id);
  return message;
}

const hasSeen = ({ _id }: Member, message: Message) => message.views.some(({ userId }) => userId === _id);

export function markSeen(world: World, chat: Chat, member: Member) {
  const date = new Date(Math.max(world.clock.now().getTime(), chat.updatedDate.getTime()));
  for (const message of messagesOf(world, chat)) {
    if (!hasSeen(member, message)) message.views.push({ userId: member._id, date });
  }
}

export const unreadMessagesOf = (world: World, member: Member) =>
  chatsOf(world, member)
    .filter(({ archivedByIds }) => !archivedByIds.includes(member._id))
    .flatMap((chat) => messagesOf(world, chat))
    .filter((message) => !hasSeen(member, message));
