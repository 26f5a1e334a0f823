import type { Samples } from '@/shell/kit/views/sampleKit';

export const inviteSamples = {
  UserQRCode: async ({ member }) => ({ username: (await member()).username }),
} satisfies Samples;
