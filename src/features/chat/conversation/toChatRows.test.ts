import type { ChatMessage } from '@/api/types';
import { type UnsentMessage, withoutDelivered } from '@/features/chat/outbox/unsent';
import { MINUTE } from '@/model/dates';
import { toChatRows } from './toChatRows';

const at = (minute: number) => new Date(minute * MINUTE).toISOString();

const message = (fromId: string, minute: number, clientId: string | null = null): ChatMessage => ({
  _id: `${fromId}${minute}`,
  clientId,
  chatId: 'chat',
  fromId,
  created: at(minute),
  text: 'Hello',
  translated: null,
  viewedByIds: [],
  reactions: [],
  attachments: [],
  videoCallRequest: false,
  snapFlirt: false,
});

/** Written on a device whose clock is far behind. */
const unsentText = (id: string, afterMinute: number): UnsentMessage => ({
  id,
  chatId: 'chat',
  text: 'Hello',
  created: at(0),
  after: at(afterMinute),
});

const rowsOf = (oldestFirst: ChatMessage[], more?: Partial<Parameters<typeof toChatRows>[0]>) =>
  toChatRows({ messages: oldestFirst.toReversed(), unsent: [], meId: 'me', ...more });

test('runs are counted by side, and an unsent text is on the own one', () => {
  const messages = [
    message('me', 1),
    message('me', 2),
    message('you', 3),
    message('me', 4),
    message('me', 5),
  ];
  const rows = rowsOf(messages, { unsent: [unsentText('x', 5)] });
  expect(rows.map((row) => row.messageOrderType).join(' ')).toBe(
    'lastOfMany firstOfMany alone lastOfMany middleMessage firstOfMany',
  );
});

test.each([
  ['after a pause of more than an hour', [0, 60, 121], [false, false, true]],
  ['above the oldest of four', [0, 1, 2, 3], [true, false, false, false]],
])('a date stands %s', (_, minutes, dated) => {
  expect(rowsOf(minutes.map((minute) => message('you', minute))).map((row) => row.dated)).toEqual(dated);
});

test('own messages show how far the other member has read', () => {
  const viewed = { userId: 'you', messageId: 'me2', lastViewedDate: at(3) };
  const rows = rowsOf([message('me', 1), message('me', 2), message('me', 3)], { viewed });
  expect(rows.map((row) => row.kind === 'sent' && row.marker)).toEqual(['seen', 'seenUpToHere', 'sent']);
});

test('unsent texts stand after what was newest when they were written', () => {
  const unsent = [unsentText('first', 0), unsentText('x', 1), unsentText('y', 1), unsentText('z', 2)];
  const rows = rowsOf([message('you', 1), message('you', 2), message('you', 3)], { unsent });
  expect(rows.map(({ key }) => key)).toEqual(['first', 'you1', 'x', 'y', 'you2', 'z', 'you3']);
});

test('a delivered text keeps its place between the one that failed before it and the one that waits', () => {
  const copy = message('me', 2, 'y');
  const unsent = withoutDelivered([unsentText('x', 1), unsentText('y', 1), unsentText('z', 1)], [copy]);
  expect(rowsOf([message('you', 1), copy], { unsent }).map(({ key }) => key)).toEqual([
    'you1',
    'x',
    'me2',
    'z',
  ]);
});
