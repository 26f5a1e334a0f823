/*
 * Answers the GraphQL queries about chats, messages and attachments, and the mutation that sends a
 * text to another member. The queries return objects of the world, and the type resolvers then
 * derive what the asking member sees, such as archived or accepted, by looking for their id in the
 * chat's lists. Access by chat id runs through askedChat, which searches only the asking member's
 * chats. The newest message is read as the first one that messagesOf returns, so the order of that
 * list matters to the ghosting status, the chat list and lastMessageId.
 */
import type { ChatListItemsArgs, ChatMessagesArgs } from '../generated/schema';
import { type Context, Refusal } from '../graphql/context';
import { pageOf } from '../graphql/paging';
import type { Resolvers } from '../graphql/resolverTypes';
import { addMessage, type Attachment, type Chat, chatBetween, chatsOf, messagesOf } from '../world/chats';
import { isInCircle } from '../world/circles';
import { DAY } from '../world/clock';
import { highestFirst, withId } from '../world/lists';
import { memberOf } from '../world/members';
import { blockStands } from '../world/relations';
import { thumbnailUrl, url } from './media';
import { askedMember, reachableMember } from './members';

/**
 * The comparison with this limit is strict, so a last message exactly three days old does not
 * count as hanging yet.
 */
const GHOSTING_AFTER = 3 * DAY;

/** One of the asking member's own chats. */
export function askedChat({ world, me }: Context, chatId: string | undefined) {
  const chat = withId(chatsOf(world, me), chatId);
  if (!chat) throw new Refusal('This chat does not exist.');
  return chat;
}

/**
 * If the chat holds no id but the asker's own, the asker stands in as partner, so that memberOf is
 * given an id in either case.
 */
const partnerIn = ({ memberIds }: Chat, { world, me }: Context) =>
  memberOf(world, memberIds.find((id) => id !== me._id) ?? me._id);

const lastMessage = (chat: Chat, { world }: Context) => messagesOf(world, chat)[0];

/** Only a conversation that both have joined, and nobody has ended, can be left hanging. */
function ghostingStatus(chat: Chat, context: Context) {
  // This is undefined in a chat without messages, and both flags then come out false because
  // isHanging requires a message.
  const last = lastMessage(chat, context);
  const isUnderWay = chat.acceptedByIds.length === 2 && !chat.endedDate;
  const isHanging = isUnderWay && !!last && last.created < context.world.clock.ago(GHOSTING_AFTER);
  const iWroteLast = last?.fromId === context.me._id;
  return { you: isHanging && !iWroteLast, receiver: isHanging && iWroteLast };
}

const sharedFields = {
  members: ({ memberIds }: Chat, { world }: Context) => memberIds.map((id) => memberOf(world, id)),
  ended: ({ endedDate }: Chat) => !!endedDate,
  ghostingStatus,
};

/**
 * Wraps an address function so that the field turns null once the attachment is deleted or
 * expired. The check runs on each request, so an address can vanish between two queries although
 * the attachment itself is still listed.
 */
const whileKept = (address: typeof thumbnailUrl) => (attachment: Attachment, context: Context) =>
  attachment.deleted || context.world.clock.isPast(attachment.expires) ? null : address(attachment, context);

