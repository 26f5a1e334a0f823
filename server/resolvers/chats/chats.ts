/*
 * Serves the queries and mutations on existing chats, and opens a chat with a given member. Each
 * operation that takes a chat id passes through askedChat, which finds only the asking member's
 * chats and refuses otherwise. Queries hand out objects of the world, and the field resolvers
 * shape them for whoever asks; mutations change the chat in place and return true. Presence links
 * the two sides: typing and viewing are noted by mutations, polling notes presence as well, and
 * the partner's poll reads the result.
 */
import type { ChatListItemsArgs, ChatMessagesArgs } from '../../generated/schema';
import { type Context, Refusal } from '../../graphql/context';
import { pageOf } from '../../graphql/paging';
import type { Resolvers } from '../../graphql/resolverTypes';
import { isDoing, notePresence, type PresenceChange } from '../../world/chats/chatPresence';
import {
  type Attachment,
  canReply,
  type Chat,
  chatBetween,
  chatsOf,
  isWelcome,
  lastMessageOf,
  markSeen,
  messagesOf,
  partnerOf,
} from '../../world/chats/chats';
import { ghostingStatusOf, reportGhosting } from '../../world/chats/ghosting';
import { highestFirst, withId } from '../../world/lists';
import { memberOf } from '../../world/members';
import { blockStands } from '../../world/people/relations';
import { thumbnailUrl, url } from '../media/media';
import { askedMember } from '../people/members';

/** One of the asking member's own chats. */
export function askedChat({ world, me }: Context, chatId: string | undefined) {
  // The search covers the member's own chats alone, so an id from someone else's chat gets the
  // same refusal as an unknown one.
  const chat = withId(chatsOf(world, me), chatId);
  if (!chat) throw new Refusal('This chat does not exist.');
  return chat;
}

const partnerIn = (chat: Chat, { world, me }: Context) => partnerOf(world, chat, me);

const lastMessage = (chat: Chat, { world }: Context) => lastMessageOf(world, chat);

const sharedFields = {
  members: ({ memberIds }: Chat, { world }: Context) => memberIds.map((id) => memberOf(world, id)),
  ended: ({ endedDate }: Chat) => !!endedDate,
  ghostingStatus: (chat: Chat, { world, me }: Context) => ghostingStatusOf(world, chat, me),
};

/**
 * Gives an address only while the file can be had: after the upload is complete and until the
 * attachment is deleted or expires. Otherwise the field is null, so clients must expect a null
 * address right after sending.
 */
const whileKept = (address: typeof thumbnailUrl) => (attachment: Attachment, context: Context) =>
  attachment.uploadComplete && !attachment.deleted && !context.world.clock.isPast(attachment.expires)
    ? address(attachment, context)
    : null;

type Switch = { chatId: string; status: boolean };

/** Puts the asking member on one of a chat's lists, or takes them off it. */
function setListed(
  context: Context,
  list: 'archivedByIds' | 'translatedForIds' | 'mutedByIds',
  { chatId, status }: Switch,
) {
  const chat = askedChat(context, chatId);
  // Taking the id out first keeps it from being listed twice when the same status is set again.
  // With ['me', 'a'] and status true, the list becomes ['a', 'me'].
  const others = chat[list].filter((id) => id !== context.me._id);
  chat[list] = status ? [...others, context.me._id] : others;
  return true;
}

function notePresenceIn(context: Context, chatId: string, change: PresenceChange) {
  // askedChat is evaluated first, so presence is never noted in a chat that the member does not
  // belong to.
  notePresence(context.world, askedChat(context, chatId), context.me, change);
  return true;
}

