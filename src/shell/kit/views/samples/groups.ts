import { GET_GROUP } from '@/api/main/groups';
import { needed, type Samples, type SampleTools } from '@/shell/kit/views/sampleKit';

const groupId = 'sunday-walkers';

const withGroup = async ({ ask }: SampleTools) => ({
  group: needed((await ask(GET_GROUP, { groupId })).getGroup, 'group'),
});

export const groupSamples = {
  GroupAboutModal: withGroup,
  GroupAdModal: withGroup,
  GroupPhotoModal: { groupId },
  GroupRulesModal: withGroup,
  PostOptionsModal: { post: { _id: 'first-walk' } },
} satisfies Samples;
