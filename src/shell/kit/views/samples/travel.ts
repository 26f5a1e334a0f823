import { MY_DESTINATIONS } from '@/api/main/travel';
import { needed, type Samples, type SampleTools } from '@/shell/kit/views/sampleKit';

async function withDestination({ ask }: SampleTools) {
  const paging = { type: 'page', pageArgs: { page: 1, limit: 1 } } as const;
  return {
    destination: needed((await ask(MY_DESTINATIONS, { paging })).destinations.nodes[0], 'travel plan'),
  };
}

export const travelSamples = {
  DestinationScreen: withDestination,
  EditDestinationScreen: withDestination,
  LocalMembersScreen: withDestination,
  VisitingMembersScreen: withDestination,
} satisfies Samples;
