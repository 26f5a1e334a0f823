/*
 * Defines the state that the server code works on and creates an empty one. Everything lives in
 * memory as lists of records, next to a clock, an id counter and a few switches. Functions
 * elsewhere take the world as an argument and change it in place, so whoever holds the same object
 * sees the same state.
 */
import type { AdSwitch } from '../generated/schema';
import type { Feedback } from './account/feedback';
import type { Session } from './account/sessions';
import type { Ticket } from './account/tickets';
import type { Chat, Message } from './chats/chats';
import type { Group } from './chats/groups';
import { type Clock, createClock } from './clock';
import { soundTestAds, type TestAds } from './credits/ads';
import type { Gift, Spotlight } from './credits/credits';
import type { PromoCode } from './credits/promoCodes';
import type { Survey } from './engagement/surveys';
import type { LiveBan, LiveEntry, LiveStream } from './live/liveStreams';
import type { Seat, VideoPass } from './live/videoPasses';
import type { Photo, Video, VoicePrompt } from './media/media';
import type { Comment, Reel } from './media/reels';
import { emptyStorage, type Storage } from './media/storage';
import type { Member } from './members';
import type { Notification } from './notifications/notifications';
import type { SentMessage } from './notifications/outbox';
import type { Relation, Vote } from './people/relations';
import type { Report } from './people/reports';
import type { Destination, Meet } from './places/travel';

/**
 * `as const` keeps the exact words, so the type of `captcha` below is derived from this list and a
 * new state has to be added only here.
 */
export const captchaStates = ['passes', 'invisible fails', 'both fail', 'unreachable'] as const;

/** Everything the six services know, as plain records that name each other by id. */
export type World = {
  clock: Clock;
  /** Ids are counted, so a seeded record has the same one every time. */
  newId(): string;
  appVersion: string;
  captcha: (typeof captchaStates)[number];
  /** Whether `reactLater` does anything. */
  samplesReact: boolean;
  ads: AdSwitch;
  testAds: TestAds;
  /** The credits that the daily wheel holds. */
  jackpot: number;
  members: Member[];
  /**
   * Signing out a device puts a filtered copy in place of this list, so read it from the world
   * each time and don't hold on to the array.
   */
  sessions: Session[];
  tickets: Ticket[];
  videoPasses: VideoPass[];
  videoSeats: Seat[];
  outbox: SentMessage[];
  storage: Storage;
  photos: Photo[];
  videos: Video[];
  voicePrompts: VoicePrompt[];
  relations: Relation[];
  votes: Vote[];
  chats: Chat[];
  messages: Message[];
  groups: Group[];
  reels: Reel[];
  comments: Comment[];
  liveStreams: LiveStream[];
  liveEntries: LiveEntry[];
  liveBans: LiveBan[];
  notifications: Notification[];
  gifts: Gift[];
  spotlights: Spotlight[];
  promoCodes: PromoCode[];
  /**
   * New plans are appended. `plansOf` sorts a filtered copy, so this list itself stays in the
   * order of insertion.
   */
  destinations: Destination[];
  meets: Meet[];
  surveys: Survey[];
  reports: Report[];
  feedback: Feedback[];
};

export function emptyWorld(): World {
  // The counter belongs to this one world: a second call starts again at zero, and two worlds give
  // out the same ids.
  let lastId = 0;
  return {
    clock: createClock(),
    // Ids are hexadecimal and padded to 24 digits: the first ends in `1`, the tenth in `a` and the
    // sixteenth in `10`. The function uses no `this`, so `world.newId` can be passed on by itself,
    // as the travel seed does.
    newId: () => (++lastId).toString(16).padStart(24, '0'),
    appVersion: '1.0.0',
    captcha: 'passes',
    samplesReact: false,
    ads: { adNetwork: 'Applovin', useAds: false },
    testAds: soundTestAds(),
    jackpot: 2500,
    members: [],
    sessions: [],
    tickets: [],
    videoPasses: [],
    videoSeats: [],
    outbox: [],
    storage: emptyStorage(),
    photos: [],
    videos: [],
    voicePrompts: [],
    relations: [],
    votes: [],
    chats: [],
    messages: [],
    groups: [],
    reels: [],
    comments: [],
    liveStreams: [],
    liveEntries: [],
    liveBans: [],
    notifications: [],
    gifts: [],
    spotlights: [],
    promoCodes: [],
    destinations: [],
    meets: [],
    surveys: [],
    reports: [],
    feedback: [],
  };
}
