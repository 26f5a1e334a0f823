import type { ApolloClient, DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { create } from 'zustand';
import { ME } from '@/api/main/me';
import type { Me } from '@/api/types';
import { isRefusal } from '@/core/client/failures';
import { refetchLive } from '@/core/client/refetch';
import { runAction } from '@/core/client/useAction';
import { meVariables, useMe } from '@/core/members/useMe';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { audioSuccess } from '@/core/sounds';
import { onReset } from '@/core/stores/reset';
import { track } from '@/core/telemetry/useAmplitude';
import { showError, showToast } from '@/core/toasts';
import { useReview } from '@/core/useReview';
import type { EventProperties } from '@/device/telemetry/productAnalytics';
import type { Maybe } from '@/model/maybe';

export type CreditSpend<Data, Variables> = {
  /** For the check of the balance only: the server charges its own. */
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
  onSuccess?: (data: NoInfer<Data>) => void;
};

const REVIEW_DELAY = 1000;

// Kept outside the views: a dialog that is closed and opened again must not offer what is being paid for.
const useUnderWay = create<DocumentNode[]>(() => []);
onReset(() => useUnderWay.setState([], true));

const covers = (me: Maybe<Me>, price: number) => (me?.account?.credits ?? 0) >= price;

/** Runs `work` unless a spend of that document is under way. */
async function alone(client: ApolloClient, document: DocumentNode, work: () => Promise<void>) {
  if (useUnderWay.getState().includes(document)) return;
  useUnderWay.setState((others) => [...others, document], true);
  // Only live queries are refetched, and the view that reads the balance may close before the answer.
  const balance = client.watchQuery({ query: ME, variables: meVariables }).subscribe({});
  await work().finally(() => {
    balance.unsubscribe();
    useUnderWay.setState((all) => all.filter((other) => other !== document), true);
  });
}

/**
 * One purchase for credits. `spend()` sends nothing while the balance is short or the last one still runs,
 * which it does until the new balance has been read.
 */
export function useCreditSpend<Data, Variables extends OperationVariables>(
  settings: CreditSpend<Data, Variables>,
) {
  const { price, document, variables, closes, event, errorEvent, logAs } = settings;
  const refetch = [ME, ...(settings.refetch ?? [])];
  const client = useApolloClient();
  const me = useMe();
  const close = useClose();
  const { check } = useReview();
  const running = useUnderWay((documents) => documents.includes(document));

  function giveFeedback() {
    if (settings.sound) audioSuccess();
    showToast(settings.success, 'success');
    if (settings.review) setTimeout(check, REVIEW_DELAY);
  }

  function onSuccess(data: Data) {
    if (event) track(event, settings.eventProperties ?? {}, me?._id);
    settings.onSuccess?.(data);
    // Once the member has left, whatever is open now is none of this spend's business.
    const wasOpen = closes && closes !== 'dialogsAtOnce' && close();
    if (wasOpen && closes === 'dialogsFirst') return closeAllModals(giveFeedback);
    if (wasOpen && closes === 'dialogs') closeAllModals();
    giveFeedback();
  }

  async function pay() {
    if (closes === 'dialogsAtOnce') closeAllModals();
    const failures: unknown[] = [];
    function onError(error: unknown) {
      failures.push(error);
      showError(error);
      if (errorEvent) track(errorEvent, {}, me?._id);
    }
    await runAction(client, document, variables, { refetch, awaitRefetch: true, logAs, onSuccess, onError });
    // Without the server's no, it may have been charged.
    if (!failures.every(isRefusal)) await refetchLive(client, refetch);
  }

  async function spend() {
    const latest = client.readQuery({ query: ME, variables: meVariables });
    if (covers(latest?.me, price)) await alone(client, document, pay);
  }

  return { balance: me?.account?.credits, enough: covers(me, price), running, spend };
}
