import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { SET_SIGNUP_STEP } from '@/api/auth';
import { goBackTo } from '@/core/navigation/routes';
import { track } from '@/core/telemetry/useAmplitude';
import { appLogger } from '@/device/log';

/** Every step is handed the new member's id, and hands it on. */
export type StepProps = { userId?: string };

/** What the authentication service calls each step. */
const stepWords = {
  SignupGenderScreen: 'gender',
  SignupInterestedInScreen: 'interestedin',
  SignupLocationScreen: 'location',
  SignupPhotosScreen: 'photos',
  SignupAuthScreen: 'auth',
  SignupBasicScreen: 'basicinfo',
  SignupSuccessScreen: 'success',
  SignupBodyScreen: 'body',
  SignupInterestsScreen: 'interests',
  SignupAlcoholScreen: 'alcohol',
  SignupSmokingScreen: 'smoking',
  SignupKidsScreen: 'kids',
  SignupReligionScreen: 'religion',
  SignupEtnicityScreen: 'etnicity',
  SignupRelationScreen: 'relation',
} as const;

export type StepRoute = keyof typeof stepWords;
type StepWord = (typeof stepWords)[StepRoute] | 'completed';

export function useSignupStep(userId: string) {
  const client = useApolloClient();
  const navigation = useNavigation();

  const record = (event: string) => track(event, {}, userId);
  const setSignupStep = (step: StepWord) => client.mutate({ mutation: SET_SIGNUP_STEP, variables: { step } });

  /** The one way to another step, forwards or back: the event, the screen, then the word to the server. */
  function goTo(step: StepRoute, event?: string) {
    if (event) record(event);
    // A slow answer must not pull a member out of the step they have gone to meanwhile.
    if (!navigation.isFocused()) return;
    goBackTo(step, { userId });
    setSignupStep(stepWords[step]).catch((error) => appLogger.error('setSignupStep error', error));
  }

  return { record, goTo, setSignupStep };
}
