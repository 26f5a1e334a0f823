import { appLogger } from '@/device/log';
import { storeReview } from '@/device/system/storeReview';
import { isOlderThan } from '@/model/dates';
import { useReviewStore } from './stores/useReviewStore';
import { track } from './telemetry/useAmplitude';
import { showToast } from './toasts';

const DAYS_BETWEEN_PROMPTS = 7;
const DAYS_BEFORE_REMINDER = 2;

function failed(error: unknown) {
  appLogger.error('Store review error: ', error);
  return false;
}

function mayAskAfter(days: number) {
  const { reviewsOn, lastCheckDate } = useReviewStore.getState();
  return reviewsOn && (!lastCheckDate || isOlderThan(lastCheckDate, Date.now(), days));
}

function recordRequest() {
  useReviewStore.getState().setLastCheckDate(new Date().toISOString());
  track('request_review_from_user');
}

/** For a moment after a success: asks for a review, at most once a week. */
async function check() {
  if (!mayAskAfter(DAYS_BETWEEN_PROMPTS)) return;
  storeReview.prompt().catch(failed);
  recordRequest();
}

const isEligibleForReview = () => storeReview.canPrompt().catch(failed);

/** Whether the rating reminder may be offered. */
export const isEligibleForReviewCheck = async () =>
  mayAskAfter(DAYS_BEFORE_REMINDER) && isEligibleForReview();

/** The member's own wish to rate, which neither the weekly rule nor the setting holds back. */
async function requestRating() {
  const prompted = (await isEligibleForReview()) && (await storeReview.prompt().then(() => true, failed));
  if (prompted) recordRequest();
  return prompted;
}

/** Opens the app's reviews in the store. */
const showReview = () => storeReview.openReviews().then(() => true, failed);

/** The press of a button that leads to the store. Another one does nothing until the store has answered. */
function storeButton(open: () => Promise<boolean>) {
  let asking = false;
  return async () => {
    if (asking) return;
    asking = true;
    const opened = await open();
    asking = false;
    if (!opened) showToast('Store review is not available at the moment.');
  };
}

// What the buttons "Give Rating" and "Write Review" do, wherever they stand.
export const giveRating = storeButton(requestRating);
export const writeReview = storeButton(showReview);

/** None of these ever fails: trouble is logged and answered with false. */
export const useReview = () => ({
  check,
  requestRating,
  showReview,
  isEligibleForReview,
  isEligibleForReviewCheck,
});
