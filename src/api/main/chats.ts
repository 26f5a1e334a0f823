/*
 * Defines the chat operations: listing chats, reading one chat with its messages, sending, and
 * changing a chat's state. Selections that several operations need are kept as strings and pasted
 * in, so the same fields come back from each. The overview lists ask for a last message or just
 * the members, while full messages come from the single chat and from the query for newer ones.
 */
import { main, pageOf } from '@/api/define';
import { attachment, chatMember, chatMessage, messagePreview, uploadPostInfo } from '@/api/selections';
import { inTurn, once } from '@/api/services';

/**
 * Holds variable names, not values, so an operation that pastes it in has to declare both $page
 * and $limit.
 */
const page = pageOf('$page', '$limit');
/**
 * Pasted into the chat list and the single chat, so both report ending and ghosting with the same
 * fields.
 */
const status = 'updatedDate ended endedDate endedByUserId ghostingIds ghostingStatus { you receiver }';

/**
 * Written out in full because the paged list sits one level down, beside totalChats. When
 * $showArchived is omitted, GraphQL treats the argument as not given.
 */
export const CHATS = main.customQuery(`chats($page: Int!, $limit: Int!, $showArchived: Boolean) {
  chats {
    totalChats
    items(input: ${page}, showArchived: $showArchived) {
      paging { ...PagingData }
      nodes {
        chatId accepted archived ${status}
        lastMessage { ${messagePreview} deletedByIds }
        members { ...UserListFragment }
      }
    }
  }
}`);

/**
 * Reads the same chats field as CHATS under another operation name, with fuller member cards but
 * no last message or status.
 */
export const RECENT_CONTACTS = main.customQuery(`recentContacts($page: Int!, $limit: Int!) {
  chats {
    totalChats
    items(input: ${page}) {
      paging { ...PagingData }
      nodes { chatId members { ...UserCardFragment } }
    }
  }
}`);

export const CHAT = main.customQuery(`chat($chatId: String!, $page: Int!, $limit: Int!) {
  chat(chatId: $chatId) {
    _id deletedByIds acceptedByIds lastMessageId blocked allowNewFrom allowNew useTranslation
    usePushNotification isSnapFlirt unlocked ${status}
    messages(input: ${page}) { paging { ...PagingData } nodes { ${chatMessage} } }
    members { ${chatMember} }
  }
}`);

/**
 * Asks for the _id alone; messages and members take the CHAT query.
 */
export const CHAT_FOR_USER = main.query('chatForUser($userId: String!)', '_id');
export const USER_CAN_REPLY = main.query('userCanReply($chatId: String!, $userId: String!)');
export const MESSAGE_ATTACHMENTS = main.query('messageAttachments($messageId: String!)', attachment);

/**
 * Takes a date instead of a page. Its nodes use the same message selection as CHAT plus
 * videoCallId, so a field added to chatMessage reaches both.
 */
export const NEW_MESSAGES_FOR_CHAT = main.query(
  'newMessagesForChat($chatId: String!, $lastMessageDate: DateTime!)',
  `typingUserIds availableTranslationAmount
  lastViewed { userId messageId lastViewedDate }
  nodes { ${chatMessage} videoCallId }`,
);

/**
 * Shared by both send mutations, so a caller can treat their answers alike. Each attachment comes
 * back with the fields for posting its file.
 */
const sentMessage = `message { ${chatMessage} } newMessageId attachments { ${uploadPostInfo} }`;

// Both may be re-sent: the server knows a repeat by its clientId.
export const SEND_MESSAGE_TO_CHAT = main.mutation(
  'sendMessageToChat($args: SendMessageToChatArgs!)',
  sentMessage,
);
export const SEND_MESSAGE_TO_USER = main.mutation(
  'sendMessageToUser($args: SendMessageToUserArgs!)',
  sentMessage,
);

export const TYPING_IN_CHAT = main.mutation('typingInChat($chatId: String!, $status: Boolean!)');
export const VIEW_CHAT = main.mutation('viewChat($chatId: String!)');
export const ADD_VIEWING_CHAT = main.mutation('addViewingChat($chatId: String!)');
export const REMOVE_VIEWING_CHAT = main.mutation('removeViewingChat($chatId: String!)');

export const END_CHAT = once(main.mutation('endChat($chatId: String!, $message: String!)'));
export const OPEN_CHAT = main.mutation('openChat($chatId: String!)');
export const ARCHIVE_CHAT = main.mutation('archiveChat($chatId: String!)');
export const ARCHIVE_ALL_CHATS = main.mutation('archiveAllChats');
export const SET_TRANSLATION = inTurn(main.mutation('setTranslation($chatId: String!, $status: Boolean!)'));
export const SET_PUSH_NOTIFICATION = inTurn(
  main.mutation('setPushNotification($chatId: String!, $status: Boolean!)'),
);
export const REPORT_GHOSTING = once(main.mutation('reportGhosting($chatId: String!, $userId: String!)'));
