/*
 * Writes the ordinary conversations of both leads and offers `converse` and `sampleAttachment` to
 * the other chat seeding. Each partner of a lead gets a chat from a short list of scripts, used in
 * rotation. Some of the first six are then given something extra: a reaction, media, a Snap Flirt,
 * an ending or a place in the archive. These changes build on the finished chats, because they
 * need their messages and last update.
 */
import { samplePicture, VOICE_SAMPLE_PATH } from '../../media/samples';
import { addMessage, type Attachment, chatBetween } from '../chats/chats';
import { DAY, HOUR, MINUTE } from '../clock';
import type { Member } from '../members';
import { notify } from '../notifications/notifications';
import type { World } from '../world';
import { approvedUpload, type Lead, type Seeding } from './seeding';

/** The partner opens, then the two take turns. */
const conversations = [
  [
    'Hi! Your second photo, where was that taken?',
    'On a trip last summer. I got up at five for it :sweat_smile:',
    'Worth it. I only get up at five for trains.',
    'Where did the last one take you?',
    'To the coast. Shall I tell you over a coffee? :coffee:',
  ],
  ['Important question: sweet or salty popcorn?', 'Mixed, obviously.', 'Correct answer :tada:'],
  [
    'Hey, how was your weekend?',
    'Flea market, rain, cake. Yours?',
    'I finally fixed my bike!',
    'Then we need a route.',
  ],
  ['We matched! I never know what to write first :blush:'],
  [
    'Do you know a good place for noodles?',
    'Three. How spicy can you go?',
    'Medium, on a brave day.',
    'Noted :fire:',
  ],
  ['Good morning :sunny:', 'Morning! You are up early.'],
];

const mayaAndJonas = [
  'Hi Maya! I see we both like long walks with a bakery at the end.',
  'The bakery is the whole point :blush:',
  'There is a new one by the canal. Cardamom buns.',
  'Say no more. Saturday?',
  'Saturday at eleven, by the bridge?',
];

/** Writes the lines some minutes apart. All are read, but for the last one when `unread`. */
export function converse(
  world: World,
  pair: [Member, Member],
  lines: string[],
  endedAgo: number,
  unread = false,
) {
  const chat = chatBetween(world, ...pair);
  const messages = lines.map((text, index) => {
    const [from, to] = index % 2 ? [pair[1], pair[0]] : pair;
    const linesLeft = lines.length - 1 - index;
    const created = world.clock.ago(endedAgo + linesLeft * 7 * MINUTE);
    const message = addMessage(world, chat, from, { text, created });
    if (linesLeft > 0 || !unread) message.views.push({ userId: to._id, date: created });
    return message;
  });
  return { chat, messages, partner: pair[0] };
}

/**
 * The defaults stand before the spread, so whatever `approvedUpload` returns under the same name
 * replaces them.
 */
export const sampleAttachment = (
  world: World,
  owner: Member,
  contentType: string,
  file: Partial<Attachment> & { path: string },
): Attachment => ({
  contentType,
  expires: world.clock.ahead(30 * DAY),
  deleted: false,
  ...approvedUpload(world, owner, file),
});

function seedChatsOf({ world }: Seeding, { member, partners }: Lead) {
  // Partner 0 ended 40 minutes ago and each further one four hours earlier; the first two are left
  // unread. The names pick partners 0, 2, 3, 4, 5 and so depend on the order of `conversations`:
  // script 0 needs a second line, which is the lead's own, for the partner to react to.
  const [reacted, , withMedia, snapFlirt, ended, archived] = partners.map((partner, index) => {
    const lines = conversations[index % conversations.length] ?? [];
    return converse(world, [partner, member], lines, 40 * MINUTE + index * 4 * HOUR, index < 2);
  });
  const liked = reacted?.messages[1];
  const flirt = snapFlirt?.messages[0];
  // With fewer than six partners the plain chats remain, but none of the extras below are added.
  if (!reacted || !liked || !withMedia || !snapFlirt || !flirt || !ended || !archived) return;

  const reaction = { userId: reacted.partner._id, reaction: ':heart:', created: liked.created };
  liked.reactions.push(reaction);
  notify(world, member, {
    type: 'MESSAGE_REACTION',
    userId: reaction.userId,
    message: 'Reacted to your message.',
    messageReaction: { messageId: liked._id, reaction: reaction.reaction },
    created: reaction.created,
  });

  const files = [
    { text: 'attachment', contentType: 'image/webp', file: samplePicture('forest') },
    { text: 'audio', contentType: 'audio/mp4', file: { path: VOICE_SAMPLE_PATH } },
  ];
  for (const { text, contentType, file } of files) {
    const { chat, partner } = withMedia;
    const attachment = sampleAttachment(world, partner, contentType, file);
    // Read anew for each file, so the voice message lands a minute after the picture, relying on
    // `addMessage` to move `updatedDate` forward.
    const created = new Date(chat.updatedDate.getTime() + MINUTE);
    const message = addMessage(world, chat, partner, { text, created, attachments: [attachment] });
    message.views.push({ userId: member._id, date: created });
  }

  // Both the chat and its opening message carry the mark.
  snapFlirt.chat.isSnapFlirt = flirt.snapFlirt = true;
  ended.chat.endedDate = ended.chat.updatedDate;
  ended.chat.endedByUserId = member._id;
  archived.chat.archivedByIds.push(member._id);
}

export function seedChats(seeding: Seeding) {
  const { world, maya, jonas } = seeding;
  // Five lines with Jonas opening make the last one his, so the unread message is Maya's to read.
  converse(world, [jonas.member, maya.member], mayaAndJonas, 12 * MINUTE, true);
  seedChatsOf(seeding, maya);
  seedChatsOf(seeding, jonas);
}
