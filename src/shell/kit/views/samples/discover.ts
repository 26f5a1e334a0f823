import { PEOPLE_WITH_INTEREST } from '@/api/main/people';
import type { Samples } from '@/shell/kit/views/sampleKit';

export const discoverSamples = {
  AnalyzeZodiacModal: { zodiac: 'Leo' },
  ListPeopleScreen: {
    title: 'Party Lovers',
    gqlQuery: PEOPLE_WITH_INTEREST,
    queryName: 'peopleWithInterest',
    interest: 'PARTY',
    listHeaderType: 'Interest',
    noPeopleTitle: 'No members found right now.',
  },
} satisfies Samples;
