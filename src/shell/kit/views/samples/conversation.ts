import type { Samples } from '@/shell/kit/views/sampleKit';

export const conversationSamples = {
  ChatScreen: async ({ member }) => ({ userId: (await member())._id }),
} satisfies Samples;
