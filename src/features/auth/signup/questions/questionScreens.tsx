/*
 * Defines the sign-up screens that each ask one profile question, as rows of data that `asking`
 * turns into components. The order of the steps lives in the `next` values: interests, alcohol,
 * smoking, kids, religion, etnicity, relation, then location. To insert or move a question, change
 * the `next` of the row before it too. The intentions question stands outside this chain.
 */
import type { StepProps } from '@/features/auth/signup/frame/useSignupStep';
import { chipEnumAsString } from '@/model/member/labels';
import { type AskedKey, type ProfileQuestion, QuestionStep } from './QuestionStep';

/**
 * Adds these names to the route types only; nothing is registered at run time by it.
 */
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

/**
 * Called once for each screen while the module loads, which keeps the component's identity stable.
 * Called during a render it would make a new component each time, and the chosen tiles would be
 * lost. Key is inferred from `field`, so a `label` must fit that field's values.
 */
function asking<Key extends AskedKey>(question: ProfileQuestion<Key>) {
  return (props: StepProps) => <QuestionStep {...question} {...props} />;
}

const note = 'This information will help us to match you with appropriate people.';

/**
 * Having `back`, this step shows no skip link: the member answers or returns to the gender step,
 * and returning saves nothing.
 */
export const SignupHereToScreen = asking({
  field: 'hereTo',
  topic: 'hereto',
  heading: 'What are your intentions for the app?',
  question: 'This will help us connect you with the right people and enhance your experience.',
  questionSize: 18,
  next: 'SignupInterestedInScreen',
  back: 'SignupGenderScreen',
});

/**
 * `atLeast` makes this a list question: several tiles can be chosen, and Continue opens at the
 * fifth. With fewer, the way on is the skip, which saves an empty list.
 */
export const SignupInterestsScreen = asking({
  field: 'interests',
  topic: 'interests',
  heading: 'What are your interests?',
  question: 'We recommend to select at least 5 interests',
  atLeast: 5,
  next: 'SignupAlcoholScreen',
});

export const SignupAlcoholScreen = asking({
  field: 'alcohol',
  topic: 'alcohol',
  heading: 'What are your alcohol habits?',
  question: 'How often do you drink?',
  note,
  next: 'SignupSmokingScreen',
});

export const SignupSmokingScreen = asking({
  field: 'smoking',
  topic: 'smoking',
  heading: 'What are your smoking habits?',
  question: 'How do you feel about smoking?',
  note,
  next: 'SignupKidsScreen',
});

export const SignupKidsScreen = asking({
  field: 'kids',
  topic: 'kids',
  heading: 'What about the tiny people in your life?',
  question: 'Do you have, or want to have children?',
  note,
  next: 'SignupReligionScreen',
});

export const SignupReligionScreen = asking({
  field: 'religion',
  topic: 'religion',
  heading: 'The big questions in life?',
  question: 'Do you have any beliefs or religion?',
  note,
  next: 'SignupEtnicityScreen',
});

export const SignupEtnicityScreen = asking({
  field: 'etnicity',
  topic: 'etnicity',
  heading: 'How about your origins?',
  question: 'What is your etnicity?',
  note,
  next: 'SignupRelationScreen',
});

/**
 * The topic differs from the field here, so the events say "relation" while the answer goes to
 * relationshipStatus. The label given replaces the field's own.
 */
export const SignupRelationScreen = asking({
  field: 'relationshipStatus',
  topic: 'relation',
  heading: 'What is your current status?',
  question: 'Are you in a relationship?',
  note,
  label: chipEnumAsString,
  next: 'SignupLocationScreen',
});
