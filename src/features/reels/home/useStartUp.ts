import { use, useEffect } from 'react';
import type { Me } from '@/api/types';
import { AppContext } from '@/core/holders';
import { useMe } from '@/core/members/useMe';
import { useProfile } from '@/core/members/useProfile';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useDailySpinSync } from '@/core/reminders/useDailySpinSync';
import { useOnboardingStore } from '@/core/stores/useOnboardingStore';
import { useReviewStore } from '@/core/stores/useReviewStore';
import { useUiStore } from '@/core/stores/useUiStore';
import { useAppInit } from '@/core/telemetry/useAppInit';
import { useSingular } from '@/core/telemetry/useSingular';
import { offerOnArrival } from '@/features/credits/offerOnArrival';
import { usePushCheck } from '@/features/notifications/push/usePushCheck';
import { useVersionCheck } from '@/ui/dialogs/version/useVersionCheck';

/** What waits for a signed-in member. Each step runs once its own inputs are there, and again when they change. */
export function useStartUp() {
  const me = useMe();
  useAttributionId(me?._id);
  useFirstVisit(me);
  useSpotlightOffer(me);
  useAppSetUp(me);
  useReviewClock();
  usePushCheck();
  useThemeChooser();
  useVersionCheck();
  useDailySpinSync('HomeScreen ME_SETTINGS onError');
}

function useAttributionId(memberId: string | undefined) {
  const { singularUserId: handedOverRef } = use(AppContext);
  const { setSingularUserId } = useSingular();
  useEffect(() => {
    if (!memberId || handedOverRef.current === memberId) return;
    setSingularUserId(memberId);
    handedOverRef.current = memberId;
  }, [memberId, handedOverRef, setSingularUserId]);
}

/** The guide opens by itself once after each sign-in, and puts off the spotlight offer. */
function useFirstVisit(me: Me | null) {
  const onboardingStarted = useOnboardingStore('onboardingStarted');
  useEffect(() => {
    if (!me || onboardingStarted) return;
    useUiStore.getState().setLastSpotlightModalOpen(new Date().toISOString());
    navigate('OnboardingStackScreen', { screen: 'OnboardingWelcome' });
    useOnboardingStore.getState().setOnboardingStarted(true);
  }, [me, onboardingStarted]);
}

function useSpotlightOffer(me: Me | null) {
  const finishedOnboarding = useOnboardingStore('finishedOnboarding');
  useEffect(() => {
    if (me && finishedOnboarding) offerOnArrival('SpotlightModal');
  }, [me, finishedOnboarding]);
}

function useAppSetUp(me: Me | null) {
  const { profile } = useProfile();
  const { initApp } = useAppInit();
  useEffect(() => {
    if (me && profile) void initApp(me, profile);
  }, [me, profile, initApp]);
}

/** So that no member is asked for a review in their first week. */
function useReviewClock() {
  const lastCheckDate = useReviewStore('lastCheckDate');
  useEffect(() => {
    if (!lastCheckDate) useReviewStore.getState().setLastCheckDate(new Date().toISOString());
  }, [lastCheckDate]);
}

function useThemeChooser() {
  const preferredTheme = useUiStore('preferredTheme');
  useEffect(() => {
    if (!preferredTheme) openModal('ThemeModal');
  }, [preferredTheme]);
}
