import { PAGED_SURVEYS } from '@/api/main/engagement';
import { needed, type Samples } from '@/shell/kit/views/sampleKit';

export const surveySamples = {
  SurveyScreen: async ({ ask }) => {
    const { pagedSurveys } = await ask(PAGED_SURVEYS, { page: 1, limit: 1 });
    return { surveyId: needed(pagedSurveys.nodes[0], 'survey')._id };
  },
} satisfies Samples;
