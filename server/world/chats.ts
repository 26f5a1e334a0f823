/*
 * Stores chats of two and their messages in flat lists on the world, joined by ids. `chatBetween`
 * searches `chatsOf` before it adds a chat, and `addMessage` appends to the list that `messagesOf`
 * filters and reverses. Unread messages are worked out from `views` on each call, so there is no
 * counter to keep in step.
 */
import type { Upload } from './media';
import type { Member } from './members';
import type { World } from './world';

/** A conversation of two. Its lists of ids name the members for whom the thing holds. */
export type Chat = {
  _id: string;
  memberIds: string[];
  updatedDate: Date;
  acceptedByIds: string[];
  archivedByIds: string[];
  translatedForIds: string[];
  mutedByIds: string[];
  typingUserIds: string[];
  ghostingIds: string[];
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
  translated?: { toLang: string; translated: string };
  videoCallRequest: boolean;
  videoCallId?: string;
  snapFlirt: boolean;
};

export const chatsOf = (world: World, { _id }: Member) =>
  world.chats.filter(({ memberIds }) => memberIds.includes(_id));

/** The one chat of the two, made when they have none. */
export function chatBetween(world: World, a: Member, b: Member) {
  // The chats are already narrowed to those of `a`, so looking for `b` is enough.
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
    typingUserIds: [],
    ghostingIds: [],
    isSnapFlirt: false,
    unlocked: false,
  };
  world.chats.push(chat);
  return chat;
}

/** Newest first. */
export const messagesOf = (world: World, chat: Chat) =>
  world.messages.filter(({ chatId }) => chatId === chat._id).reverse();

export function addMessage(
  world: World,
  chat: Chat,
  from: Member,
  details: Partial<Message> & { text: string },
) {
  // A given date wins over the clock, so a message can be stored as older than now; the chat's
  // `updatedDate` then takes that older date too.
  const created = details.created ?? world.clock.now();
  // `details` is spread last and so replaces the defaults: given `views`, for example, take the
  // place of the sender's own entry.
  const message: Message = {
    _id: world.newId(),
    chatId: chat._id,
    fromId: from._id,
    created,
    views: [{ userId: from._id, date: created }],
    reactions: [],
    attachments: [],
    videoCallRequest: false,
    snapFlirt: false,
    ...details,
  };
  world.messages.push(message);
  chat.updatedDate = created;
  // Writing in a chat counts as accepting it. The check keeps the id from being listed twice.
  if (!chat.acceptedByIds.includes(from._id)) chat.acceptedByIds.push(from._id);
  return message;
}

export const hasSeen = ({ _id }: Member, message: Message) =>
  message.views.some(({ userId }) => userId === _id);

/**
 * Messages come newest first within a chat, but the chats themselves keep the world's order.
 */
export const unreadMessagesOf = (world: World, member: Member) =>
  chatsOf(world, member)
    .filter(({ archivedByIds }) => !archivedByIds.includes(member._id))
    .flatMap((chat) => messagesOf(world, chat))
    .filter((message) => !hasSeen(member, message));
