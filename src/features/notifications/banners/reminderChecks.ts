import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { GIFTS_BADGE } from '@/api/main/credits';
import { LIKES_YOU_COUNT, UNHANDLED_MATCHES_COUNT } from '@/api/main/matching';
import { ME } from '@/api/main/me';
import { watchSession } from '@/core/client/sessionLink';
import { translate } from '@/core/language/translations';
import { meVariables } from '@/core/members/useMe';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useReviewStore } from '@/core/stores/useReviewStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { isEligibleForReviewCheck } from '@/core/useReview';
import { appLogger } from '@/device/log';
import { fill } from '@/model/translate';
import { type AppNotif, AppNotifType } from './appNotif';
import { addNotification, addNotifications, takesNotifications } from './queue';
import { dueReminders } from './reminderRules';
import { useAppNotifStore } from './useAppNotifStore';

/** One run of a check. It belongs to the sign-in in which it began, and asks nothing after that. */
function beginRun(client: ApolloClient) {
  const sessionLasts = watchSession();
  const goesOn = () => sessionLasts() && takesNotifications();

  /** The server's fresh answer, or nothing: a reminder that fails is no trouble of the member's. */
  async function ask<Data, Variables extends OperationVariables>(
    query: TypedDocumentNode<Data, Variables>,
    variables?: NoInfer<Variables>,
  ) {
    if (!goesOn()) return undefined;
    try {
      return (await client.query<Data, OperationVariables>({ query, variables, fetchPolicy: 'network-only' }))
        .data;
    } catch (error) {
      appLogger.debug('A reminder check got no answer', error);
      return undefined;
    }
  }

  return { ask, goesOn };
}

/** These two reminders rest for a while once they have been queued. */
function stamp(batch: AppNotif[]) {
  const now = new Date().toISOString();
  const holds = (kind: AppNotifType) => batch.some(({ type }) => type === kind);
  if (holds(AppNotifType.FirstReelBoost)) useAppNotifStore.getState().setLastUploadReelNotification(now);
  if (holds(AppNotifType.GiveRating)) useReviewStore.getState().setLastCheckDate(now);
}

/** Reads the member afresh and queues the reminders that are due. It never fails. */
export async function appStateForegroundNotifCheck(client: ApolloClient) {
  const { ask, goesOn } = beginRun(client);
  const me = (await ask(ME, meVariables))?.me;
  if (!me) return;

  const mayAskForRating = await isEligibleForReviewCheck();
  const gifts = await ask(GIFTS_BADGE);
  const likes = useAppNotifStore.getState().showLikesYouNotif ? await ask(LIKES_YOU_COUNT) : undefined;
  if (!goesOn()) return;

  const batch = dueReminders(
    {
      me,
      device: useAppNotifStore.getState(),
      guide: useOnboardingStore.getState(),
      route: useUiStore.getState().currentRouteName,
      mayAskForRating,
      unopenedGifts: gifts?.giftsBadge ?? 0,
      likesYou: likes?.likesYouCount ?? 0,
      now: Date.now(),
    },
    translate,
  );
  stamp(batch);
  addNotifications(me._id, batch);
}

/** Queues the notice of matches in which nobody has written yet, if there are any. */
export async function checkUnhandledMatches(client: ApolloClient) {
  const count = (await beginRun(client).ask(UNHANDLED_MATCHES_COUNT))?.unhandledMatchesCount;
  if (!count) return;
  const message = translate(
    'You have {{1}} matches about to expire. Start a conversation to keep them active.',
  );
  await addNotification(client, {
    id: 'unhandled-matches',
    type: AppNotifType.UnhandledMatches,
    title: `🤷 ${translate('Awaiting response!')} 💘`,
    message: `${fill(message, count)} 💞`,
    payload: '',
    timer: 8000,
  });
}
