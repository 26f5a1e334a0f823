/*
 * Gives Maya one chat per situation that a conversation can be in. One long chat holds the
 * different kinds of message, two short ones come from a foreign-language member and a coach, and
 * a table of states yields the rest. For each state the lines are written first and `arrange` then
 * changes the finished chat or the partner's settings. The named members, the leads' groups and at
 * least one group must already be in the world.
 */
import { sampleClip, samplePicture, VOICE_SAMPLE_PATH } from '../../media/samples';
import { addMessage, type Chat, chatBetween, markSeen, type NewMessage } from '../chats/chats';
import { germanAnswers } from '../chats/foreignTexts';
import { reportGhosting } from '../chats/ghosting';
import { DAY, HOUR, MINUTE } from '../clock';
import { type Member, memberNamed } from '../members';
import { relate } from '../people/relations';
import type { World } from '../world';
import { converse, sampleAttachment } from './seedChats';
import { approvedUpload, type Seeding } from './seeding';

type State = {
  /** Maya's and her partner's, in turn. */
  lines: string[];
  /**
   * Age of the last line; `converse` places the earlier ones further back.
   */
  ago: number;
  arrange?: (chat: Chat, partner: Member, maya: Member) => void;
};

/**
 * Maya writes the even lines, so the number of lines decides who is left waiting: two lines end
 * with the partner, three with Maya. The last line also identifies the chat for `chatIn`, so its
 * text must not occur in any earlier message. `satisfies` checks the entries yet keeps their keys,
 * from which `chatIn` takes its allowed names.
 */
const states = {
  blocked: { lines: ['Hello!', 'You will not block me, will you?'], ago: 9 * HOUR },
  closed: {
    lines: ['Hi! Is your inbox closed to strangers?'],
    ago: 7 * HOUR,
    // The partner is a decliner, who voted no on Maya, so a limit to matches shuts her out.
    arrange: (_, partner) => (partner.settings.messages.allowNewFrom = ['MATCHES']),
  },
  locked: {
    lines: ['Hi! Can you reply, or shall I unlock this chat?'],
    ago: 6 * HOUR,
    arrange: (chat, partner) => chat.lockedForIds.push(partner._id),
  },
  endedByPartner: {
    lines: ['Coffee this week?', 'I will end this chat now. Best of luck to you!'],
    ago: 11 * HOUR,
    arrange(chat, partner) {
      chat.endedDate = chat.updatedDate;
      chat.endedByUserId = partner._id;
    },
  },
  ghosting: { lines: ['Hello!', 'Hi! Are you still there?'], ago: 5 * DAY },
  ghosted: { lines: ['Hello!', 'Hi!', 'I am waiting for your answer.'], ago: 6 * DAY },
  reported: {
    lines: ['Hello!', 'No answer? Then I will report it.'],
    ago: 7 * DAY,
    // The member passed is the one who left the last line unanswered: Maya here, since the partner
    // wrote line two, and the partner in `reporter`, where Maya wrote line three.
    arrange: (chat, _, maya) => reportGhosting(chat, maya),
  },
  reporter: {
    lines: ['Hello!', 'Hi!', 'Answer me, or I will report you.'],
    ago: 8 * DAY,
    arrange: (chat, partner) => reportGhosting(chat, partner),
  },
  bothGhosting: { lines: ['Hello!', 'Hi!', 'We have both gone quiet.'], ago: 20 * DAY },
} satisfies Record<string, State>;

/** Maya's chat that was seeded in this state. */
export function chatIn(world: World, state: keyof typeof states) {
  const message = world.messages.find(({ text }) => text === states[state].lines.at(-1));
  const chat = world.chats.find(({ _id }) => _id === message?.chatId);
  if (!chat) throw new Error(`No chat was seeded as "${state}".`);
  return chat;
}

function seedStates({ world, maya }: Seeding) {
  Object.values<State>(states).forEach((state, index) => {
    // The position in `states` picks the decliner: `closed` is second and takes decliner 1,
    // `bothGhosting` is ninth and takes decliner 8. `blocked` takes a member Maya has blocked
    // instead, so decliner 0 stays free. A new state put in the middle shifts the partners of
    // those after it.
    const partner = state === states.blocked ? maya.blocked[0] : maya.decliners[index];
    if (!partner) return;
    const { chat } = converse(world, [maya.member, partner], state.lines, state.ago);
    state.arrange?.(chat, partner, maya.member);
  });
}

