import { HOUR, MINUTE } from '@/model/dates';
import { followUpOf, isBoostOfferDue } from './voteRules';

test.each([
  [30, false, true, 'interstitial'],
  [30, true, true, 'review'],
  [30, false, false, undefined],
  [49, false, true, undefined],
  [50, false, true, 'review'],
  [60, false, true, 'interstitial'],
  [60, false, false, 'review'],
])('vote %i (match: %s, adverts: %s) is followed by %s', (voteCount, isMatch, adsOn, followUp) => {
  expect(followUpOf(voteCount, { isMatch, adsOn })).toBe(followUp);
});

const hence = (time: number) => new Date(Date.now() + time).toISOString();
const offer = { boostOfferExpireDate: hence(HOUR) };

test.each([
  ['the 15th vote', 15, offer, Infinity, true],
  ['the 16th', 16, offer, Infinity, false],
  ['an offer that has ended', 15, { boostOfferExpireDate: hence(-1) }, Infinity, false],
  ['a running boost', 15, { ...offer, boosting: true, boostExpiresDate: hence(HOUR) }, Infinity, false],
  ['a boost that has ended', 15, { ...offer, boosting: true, boostExpiresDate: hence(-1) }, Infinity, true],
  ['an offer shown 59 minutes ago', 30, offer, 59 * MINUTE, false],
  ['an offer shown 61 minutes ago', 30, offer, 61 * MINUTE, true],
])('the boost offer and %s', (_, voteCount, me, shownAgo, due) => {
  expect(isBoostOfferDue(voteCount, me, Date.now() - shownAgo)).toBe(due);
});
