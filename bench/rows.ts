import { landmarks } from '../e2e/harness/walks';
import { accounts } from '../server/world/account/accounts';
import type { App, Bench, Platform } from './bench';
import { longestTaskOfCard } from './cardSteps';
import { timeOfChatScroll } from './chatSteps';
import { timeOfTicking } from './contactSteps';
import { heapAfterVotes, timeOfVotes } from './deckSteps';
import { longestTaskOfDialogs } from './dialogSteps';
import { timeOfScrolling, timeOfScrollingHome } from './gridSteps';
import { timeOfLiveAnswer } from './liveSteps';
import { codeSize, firstScreen } from './measures';
import { timeToNextReel } from './playerSteps';
import { timeOfOpening } from './screenSteps';

export type Row = {
  title: string;
  /** A time is the median of several runs; a size is taken once. */
  unit: 'ms' | 'KB';
  /** Ours, then the plainest thing that could do the same job. */
  apps: [App, App];
  /** Of the two builds, where they aren't for the web. */
  platform?: Platform;
  /** The ratio to stay under, where it is not the usual one. */
  aim?: number;
  measure(bench: Bench, app: App, side: 0 | 1): Promise<number>;
};

async function start(bench: Bench, app: App, state: 'signedOut' | 'home') {
  const page = await bench.phoneWith(app, { as: state === 'home' ? accounts.maya.username : undefined });
  return firstScreen(page, app === 'empty' ? 'Empty' : landmarks[state]);
}

const opening = (entry: string) => async (bench: Bench, app: App) =>
  timeOfOpening(await bench.phoneWith(app, { as: accounts.maya.username }), entry);

export const rows: Row[] = [
  {
    title: 'First screen, signed out',
    unit: 'ms',
    apps: ['ours', 'empty'],
    measure: async (bench, app) => (await start(bench, app, 'signedOut')).ms,
  },
  {
    title: 'First screen, signed in',
    unit: 'ms',
    apps: ['ours', 'empty'],
    measure: async (bench, app) => (await start(bench, app, 'home')).ms,
  },
  {
    title: 'First screen, signed in, beside bare reels',
    unit: 'ms',
    apps: ['ours', 'bareHome'],
    measure: async (bench, app) => (await start(bench, app, 'home')).ms,
  },
  {
    title: 'Opening a menu route, main thread',
    unit: 'ms',
    apps: ['ours', 'emptyScreens'],
    measure: opening('Settings'),
  },
  {
    title: 'Opening a menu route, beside bare entries, main thread',
    unit: 'ms',
    apps: ['ours', 'bareScreens'],
    measure: opening('Settings'),
  },
  {
    title: 'Opening a modal route, main thread',
    unit: 'ms',
    apps: ['ours', 'emptyScreens'],
    measure: opening('My Photos'),
  },
  {
    title: 'Opening a modal route, beside bare photos, main thread',
    unit: 'ms',
    apps: ['ours', 'bareScreens'],
    measure: opening('My Photos'),
  },
  {
    title: 'Two dialogs opened and closed, longest task',
    unit: 'ms',
    apps: ['kit', 'emptyDialogs'],
    measure: async (bench, app) => longestTaskOfDialogs(await bench.phoneWith(app)),
  },
  {
    title: "Opening a member's card, longest task",
    unit: 'ms',
    apps: ['ours', 'photoCard'],
    measure: longestTaskOfCard,
  },
  {
    title: 'Scrolling the home grid, main thread',
    unit: 'ms',
    apps: ['ours', 'bareGrid'],
    measure: timeOfScrollingHome,
  },
  {
    title: "From a swipe to the next reel's first frame",
    unit: 'ms',
    apps: ['ours', 'bareReels'],
    measure: timeToNextReel,
  },
  {
    title: '25 votes, main thread',
    unit: 'ms',
    apps: ['ours', 'barePager'],
    measure: (bench, app) => timeOfVotes(bench, app, 25),
  },
  {
    title: 'Heap after 200 votes, beside that after 50',
    unit: 'KB',
    apps: ['ours', 'ours'],
    aim: 1.2,
    measure: (bench, app, side) => heapAfterVotes(bench, app, side === 0 ? 200 : 50),
  },
  {
    title: 'Scrolling a grid of 1,500 members, main thread',
    unit: 'ms',
    apps: ['ours', 'bareGrid'],
    measure: timeOfScrolling,
  },
  {
    title: 'Scrolling a chat of 500 messages, main thread',
    unit: 'ms',
    apps: ['ours', 'bareChat'],
    measure: (bench, app) => timeOfChatScroll(bench, app, 500),
  },
  {
    title: 'Ten new live comments with 2,000 held, beside none held, main thread',
    unit: 'ms',
    apps: ['ours', 'ours'],
    aim: 1.5,
    measure: (bench, app, side) => timeOfLiveAnswer(bench, app, side === 0 ? 2000 : 0),
  },
  {
    title: 'Ticking one contact of 2,000, beside one of 20',
    unit: 'ms',
    apps: ['kit', 'kit'],
    aim: 1.5,
    measure: (bench, app, side) => timeOfTicking(bench, app, side === 0 ? 2000 : 20),
  },
  {
    title: 'Web code until the first screen, signed out',
    unit: 'KB',
    apps: ['ours', 'empty'],
    measure: async (bench, app) => (await start(bench, app, 'signedOut')).kilobytes,
  },
  {
    title: 'Web code until the first screen, signed in',
    unit: 'KB',
    apps: ['ours', 'empty'],
    measure: async (bench, app) => (await start(bench, app, 'home')).kilobytes,
  },
  {
    title: 'Web code, all of it',
    unit: 'KB',
    apps: ['ours', 'empty'],
    aim: Infinity,
    measure: async (bench, app) => codeSize(await bench.folderOf(app, 'web')),
  },
  {
    title: 'Android bytecode',
    unit: 'KB',
    apps: ['ours', 'empty'],
    platform: 'android',
    aim: Infinity,
    measure: async (bench, app) => codeSize(await bench.folderOf(app, 'android')),
  },
];
