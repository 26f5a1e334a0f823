/*
 * Answers survey queries: a page of summaries, with the number of questions and whether the asking
 * member has submitted the survey, or a single survey by id.
 */
import { pageOf } from '../graphql/paging';
import type { Resolvers } from '../graphql/resolverTypes';
import { withId } from '../world/lists';

export const engagement: Resolvers = {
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
};
