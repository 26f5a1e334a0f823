import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import type { Me } from '@/api/types';
import { judgeFailure, oneByOne } from '@/core/members/judgeFailure';
import { currentMe, useMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { audioSuccess } from '@/core/sounds';
import { showError, showToast } from '@/core/toasts';
import { useReview } from '@/core/useReview';
import type { EventProperties } from '@/device/telemetry/productAnalytics';
import type { Maybe } from '@/model/maybe';
import { alone, runOnBalance, useUnderWay } from './balanceChanges';

export type CreditSpend<Data, Variables> = {
  /** For the checks of the balance, before and after: the server charges its own. */
  price: number;
  document: TypedDocumentNode<Data, Variables>;
  variables: NoInfer<Variables>;
  /** What shows the purchase, besides `ME`. */
  refetch?: DocumentNode[];
  /** The text of the success toast. */
  success: string;
  sound?: boolean;
  /** Whether the store-review check follows. */
  review?: boolean;
  event?: string;
  eventProperties?: EventProperties;
  errorEvent?: string;
  /** What the log calls a failure. */
  logAs?: string;
  /**
   * A success closes the caller's `own` screen or dialog, or all `dialogs`; with `dialogsFirst` the feedback
   * waits until they are gone. With `dialogsAtOnce` they close at the press. Without it nothing closes.
   */
  closes?: 'own' | 'dialogs' | 'dialogsFirst' | 'dialogsAtOnce';
  /** Without `data` where the answer was lost, and only the balance tells of the success. */
  onSuccess?: (data?: NoInfer<Data>) => void;
};

const REVIEW_DELAY = 1000;

const balanceOf = (me: Maybe<Me>) => me?.account?.credits ?? 0;

/**
 * One purchase for credits. `spend()` sends nothing while the balance is short or the last one still runs,
 * which it does until the new balance has been read.
 */
export function useCreditSpend<Data, Variables extends OperationVariables>(
  settings: CreditSpend<Data, Variables>,
) {
  const { price, document, variables, refetch, closes, event, errorEvent, logAs } = settings;
  const client = useApolloClient();
  const me = useMe();
  const track = useTrack();
  const close = useClose();
  const { check } = useReview();
  const running = useUnderWay((documents) => documents.includes(document));

  function giveFeedback() {
    if (settings.sound) audioSuccess();
    showToast(settings.success, 'success');
    if (settings.review) setTimeout(check, REVIEW_DELAY);
  }

  function onSuccess(data?: Data) {
    if (event) track(event, settings.eventProperties);
    settings.onSuccess?.(data);
    // Once the member has left, whatever is open now is none of this spend's business.
    const wasOpen = closes && closes !== 'dialogsAtOnce' && close();
    if (wasOpen && closes === 'dialogsFirst') return closeAllModals(giveFeedback);
    if (wasOpen && closes === 'dialogs') closeAllModals();
    giveFeedback();
  }

  function tellFailure(error: unknown) {
    showError(error);
    if (errorEvent) track(errorEvent);
  }

  async function pay() {
    const before = balanceOf(currentMe(client));
    const wasDone = (now: Me) => balanceOf(now) < before;
    const onError = (error: unknown) =>
      judgeFailure(client, error, { wasDone, onSuccess, onFailure: tellFailure });
    await runOnBalance(client, document, variables, { refetch, logAs, onSuccess, onError });
  }

  async function spend() {
    if (balanceOf(currentMe(client)) < price) return;
    await alone(document, () => {
      if (closes === 'dialogsAtOnce') closeAllModals();
      return oneByOne(pay);
    });
  }

  return { balance: me?.account?.credits, enough: balanceOf(me) >= price, running, spend };
}