export const chats: Resolvers = {
  ChatList: {
    // Counts archived and other chats together, unlike the items below.
    totalChats: (chats) => chats.length,
    items(chats, { me }, { input, showArchived }: ChatListItemsArgs) {
      // Comparing with a real boolean makes an omitted showArchived mean false, and shows each
      // chat in one of the two lists only.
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
    // Undefined for a chat that was opened but never written in.
    lastMessageId: (chat, context) => lastMessage(chat, context)?._id,
    deletedByIds: () => [],
    blocked: (chat, context) => blockStands(context.world, context.me, partnerIn(chat, context)),
    allowNewFrom: (chat, context) => partnerIn(chat, context).settings.messages.allowNewFrom,
    allowNew: (chat, { world, me }) => isWelcome(world, chat, me),
    useTranslation: ({ translatedForIds }, { me }) => translatedForIds.includes(me._id),
    usePushNotification: ({ mutedByIds }, { me }) => !mutedByIds.includes(me._id),
  },

  ChatMessage: {
    viewedByIds: ({ views }) => views.map(({ userId }) => userId),
    deletedByIds: () => [],
    // Senders get null for their own messages, even if a translation was stored for the receiver.
    translated: ({ fromId, translated }, { me }) => (fromId === me._id ? null : translated),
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
      // Refused before chatBetween is reached, so no chat is asked for with the same member on
      // both sides.
      if (userId === context.me._id) throw new Refusal('You cannot chat with yourself.');
      return chatBetween(context.world, context.me, askedMember(context, userId));
    },

    newMessagesForChat({ chatId, lastMessageDate }, context) {
      const chat = askedChat(context, chatId);
      // A poll counts as a sign of life without changing what the member is doing. Clients that
      // stop polling therefore lose their typing state after a while.
      notePresence(context.world, chat, context.me);
      const messages = messagesOf(context.world, chat);
      // With the newest views first, the find below returns each member's latest view. For views
      // at 10:00 and 10:05, it takes the one from 10:05.
      const views = highestFirst(
        messages.flatMap(({ _id, views }) =>
          views.map(({ userId, date }) => ({ userId, messageId: _id, lastViewedDate: date })),
        ),
        (view) => view.lastViewedDate,
      );
      // The date filter is strict, so the client's newest known message is not sent again. The
      // typing list is worked out anew on each poll and can contain the asker too. Members without
      // any view are dropped from lastViewed.
      return {
        nodes: messages.filter(({ created }) => created > new Date(lastMessageDate)),
        typingUserIds: chat.memberIds.filter((id) => isDoing(context.world, chat, id, 'typing')),
        lastViewed: chat.memberIds.flatMap((id) => views.find(({ userId }) => userId === id) ?? []),
        availableTranslationAmount: context.me.account.availableTranslationAmount,
      };
    },

    messageAttachments({ messageId }, context) {
      const message = withId(context.world.messages, messageId);
      // Called only to refuse messages from chats that are not the asker's; without it, a message
      // id would be enough to read the attachments.
      askedChat(context, message?.chatId);
      return message?.attachments ?? [];
    },

    userCanReply: ({ chatId, userId }, context) => canReply(askedChat(context, chatId), userId),
  },

  Mutation: {
    typingInChat: ({ chatId, status }, context) => notePresenceIn(context, chatId, { typing: status }),
    addViewingChat: ({ chatId }, context) => notePresenceIn(context, chatId, { viewing: true }),
    removeViewingChat: ({ chatId }, context) => notePresenceIn(context, chatId, { viewing: false }),

    viewChat({ chatId }, context) {
      markSeen(context.world, askedChat(context, chatId), context.me);
      return true;
    },

    setTranslation: (args, context) => setListed(context, 'translatedForIds', args),
    // The client says whether it wants notifications, but the chat lists who does not. Status true
    // therefore takes the member off mutedByIds.
    setPushNotification: ({ chatId, status }, context) =>
      setListed(context, 'mutedByIds', { chatId, status: !status }),
    archiveChat: ({ chatId }, context) => setListed(context, 'archivedByIds', { chatId, status: true }),

    archiveAllChats(_, context) {
      // Also reaches chats without messages, which the chats query leaves out. Chats archived
      // before stay listed once, thanks to setListed.
      for (const { _id } of chatsOf(context.world, context.me)) {
        setListed(context, 'archivedByIds', { chatId: _id, status: true });
      }
      return true;
    },

    openChat({ chatId }, context) {
      const chat = askedChat(context, chatId);
      // A chat that has not ended passes this check and simply stays open.
      if (chat.endedDate && chat.endedByUserId !== context.me._id) {
        throw new Refusal('Only the member who ended this chat can open it again.');
      }
      // Both values go together, so that an open chat does not keep the name of someone who once
      // ended it.
      chat.endedDate = chat.endedByUserId = undefined;
      return true;
    },

    reportGhosting({ chatId, userId }, context) {
      const chat = askedChat(context, chatId);
      const partner = partnerIn(chat, context);
      // The reported id must be the partner in this very chat, and the receiver flag must be set,
      // meaning that the partner has left the asker waiting.
      if (userId !== partner._id || !ghostingStatusOf(context.world, chat, context.me).receiver) {
        throw new Refusal('This member is not ghosting you.');
      }
      reportGhosting(chat, partner);
      return true;
    },
  },
};
