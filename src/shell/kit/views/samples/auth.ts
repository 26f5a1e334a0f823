import { ME } from '@/api/main/me';
import { meVariables } from '@/core/members/useMe';
import { ignore, type Samples, type SampleTools } from '@/shell/kit/views/sampleKit';

const ownStep = async ({ ask }: SampleTools) => ({ userId: (await ask(ME, meVariables)).me._id });

export const authSamples = {
  AcceptTermsModal: { accept: ignore },
  OnboardingStackScreen: { screen: 'OnboardingWelcome' },
  SignupAuthScreen: ownStep,
  SignupBasicScreen: ownStep,
  SignupGenderScreen: ownStep,
  SignupInterestedInScreen: ownStep,
  SignupLocationScreen: ownStep,
  SignupPhotosScreen: ownStep,
  SignupSuccessScreen: ownStep,
} satisfies Samples;
