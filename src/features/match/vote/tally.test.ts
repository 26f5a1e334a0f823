import { type Allowances, answered, AT_REST, ended, failed, sent, shownCounts } from './tally';

const yes = { value: true, hotLike: false };
const held = { yesVotesLeft: 7, hotLikesLeft: 2 };

const reply = (yesVotesLeft: number, likeStreakCount: number): Allowances => ({
  yesVotesLeft,
  hotLikes: 2,
  hotLikesDate: null,
  boostOfferExpireDate: null,
  streak: { likeStreakCount, likeStreakDays: 0, likeStreakDaysMax: 0 },
});

test.each([
  ['a no', { value: false, hotLike: false }, 7, 2],
  ['a yes', yes, 6, 2],
  ['a hot like', { value: true, hotLike: true }, 7, 1],
])(
  '%s costs what it should at once, and nothing once it has failed',
  (_, vote, yesVotesLeft, hotLikesLeft) => {
    const tally = sent(AT_REST, vote, held);
    expect(shownCounts(held, tally)).toEqual({ yesVotesLeft, hotLikesLeft });
    expect(shownCounts(held, failed(tally, vote))).toEqual(held);
  },
);

test('a vote that the server has counted already is not taken off twice', () => {
  const two = sent(sent(AT_REST, yes, held), yes, held);
  const shown = [7, 6, 5].map((yesVotesLeft) => shownCounts({ ...held, yesVotesLeft }, two).yesVotesLeft);
  expect(shown).toEqual([5, 5, 5]);
  expect(shownCounts(held, failed(two, yes)).yesVotesLeft).toBe(6);
});

test('a reply that was overtaken takes nothing back, but a later one may raise the counts', () => {
  const two = sent(sent(AT_REST, yes, held), yes, held);
  const overtaken = answered(ended(answered(two, reply(5, 2))), reply(6, 1));
  expect(overtaken.furthest).toEqual(reply(5, 2));

  const nextDay = answered(sent(ended(overtaken), yes, held), reply(49, 1));
  expect(nextDay.furthest).toEqual(reply(49, 1));
});