export const chats: Resolvers = {
  ChatList: {
    // Counts the whole list, archived chats included, whatever the items field filters out.
    totalChats: (chats) => chats.length,
    items(chats, { me }, { input, showArchived }: ChatListItemsArgs) {
      // An omitted showArchived becomes false here, so the two lists never overlap: a chat appears
      // in exactly one of them, depending on the asking member's own archiving and not on the
      // partner's.
      const listed = chats.filter(({ archivedByIds }) => archivedByIds.includes(me._id) === !!showArchived);
      return pageOf(
        highestFirst(listed, (chat) => chat.updatedDate),
        input,
      );
    },
  },

  ChatListItem: {
    ...sharedFields,
    chatId: ({ _id }) => _id,
    lastMessage,
    accepted: ({ acceptedByIds }, { me }) => acceptedByIds.includes(me._id),
    archived: ({ archivedByIds }, { me }) => archivedByIds.includes(me._id),
  },

  Chat: {
    ...sharedFields,
    messages: (chat, { world }, { input }: ChatMessagesArgs) => pageOf(messagesOf(world, chat), input),
    lastMessageId: (chat, context) => lastMessage(chat, context)?._id,
    deletedByIds: () => [],
    blocked: (chat, context) => blockStands(context.world, context.me, partnerIn(chat, context)),
    allowNewFrom: (chat, context) => partnerIn(chat, context).settings.messages.allowNewFrom,
    allowNew(chat, context) {
      const partner = partnerIn(chat, context);
      // One matching circle is enough. With an empty list nobody is welcome by circle, and only
      // the acceptance below can still allow the chat.
      const isWelcome = partner.settings.messages.allowNewFrom.some((circle) =>
        isInCircle(context.world, context.me, circle, partner),
      );
      // A partner who has accepted this chat keeps it open to the asker, even if their settings
      // would now keep the asker out.
      return isWelcome || chat.acceptedByIds.includes(partner._id);
    },
    useTranslation: ({ translatedForIds }, { me }) => translatedForIds.includes(me._id),
    // The chat stores who has muted it, so a member missing from the list gets notifications.
    usePushNotification: ({ mutedByIds }, { me }) => !mutedByIds.includes(me._id),
  },

  ChatMessage: {
    viewedByIds: ({ views }) => views.map(({ userId }) => userId),
    deletedByIds: () => [],
    reactions: ({ reactions }, { world }) =>
      reactions.map((one) => ({ ...one, user: memberOf(world, one.userId) })),
  },

  MessageAttachment: {
    url: whileKept(url),
    thumbnailUrl: whileKept(thumbnailUrl),
    expired: ({ expires }, { world }) => world.clock.isPast(expires),
  },

  Query: {
    // A chat that was opened but never written in is not listed.
    chats: (_, context) => chatsOf(context.world, context.me).filter((chat) => lastMessage(chat, context)),
    chat: ({ chatId }, context) => askedChat(context, chatId),

    chatForUser({ userId }, context) {
      if (userId === context.me._id) throw new Refusal('You cannot chat with yourself.');
      return chatBetween(context.world, context.me, askedMember(context, userId));
    },

    newMessagesForChat({ chatId, lastMessageDate }, context) {
      const chat = askedChat(context, chatId);
      const messages = messagesOf(context.world, chat);
      // Sorting all views by date, newest first, lets the find below stop at each member's latest
      // one. If someone viewed message A at 10:00 and B at 10:05, B comes first and is reported.
      const views = highestFirst(
        messages.flatMap(({ _id, views }) =>
          views.map(({ userId, date }) => ({ userId, messageId: _id, lastViewedDate: date })),
        ),
        (view) => view.lastViewedDate,
      );
      // Only messages strictly later than the given date are returned, so a client that sends the
      // date of its newest message does not get that one again. Members who have viewed nothing
      // are left out of lastViewed.
      return {
        nodes: messages.filter(({ created }) => created > new Date(lastMessageDate)),
        typingUserIds: chat.typingUserIds,
        lastViewed: chat.memberIds.flatMap((id) => views.find(({ userId }) => userId === id) ?? []),
        availableTranslationAmount: context.me.account.availableTranslationAmount,
      };
    },

    messageAttachments({ messageId }, context) {
      const message = withId(context.world.messages, messageId);
      // Called for its refusal alone: attachments are handed out only if the message belongs to
      // one of the asker's chats.
      askedChat(context, message?.chatId);
      return message?.attachments ?? [];
    },
  },

  Mutation: {
    sendMessageToUser({ args: { userId, text, clientId } }, context) {
      const { world, me } = context;
      const chat = chatBetween(world, me, reachableMember(context, userId));
      // A repeated request with the same clientId finds the message already sent and returns it,
      // so a retry does not post the text twice.
      const message =
        messagesOf(world, chat).find((sent) => sent.fromId === me._id && sent.clientId === clientId) ??
        addMessage(world, chat, me, { text, clientId });
      return { message, newMessageId: message._id, attachments: [] };
    },
  },
};
