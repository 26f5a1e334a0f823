import type { MatchingMember } from '@/api/types';
import * as deck from './queue';

const card = (_id: string) => ({ _id }) as MatchingMember;
const cards = (ids: string) => [...ids].map(card);
const held = (queue: deck.Queue) => deck.idsOf(queue.cards).join('');

type Step = (queue: deck.Queue) => deck.Queue;
const start =
  (ids: string): Step =>
  (queue) =>
    deck.started(queue, cards(ids));
const more =
  (ids: string, id?: number): Step =>
  (queue) =>
    deck.gotMore(queue, id ?? queue.asked, cards(ids));
const vote =
  (id: string): Step =>
  (queue) =>
    deck.voted(queue, card(id));
const reply =
  (id: string): Step =>
  (queue) =>
    deck.voteEnded(queue, id);
const block =
  (id: string): Step =>
  (queue) =>
    deck.dropped(queue, id);
const refuseMore: Step = (queue) => deck.moreFailed(queue, queue.asked, new Error());
const { askedFirst, askedMore } = deck;

const after = (...steps: Step[]) => steps.reduce((queue, step) => step(queue), deck.UNLOADED);

test.each<[string, Step[], string, deck.DeckView]>([
  ['before the first answer', [askedFirst], '', 'searching'],
  ['a first answer without members', [start('')], '', 'empty'],
  ['a failed first load', [askedFirst, (queue) => deck.firstFailed(queue, new Error())], '', 'failed'],
  ['more cards add nobody twice', [start('ab'), askedMore, more('bcc')], 'abc', 'cards'],
  ['the last vote', [start('a'), askedMore, more(''), vote('a')], '', 'searching'],
  ['cards around the last vote', [start('a'), askedMore, vote('a'), more('b'), reply('a')], 'b', 'cards'],
  ['nobody new after it', [start('a'), vote('a'), askedMore, more('a')], '', 'empty'],
  ['a failure after it', [start('a'), vote('a'), askedMore, refuseMore], '', 'failed'],
  ['a failure while cards wait', [start('a'), askedMore, refuseMore], 'a', 'cards'],
  [
    'more cards of an earlier start',
    [start('a'), askedMore, start('x'), askedMore, more('b', 1)],
    'x',
    'cards',
  ],
  [
    'a vote that an answer has crossed',
    [start('ab'), vote('a'), askedFirst, reply('a'), start('ab')],
    'b',
    'cards',
  ],
  [
    'a vote cast while it travelled',
    [start('ab'), askedFirst, vote('a'), reply('a'), start('ab')],
    'b',
    'cards',
  ],
  ['a no that was cleared', [start('ab'), vote('a'), reply('a'), askedFirst, start('ab')], 'ab', 'cards'],
  ['a blocked member', [start('ab'), askedMore, block('a'), more('ac')], 'bc', 'cards'],
])('%s', (_, steps, ids, view) => {
  const queue = after(...steps);
  expect([held(queue), deck.viewOf(queue)]).toEqual([ids, view]);
});

test.each<[string, Step[], boolean]>([
  ['ten wait', [start('abcdefghijk')], false],
  ['nine wait', [start('abcdefghijk'), vote('a')], true],
  ['a request is under way', [start('ab'), askedMore, vote('a')], false],
  ['it has ended after a vote', [start('ab'), askedMore, vote('a'), more('')], true],
  ['nobody new has come', [start('ab'), askedMore, more('')], false],
  ['it has failed', [start('ab'), askedMore, refuseMore], false],
])('whether it asks for more when %s', (_, steps, wanted) => {
  expect(deck.wantsMore(after(...steps))).toBe(wanted);
});

test('three cards are drawn, and a member who is dealt again only once', () => {
  const drawn = (queue: deck.Queue) => deck.drawnCards(queue).map(({ member, place }) => member._id + place);
  expect(drawn(after(start('abcd'), vote('a')))).toEqual(['a-1', 'b0', 'c1']);
  expect(drawn(after(start('a'), vote('a'), reply('a'), askedMore, more('a')))).toEqual(['a0']);
});