type Line = [from: Member, message: NewMessage];

function attachmentLines({ world }: Seeding, maya: Member, partner: Member): Line[] {
  const line = (from: Member, type: string, file: Parameters<typeof sampleAttachment>[3]): Line => [
    from,
    {
      text: type === 'audio/mp4' ? 'audio' : 'attachment',
      attachments: [sampleAttachment(world, from, type, file)],
    },
  ];
  // The first picture is given an expiry one hour in the past and the first video is marked as not
  // fully uploaded; the others are ordinary files, in both directions and of each media type.
  return [
    line(partner, 'image/webp', { ...samplePicture('city'), expires: world.clock.ago(HOUR) }),
    line(partner, 'video/mp4', { path: '', uploadComplete: false }),
    line(partner, 'image/webp', samplePicture('beach')),
    line(partner, 'video/mp4', sampleClip('balloons')),
    line(maya, 'image/webp', samplePicture('mountains')),
    line(maya, 'video/mp4', sampleClip('forest')),
    line(partner, 'audio/mp4', { path: VOICE_SAMPLE_PATH }),
    line(maya, 'audio/mp4', { path: VOICE_SAMPLE_PATH }),
  ];
}

function shareLines({ world }: Seeding, maya: Member, partner: Member): Line[] {
  const photo = { ...approvedUpload(world, partner, samplePicture('sunset')), album: 'private' as const };
  const video = { ...approvedUpload(world, partner, sampleClip('city')), album: 'private' as const };
  world.photos.push(photo);
  world.videos.push(video);
  relate(world, partner, 'privateAccess', maya);
  return [
    [maya, { text: `@request_private_media:${maya.username}` }],
    [partner, { text: `@private_media:${partner.username}` }],
    [partner, { text: `@photo:${photo.uploadId}` }],
    [partner, { text: `@video:${video.uploadId}` }],
    [partner, { text: `@request_private_media:${partner.username}` }],
    [maya, { text: '@user:jonas' }],
    [partner, { text: '@user:valentin' }],
    [partner, { text: `@group:${world.groups[0]?._id}` }],
    [partner, { text: `@post:${world.newId()}` }],
  ];
}

function seedEveryBubble(seeding: Seeding, maya: Member, partner: Member) {
  const { world } = seeding;
  const reactions = [':heart:', ':joy:', ':fire:', ':tada:'].map((reaction) => ({
    userId: partner._id,
    reaction,
    created: world.clock.ago(HOUR),
  }));
  const translated = { toLang: 'en', translated: 'With that smile, any time.' };
  const lines: Line[] = [
    [maya, { text: 'A cook with a guitar? I have questions :wink:', snapFlirt: true }],
    [partner, { text: 'Con esa sonrisa, cuando quieras.', translated }],
    ...attachmentLines(seeding, maya, partner),
    ...shareLines(seeding, maya, partner),
    [maya, { text: 'Video call', videoCallRequest: true }],
    [partner, { text: 'Video call', videoCallRequest: true }],
    [maya, { text: 'Dessert first, then dinner.', reactions }],
    [partner, { text: ':+1:' }],
  ];
  const chat = chatBetween(world, maya, partner);
  lines.forEach(([from, message], index) => {
    // Lines are five minutes apart and the first two lie a further day back. With 23 lines, the
    // first is 1 day, 2 hours and 55 minutes old and the last 65 minutes. That keeps the
    // reactions, one hour old, later than the message they belong to.
    const created = world.clock.ago(HOUR + (lines.length - index) * 5 * MINUTE + (index < 2 ? DAY : 0));
    addMessage(world, chat, from, { ...message, created });
  });
  // Runs after the last message has been added, so that the whole chat counts as seen by both.
  for (const member of [maya, partner]) markSeen(world, chat, member);
}

/** Gives Maya a chat for every kind of bubble, banner and partner. */
export function seedChatKinds(seeding: Seeding) {
  const { world } = seeding;
  const maya = seeding.maya.member;
  const greeting = germanAnswers.slice(0, 1).map(({ text }) => text);
  seedEveryBubble(seeding, maya, memberNamed(world, 'mateo'));
  converse(world, [memberNamed(world, 'anton'), maya], greeting, 2 * HOUR);
  converse(world, [memberNamed(world, 'coachada'), maya], ['Hi Maya! What shall we work on?'], 3 * HOUR);
  seedStates(seeding);
}
