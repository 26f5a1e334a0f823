import type { LiveComment } from '@/api/types';
import { HOUR } from '@/model/dates';
import { applyAnswer, type LiveScreenState, openedAt } from './screenState';

type Answer = Parameters<typeof applyAnswer>[1];

const NOW = Date.parse('2026-01-01T12:00:00Z');
const SERVER_TIME = '2026-01-01T11:00:00.000Z';
const LAST_VIDEO = '2026-01-01T10:59:00.000Z';

const entry = (_id: string, gift: LiveComment['gift'] = null): LiveComment => ({
  _id,
  gift,
  created: SERVER_TIME,
  comment: null,
  status: null,
  user: null,
});

const held: LiveScreenState = {
  ...openedAt(new Date(NOW)),
  currentViewers: 7,
  videoActive: true,
  lastActiveVideoDate: LAST_VIDEO,
  comments: [entry('old', 'Diamond')],
};

const after = (answer: Partial<Answer>, state = held) =>
  applyAnswer(state, { isSending: true, isBanned: false, lastPollDate: SERVER_TIME, ...answer }, NOW);

test.each<[string, Partial<Answer>, Partial<LiveScreenState>]>([
  ["goes on from the server's time", {}, { lastPollDate: SERVER_TIME, clockLead: HOUR }],
  [
    'keeps what is left out, but for the video',
    {},
    { currentViewers: 7, lastActiveVideoDate: LAST_VIDEO, videoActive: false },
  ],
  [
    'takes nulls',
    { currentViewers: null, lastActiveVideoDate: null },
    { currentViewers: 0, lastActiveVideoDate: null },
  ],
  ['ends before it bans', { isSending: false, isBanned: true }, { ending: 'ended' }],
  [
    'applies nothing beside a ban',
    { isBanned: true, currentViewers: 1 },
    { ending: 'banned', currentViewers: 7 },
  ],
])('an answer %s', (_, answer, expected) => {
  expect(after(answer)).toMatchObject(expected);
});

test.each<[string, LiveComment[], string[], string | undefined]>([
  [
    'its first gift pops up',
    [entry('a'), entry('b', 'Heart'), entry('c', 'Rose')],
    ['old', 'a', 'b', 'c'],
    'Heart',
  ],
  ['a held entry is dropped with its gift', [entry('old', 'Diamond'), entry('a')], ['old', 'a'], undefined],
  ['an entry that it holds twice comes once', [entry('a'), entry('a')], ['old', 'a'], undefined],
])('a batch: %s', (_, comments, ids, gift) => {
  const state = after({ comments });
  expect(state.comments.map(({ _id }) => _id)).toEqual(ids);
  expect(state.popup?.gift).toBe(gift);
});

test('nothing new leaves the band as it is, and nothing follows an ending', () => {
  expect(after({ comments: [entry('old')] }).comments).toBe(held.comments);
  expect(after({ isSending: false }, { ...held, ending: 'left' }).ending).toBe('left');
});
