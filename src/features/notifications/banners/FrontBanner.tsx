import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { useMe } from '@/core/members/useMe';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useTheme } from '@/core/theme/useTheme';
import { type AppNotif, AppNotifType } from './appNotif';
import { AppNotification } from './AppNotification';
import { bannerKinds, trackTap } from './bannerKinds';
import { openNotifCloseConfirmModal } from './questions';
import { claimQueue } from './queue';
import { UnlockChatNotif } from './UnlockChatNotif';
import { useAppNotifStore } from './useAppNotifStore';

type Props = { notif: AppNotif };

/** Shows an entry only to the member it was queued for, and not while the onboarding guide is under way. */
export function FrontBanner({ notif }: Props) {
  const memberId = useMe()?._id;
  const ownerId = useAppNotifStore('ownerId');
  const started = useOnboardingStore('onboardingStarted');
  const finished = useOnboardingStore('finishedOnboarding');
  const skipped = useOnboardingStore('onboardingSkipped');
  const inGuide = started && !finished && !skipped;

  useEffect(() => {
    if (memberId) claimQueue(memberId);
  }, [memberId]);

  if (memberId !== ownerId || inGuide) return null;
  const Banner = notif.type === AppNotifType.UnlockChat ? UnlockChatNotif : ReminderBanner;
  return <Banner key={notif.id} notif={notif} memberId={memberId} />;
}

function ReminderBanner({ notif, memberId }: Props & { memberId: string }) {
  const client = useApolloClient();
  const theme = useTheme();
  const { event, action, turnedOffBy } = bannerKinds[notif.type] ?? {};

  function follow() {
    if (event) trackTap(event);
    action?.({ client, memberId });
  }

  function askToTurnOff() {
    if (!turnedOffBy) return;
    const turnOff = () => useAppNotifStore.getState().turnOff(turnedOffBy);
    openNotifCloseConfirmModal(notif.type, memberId, turnOff, theme);
  }

  return <AppNotification notif={notif} onPress={follow} onClose={askToTurnOff} />;
}
