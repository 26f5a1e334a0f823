import { Etnicity, Interest, RelationshipStatus, Religion } from '@/api/enums';
import type { StepProps } from '@/features/auth/signup/frame/useSignupStep';
import {
  alcoholHabitString,
  chipEnumAsString,
  hereToString,
  kidsStatusString,
  smokingHabitString,
} from '@/model/labels';
import { type ProfileQuestion, QuestionStep } from './QuestionStep';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupHereToScreen: StepProps;
    SignupInterestsScreen: StepProps;
    SignupAlcoholScreen: StepProps;
    SignupSmokingScreen: StepProps;
    SignupKidsScreen: StepProps;
    SignupReligionScreen: StepProps;
    SignupEtnicityScreen: StepProps;
    SignupRelationScreen: StepProps;
  }
}

function asking<Value extends string>(question: ProfileQuestion<Value>) {
  return (props: StepProps) => <QuestionStep {...question} {...props} />;
}

const note = 'This information will help us to match you with appropriate people.';

export const SignupHereToScreen = asking({
  topic: 'hereto',
  heading: 'What are your intentions for the app?',
  question: 'This will help us connect you with the right people and enhance your experience.',
  questionSize: 18,
  values: hereToString.values,
  label: hereToString,
  answer: ([hereTo]) => ({ hereTo }),
  next: 'SignupInterestedInScreen',
  back: 'SignupGenderScreen',
});

export const SignupInterestsScreen = asking({
  topic: 'interests',
  heading: 'What are your interests?',
  question: 'We recommend to select at least 5 interests',
  values: Object.values(Interest),
  label: chipEnumAsString,
  atLeast: 5,
  answer: (interests) => ({ interests }),
  next: 'SignupAlcoholScreen',
});

export const SignupAlcoholScreen = asking({
  topic: 'alcohol',
  heading: 'What are your alcohol habits?',
  question: 'How often do you drink?',
  note,
  values: alcoholHabitString.values,
  label: alcoholHabitString,
  answer: ([alcohol = 'UNDISCLOSED']) => ({ alcohol }),
  next: 'SignupSmokingScreen',
});

export const SignupSmokingScreen = asking({
  topic: 'smoking',
  heading: 'What are your smoking habits?',
  question: 'How do you feel about smoking?',
  note,
  values: smokingHabitString.values,
  label: smokingHabitString,
  answer: ([smoking = 'UNDISCLOSED']) => ({ smoking }),
  next: 'SignupKidsScreen',
});

export const SignupKidsScreen = asking({
  topic: 'kids',
  heading: 'What about the tiny people in your life?',
  question: 'Do you have, or want to have children?',
  note,
  values: kidsStatusString.values,
  label: kidsStatusString,
  answer: ([kids = 'UNDISCLOSED']) => ({ kids }),
  next: 'SignupReligionScreen',
});

export const SignupReligionScreen = asking({
  topic: 'religion',
  heading: 'The big questions in life?',
  question: 'Do you have any beliefs or religion?',
  note,
  values: Object.values(Religion),
  label: chipEnumAsString,
  answer: ([religion = 'UNDISCLOSED']) => ({ religion }),
  next: 'SignupEtnicityScreen',
});

export const SignupEtnicityScreen = asking({
  topic: 'etnicity',
  heading: 'How about your origins?',
  question: 'What is your etnicity?',
  note,
  values: Object.values(Etnicity),
  label: chipEnumAsString,
  answer: ([etnicity = 'UNDISCLOSED']) => ({ etnicity }),
  next: 'SignupRelationScreen',
});

export const SignupRelationScreen = asking({
  topic: 'relation',
  heading: 'What is your current status?',
  question: 'Are you in a relationship?',
  note,
  values: Object.values(RelationshipStatus),
  label: chipEnumAsString,
  answer: ([relationshipStatus = 'UNDISCLOSED']) => ({ relationshipStatus }),
  next: 'SignupLocationScreen',
});
