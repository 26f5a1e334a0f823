import { renderHook } from '@testing-library/react';
import { storeReview } from '@/device/system/storeReview';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { DAY } from '@/model/dates';
import { useReviewStore } from './stores/useReviewStore';
import { giveRating, useReview } from './useReview';

function setUp(daysAgo: number | null, reviewsOn = true) {
  const lastCheckDate = daysAgo === null ? null : new Date(Date.now() - daysAgo * DAY).toISOString();
  useReviewStore.setState({ lastCheckDate, reviewsOn });
  return {
    review: renderHook(useReview).result.current,
    canPrompt: jest.spyOn(storeReview, 'canPrompt').mockResolvedValue(true),
    prompt: jest.spyOn(storeReview, 'prompt'),
    track: jest.spyOn(productAnalytics, 'track'),
    stamped: () => useReviewStore.getState().lastCheckDate !== lastCheckDate,
  };
}

afterEach(() => jest.restoreAllMocks());

test.each([
  { daysAgo: null, reviewsOn: true, reminds: true, asks: true },
  { daysAgo: 1, reviewsOn: true, reminds: false, asks: false },
  { daysAgo: 6, reviewsOn: true, reminds: true, asks: false },
  { daysAgo: 8, reviewsOn: true, reminds: true, asks: true },
  { daysAgo: 8, reviewsOn: false, reminds: false, asks: false },
])('the app brings up reviews only when due: %j', async ({ daysAgo, reviewsOn, reminds, asks }) => {
  const { review, prompt, track, stamped } = setUp(daysAgo, reviewsOn);
  expect(await review.isEligibleForReviewCheck()).toBe(reminds);

  await review.check();
  await review.check();
  expect(prompt).toHaveBeenCalledTimes(asks ? 1 : 0);
  expect(track.mock.calls.map(([event]) => event)).toEqual(asks ? ['request_review_from_user'] : []);
  expect(stamped()).toBe(asks);
});

test('a member may rate at any time, where the platform has a prompt', async () => {
  const { review, canPrompt, stamped } = setUp(1, false);
  canPrompt.mockResolvedValueOnce(false);
  expect([await review.requestRating(), stamped()]).toEqual([false, false]);
  expect([await review.requestRating(), stamped()]).toEqual([true, true]);
});

test('a failing store gives false and does not move the clock', async () => {
  const { review, prompt, stamped } = setUp(8);
  jest.spyOn(storeReview, 'openReviews').mockRejectedValue(new Error('No store'));
  prompt.mockRejectedValue(new Error('No store'));
  expect([await review.requestRating(), await review.showReview(), stamped()]).toEqual([false, false, false]);
});

test('a button asks the store once, however often it is pressed meanwhile', async () => {
  const { prompt } = setUp(8);
  await Promise.all([giveRating(), giveRating()]);
  expect(prompt).toHaveBeenCalledTimes(1);
  await giveRating();
  expect(prompt).toHaveBeenCalledTimes(2);
});
