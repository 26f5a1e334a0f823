import type { SurveyQuestion } from '../../generated/schema';
import { Refusal } from '../../graphql/context';
import { pageOf } from '../../graphql/paging';
import type { Resolvers } from '../../graphql/resolverTypes';
import { withId } from '../../world/lists';

function fits({ type, choices: offered }: SurveyQuestion, given: string[] = []) {
  if (type === 'Text')
    return given.length === 1 && given.every(({ length }) => length >= 20 && length <= 500);
  const chosen = offered.filter((_, position) => given.includes(String(position)));
  return chosen.length === given.length && (type === 'SingleChoice' ? given.length === 1 : given.length > 0);
}

export const surveys: Resolvers = {
  Query: {
    pagedSurveys({ paging }, { world, me }) {
      const summaries = world.surveys.map((survey) => ({
        ...survey,
        numberOfQuestions: survey.questions.length,
        submitted: survey.submittedByIds.includes(me._id),
      }));
      return pageOf(summaries, paging);
    },
    survey: ({ surveyId }, { world }) => withId(world.surveys, surveyId),
  },

  Mutation: {
    submitSurvey({ args: { surveyId, answers } }, { world, me }) {
      const survey = withId(world.surveys, surveyId);
      if (!survey) throw new Refusal('This survey does not exist.');
      const { questions, submittedByIds, rewardType, rewardAmount } = survey;
      if (submittedByIds.includes(me._id)) throw new Refusal('Survey already submitted.');
      const allFit = questions.every((question, index) => fits(question, answers[index]?.choices));
      if (!allFit || answers.length !== questions.length)
        throw new Refusal('These answers do not fit the survey.');

      submittedByIds.push(me._id);
      if (rewardType === 'Credits') me.account.credits += rewardAmount ?? 0;
      return true;
    },
  },
};
