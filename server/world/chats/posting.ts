/*
 * Carries a message into a chat with all that follows from it. `postMessage` stores it, takes the
 * chat out of both archives, forgives the sender's ghosting, translates and pushes, then has
 * `answerLater` plan the partner's reaction. That reaction ends in `postMessage` again, so an
 * answer goes through the same steps.
 */
import type { Member } from '../members';
import { push } from '../notifications/push';
import { reactLater } from '../reactions';
import type { World } from '../world';
import { isDoing, notePresence } from './chatPresence';
import {
  addMessage,
  canReply,
  type Chat,
  lastMessageOf,
  markSeen,
  type Message,
  messagesOf,
  type NewMessage,
  partnerOf,
} from './chats';
import { translationOf } from './foreignTexts';
import { forgiveGhosting } from './ghosting';
import { sampleAnswer } from './sampleAnswers';

const SHARE_CODE = /^@[a-z_]+:/;

const isText = ({ text, attachments, videoCallRequest }: Message) =>
  attachments.length === 0 && !videoCallRequest && !SHARE_CODE.test(text);

function translateFor(receiver: Member, chat: Chat, message: Message) {
  const isWanted = chat.translatedForIds.includes(receiver._id) && isText(message);
  // Each translated message costs one unit. With none left it stays untranslated and nothing is
  // charged.
  if (!isWanted || receiver.account.availableTranslationAmount < 1) return;
  receiver.account.availableTranslationAmount--;
  message.translated = { toLang: 'en', translated: translationOf(message.text) };
}

/** The one way of a message into a chat. Whether its sender may write there is for the caller to check. */
export function postMessage(world: World, chat: Chat, from: Member, details: NewMessage) {
  const receiver = partnerOf(world, chat, from);
  const message = addMessage(world, chat, from, details);
  chat.archivedByIds = [];
  forgiveGhosting(chat, from);
  translateFor(receiver, chat, message);

  // A receiver who has muted the chat or is looking at it gets no push; the message is stored
  // either way.
  if (!chat.mutedByIds.includes(receiver._id) && !isDoing(world, chat, receiver._id, 'viewing')) {
    const title = from.profile.firstName ?? from.username;
    push(world, receiver, {
      type: 'MESSAGE',
      title,
      body: 'Sent you a message.',
      path: `chat/${from._id}`,
      pushSwitch: 'newMessages',
    });
  }
  answerLater(world, chat, from);
  return message;
}

/** A sample partner views, types for longer than a poll takes, and answers: once for several quick messages. */
export function answerLater(world: World, chat: Chat, to: Member) {
  const by = partnerOf(world, chat, to);
  const asked = lastMessageOf(world, chat);
  // An empty chat stops here too, since `undefined` is not the member's id.
  if (asked?.fromId !== to._id) return;

  // Evaluated anew at each step, because a newer message may have come in. After messages at 0 and
  // 4 seconds, the step at 9 finds another last message and does nothing; the one at 13 answers.
  const owesAnswer = () => lastMessageOf(world, chat) === asked && !chat.endedDate && canReply(chat, by._id);
  reactLater(world, { by, to, seconds: 2 }, () => markSeen(world, chat, by));
  reactLater(world, { by, to, seconds: 3 }, () => {
    if (owesAnswer()) notePresence(world, chat, by, { typing: true });
  });
  reactLater(world, { by, to, seconds: 9 }, () => {
    if (!owesAnswer()) return;
    // Counted before posting, so a first answer gets index 0.
    const written = messagesOf(world, chat).filter(({ fromId }) => fromId === by._id).length;
    notePresence(world, chat, by, { typing: false });
    postMessage(world, chat, by, { text: sampleAnswer(by, written) });
  });
}
