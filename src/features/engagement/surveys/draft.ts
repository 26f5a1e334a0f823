import type { Survey, SurveySummary } from '@/api/types';

export type SurveyQuestion = Survey['questions'][number];
type Asked = Pick<SurveyQuestion, 'type'>;

/** The positions chosen, as decimal texts in the order of choosing; for a text question, the text alone. */
export type SurveyAnswer = { choices: string[] };

export const TEXT_LENGTH = { min: 20, max: 500 };
export const NO_ANSWER: SurveyAnswer = { choices: [] };

export function toggleChoice({ type }: Asked, { choices }: SurveyAnswer, position: number): SurveyAnswer {
  const choice = String(position);
  if (choices.includes(choice)) return { choices: choices.filter((other) => other !== choice) };
  return { choices: type === 'SingleChoice' ? [choice] : [...choices, choice] };
}

/** The server may know kinds of question that this version doesn't. They are never answered. */
const rules: Partial<Record<string, (choices: string[]) => boolean>> = {
  SingleChoice: (choices) => choices.length === 1,
  MultipleChoice: (choices) => choices.length > 0,
  Text: ([text = '']) => text.length >= TEXT_LENGTH.min && text.length <= TEXT_LENGTH.max,
};

const checkIfQuestionAnswered = ({ type }: Asked, { choices } = NO_ANSWER) => rules[type]?.(choices) ?? false;

/** For each question, whether it counts as answered. */
export const answeredOf = (questions: Asked[], answers: SurveyAnswer[]) =>
  questions.map((question, index) => checkIfQuestionAnswered(question, answers[index]));

export const percentOf = (answered: boolean[]) =>
  answered.length > 0 ? (answered.filter(Boolean).length * 100) / answered.length : 0;

export const firstUnansweredIndex = (answered: boolean[]) => Math.max(0, answered.indexOf(false));

export type Panel = 'submit' | 'findUnanswered' | 'continue' | 'continueOrSubmit';

/** What stands under a page, if anything does. */
export function panelOn(page: number, answered: boolean[]): Panel | undefined {
  const isComplete = answered.every(Boolean);
  if (page === answered.length - 1) return isComplete ? 'submit' : 'findUnanswered';
  if (!answered[page]) return undefined;
  return isComplete ? 'continueOrSubmit' : 'continue';
}

export const creditsFor = ({
  rewardType,
  rewardAmount,
}: Pick<SurveySummary, 'rewardType' | 'rewardAmount'>) =>
  rewardType === 'Credits' ? (rewardAmount ?? 0) : 0;
