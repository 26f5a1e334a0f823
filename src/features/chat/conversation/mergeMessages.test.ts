import { mergeMessages } from './mergeMessages';

/** "c3 a1": the message c, written in the third second, and a in the first. */
const messages = (list: string) =>
  (list.match(/\S+/g) ?? []).map((name) => ({
    _id: name.charAt(0),
    created: new Date(Number(name.slice(1)) * 1000).toISOString(),
  }));

test.each([
  ['a poll adds to what is held', 'b2 a1', 'poll', 'd4 c3', 'd4 c3 b2 a1'],
  ['a poll brings nothing twice', 'b2 a1', 'poll', 'c3 b2', 'c3 b2 a1'],
  ['a poll fills in below a send that was answered sooner', 'c3 a1', 'poll', 'c3 b2', 'c3 b2 a1'],
  ['the late answer to a send takes its place by date', 'c3 a1', 'send', 'b2', 'c3 b2 a1'],
  ['a load replaces what it covers and what is older', 'c3 b2 a1', 'load', 'd4 b2', 'd4 b2'],
  ['a load keeps what has overtaken it', 'd4 c3 a1', 'load', 'c3 b2', 'd4 c3 b2'],
  ['an empty load keeps a first message that has overtaken it', 'a1', 'load', '', 'a1'],
] as const)('%s', (_, held, source, incoming, merged) => {
  expect(mergeMessages(messages(held), messages(incoming), source)).toEqual(messages(merged));
});

test('a message that comes again is taken as it is now', () => {
  const held = messages('a1').map((message) => ({ ...message, complete: false }));
  const now = held.map((message) => ({ ...message, complete: true }));
  expect(mergeMessages(held, now, 'poll')).toEqual(now);
});
