import { useApolloClient } from '@apollo/client/react';
import { SURVEY_SUMMARY } from '@/api/fragments';
import { PAGED_SURVEYS, SUBMIT_SURVEY } from '@/api/main/engagement';
import { ME } from '@/api/main/me';
import type { Survey } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { audioSuccess } from '@/core/sounds';
import { showToast } from '@/core/toasts';
import { hapticImpactHeavy } from '@/device/system/haptics';
import { fill } from '@/model/translate';
import { creditsFor } from './draft';

/** By then the server has booked the reward. */
const BOOKING_TIME = 3000;

export function useSubmitSurvey(survey: Survey) {
  const client = useApolloClient();
  const { t } = useLocale();
  const close = useClose();

  function announce(credits: number) {
    if (!credits) return showToast('Survey submitted!', 'success');
    showToast(fill(t('Survey submitted! You have earned {{1}} credits.'), credits), 'success');
    // It outlives the screen.
    setTimeout(() => refetchLive(client, [ME]), BOOKING_TIME);
  }

  function onSuccess() {
    announce(creditsFor(survey));
    audioSuccess();
    hapticImpactHeavy();
    close();
  }

  const [send, sending] = useAction(SUBMIT_SURVEY, {
    onSuccess,
    refetch: [PAGED_SURVEYS],
    awaitRefetch: true,
    logAs: 'SUBMIT_SURVEY',
  });

  /** It can be sent only once, so one whose answer got lost must not stay open. */
  async function submit(variables: Parameters<typeof send>[0]) {
    if (await send(variables)) return;
    const id = client.cache.identify({ __typename: 'SurveySummary', _id: survey._id });
    if (client.readFragment({ fragment: SURVEY_SUMMARY, id })?.submitted) onSuccess();
  }
  return [submit, sending] as const;
}
