import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { createContext, use } from 'react';
import { navigate } from '@/core/navigation/routes';
import { type OnboardingStatus, trackOnboarding } from '@/core/telemetry/trackOnboarding';
import type { GuideStep } from './guideSteps';

/** Closes the whole guide, where `useClose` would close one step. */
export const LeaveGuide = createContext<() => unknown>(() => {});

/** What a step can do. */
export function useGuide() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const leave = use(LeaveGuide);

  const track = (event: string, status?: OnboardingStatus) => trackOnboarding(client, event, status);

  function moveTo(screen: GuideStep, event?: string) {
    // A late answer must neither open the guide again nor take it back to an earlier step.
    if (!navigation.isFocused()) return;
    if (event) track(event);
    navigate('OnboardingStackScreen', { screen });
  }

  return { track, moveTo, leave };
}
