import { angleOf, winTextOf } from './prizes';

test.each([
  ['Boost2', 0, 35, 'a Boost'],
  ['Credits5', 36, 71, ' 5 credits'],
  ['HotLike', 72, 107, '1 Hot Like'],
  ['YesVotes10', 108, 143, '10 yes votes'],
  ['Credits15', 144, 179, '15 credits'],
  ['Boost1', 180, 215, 'a Boost'],
  ['Credits10', 216, 251, '10 credits'],
  ['TranslationTokens100', 288, 323, '100 translation tokens'],
  ['YesVotes5', 324, 359, '5 yes votes'],
  ['Pony', 0, 0, 'something...'],
])('%s stops from %i to %i degrees', (reward, first, last, text) => {
  expect([angleOf(reward, 0), angleOf(reward, 0.9999)]).toEqual([first, last]);
  expect(winTextOf(reward)).toContain(text);
});
