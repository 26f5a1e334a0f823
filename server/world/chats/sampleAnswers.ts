/*
 * Picks a sample member's next line from one of four fixed lists, chosen by the member's role and
 * language and walked through by the number of messages already written.
 */
import type { Member } from '../members';
import { germanAnswers } from './foreignTexts';

const smallTalk = [
  'Good to hear from you :blush: How is your day going?',
  'Ha, I was just thinking the same.',
  'Now I am curious. Tell me more!',
  'That sounds like a plan. When are you free?',
  'You made me laugh on the tram :joy:',
];

const coaching = [
  'A good first message picks one thing from their profile and asks about it.',
  'For a first date, choose a public place and keep it short. An hour is plenty.',
  'On your profile, one small true story says more than a list of hobbies.',
  'If an answer takes a while, give it a day. Then ask once, kindly.',
];

const support = [
  'Thanks for writing to Talvoren support. We are looking into it.',
  'We have passed this on to our developers. Is there anything else we can do for you?',
];

/**
 * The order decides: an admin answers as support even with `aiCoach` set, and neither role looks
 * at the language.
 */
function answersOf({ aiCoach, admin, settings }: Member) {
  if (admin) return support;
  if (aiCoach) return coaching;
  return settings.language === 'de' ? germanAnswers.map(({ text }) => text) : smallTalk;
}

/** What a sample member says next, after so many messages of their own. */
export function sampleAnswer(member: Member, written: number) {
  const answers = answersOf(member);
  // The remainder starts the list over: with two support texts, 3 messages written give index 1.
  return answers[written % answers.length] ?? '';
}
