import type { Samples } from '@/shell/kit/views/sampleKit';

export const moderationSamples = {
  ReportScreen: async ({ member }) => ({ reportType: 'USER', contentId: (await member())._id }),
} satisfies Samples;
