/*
 * Sends chat messages with their attachments and ends chats. Both send mutations settle on a chat
 * and pass it to one shared function, which looks for an earlier copy of the message, checks that
 * the member may write, announces the attachments and then posts. Ending a chat goes through the
 * same checks and posts a closing message. Attachment files arrive separately: the answer carries
 * upload details, and a callback completes the attachment once its file is there.
 */
import type { MessageAttachmentInput, SendMessageToChatArgs } from '../../generated/schema';
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { PICTURE_TYPES, processPicture } from '../../storage/processPicture';
import { processVideo, VIDEO_TYPES } from '../../storage/processVideo';
import {
  type Attachment,
  canReply,
  type Chat,
  chatBetween,
  isWelcome,
  type Message,
  messagesOf,
  partnerOf,
} from '../../world/chats/chats';
import { postMessage } from '../../world/chats/posting';
import { DAY, HOUR } from '../../world/clock';
import { finishLater, issueTarget, keepFile, type StoredFile } from '../../world/media/storage';
import { blockStands } from '../../world/people/relations';
import { isPresent } from '../../world/people/visibility';
import type { World } from '../../world/world';
import { reachableMember } from '../people/members';
import { askedChat } from './chats';

const ATTACHMENT_TYPES = [...PICTURE_TYPES, ...VIDEO_TYPES, 'audio/mp4'];
/**
 * The keys are the values of expireType in the input. A month counts as a flat 30 days, whatever
 * the calendar says.
 */
const lifetimes = { OneHour: HOUR, OneDay: DAY, OneMonth: 30 * DAY };

/**
 * Throws on the first rule that fails, so the order decides which reason the member reads: a
 * blocked chat that has also ended is reported as blocked. The text is trimmed for the test, so a
 * message of spaces is refused, and so is one that has attachments but no text.
 */
export function checkMayWrite({ world, me }: Context, chat: Chat, text: string) {
  const partner = partnerOf(world, chat, me);
  if (blockStands(world, me, partner)) throw new Refusal('This chat is blocked.');
  if (!isPresent(partner)) throw new Refusal('This member does not exist.');
  if (chat.endedDate) throw new Refusal('This chat has ended.');
  if (!isWelcome(world, chat, me)) throw new Refusal('This member does not accept new messages from you.');
  if (!canReply(chat, me._id)) throw new Refusal('This chat is locked.');
  if (!text.trim()) throw new Refusal('A message cannot be empty.');
}

/**
 * Whatever is neither audio nor one of the video types is handled as a picture, so a new kind of
 * attachment needs its own branch here. Audio gets an empty preview, which adds nothing when it is
 * spread into the finished attachment.
 */
async function previewOf(world: World, file: StoredFile) {
  if (file.type === 'audio/mp4') return {};
  if (VIDEO_TYPES.includes(file.type)) return processVideo(file);
  const { thumbnail, blurhash } = await processPicture(file);
  return { thumbnailPath: keepFile(world, thumbnail), blurhash };
}

/** An attachment exists before its file does, and stays incomplete if that never comes. */
function announce(context: Context, input: MessageAttachmentInput) {
  const { world, me } = context;
  const attachment: Attachment = {
    _id: world.newId(),
    uploadId: world.newId(),
    ownerId: me._id,
    created: world.clock.now(),
    contentType: input.contentType,
    expires: world.clock.ahead(lifetimes[input.expireType]),
    path: '',
    uploadComplete: false,
    deleted: false,
  };
  const postInfo = issueTarget(context, input, ATTACHMENT_TYPES, async (file) => {
    // The preview comes first: if processing throws, the file is not kept and the attachment is
    // not finished.
    const preview = await previewOf(world, file);
    finishLater(world, attachment, { ...preview, path: keepFile(world, file) });
  });
  return { attachment, postInfo };
}

const answerWith = (message: Message) => ({
  message,
  newMessageId: message._id,
  attachments: message.postInfos ?? [],
});

function send(
  context: Context,
  chat: Chat,
  { text, clientId, attachments }: Omit<SendMessageToChatArgs, 'chatId'>,
) {
  const { world, me } = context;
  // A repeated send with the same clientId gets the first message back. This stands before the
  // checks, so a retry still succeeds if the chat has ended in the meantime, and it announces no
  // attachments a second time.
  const first = messagesOf(world, chat).find((sent) => sent.fromId === me._id && sent.clientId === clientId);
  if (first) return answerWith(first);

  // Has to run before announce, so that a refused message issues no upload targets.
  checkMayWrite(context, chat, text);
  const announced = (attachments ?? []).map((input) => announce(context, input));
  return answerWith(
    postMessage(world, chat, me, {
      text,
      clientId,
      attachments: announced.map(({ attachment }) => attachment),
      postInfos: announced.map(({ postInfo }) => postInfo),
    }),
  );
}

export const messages: Resolvers = {
  Mutation: {
    sendMessageToChat: ({ args }, context) => send(context, askedChat(context, args.chatId), args),

    sendMessageToUser: ({ args }, context) =>
      send(context, chatBetween(context.world, context.me, reachableMember(context, args.userId)), args),

    endChat({ chatId, message }, context) {
      const chat = askedChat(context, chatId);
      checkMayWrite(context, chat, message);
      // The end date is the creation time of the closing message. Once it is set, checkMayWrite
      // refuses further messages, and a second endChat as well.
      chat.endedDate = postMessage(context.world, chat, context.me, { text: message }).created;
      chat.endedByUserId = context.me._id;
      return true;
    },
  },
};
