import { ME } from '@/api/main/me';
import { meVariables } from '@/core/members/useMe';
import { userModalParams } from '@/core/members/useOpenMember';
import type { Samples } from '@/shell/kit/views/sampleKit';

export const profileSamples = {
  MapModal: { latitude: 59.33, longitude: 18.07 },
  TextEditScreen: {
    title: 'Describe yourself',
    value: 'Early riser, late reader :books:',
    onSave: async () => true,
  },
  UserModal: async ({ ask, member }) =>
    userModalParams((await ask(ME, meVariables)).me, await member(), { allowVotes: true, allowChat: true }),
} satisfies Samples;
