import type { Samples } from '@/shell/kit/views/sampleKit';

export const matchSamples = {
  MatchModal: async ({ member }) => ({ user: await member() }),
} satisfies Samples;
