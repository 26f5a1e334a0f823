import type { Samples } from '@/shell/kit/views/sampleKit';

export const profileSamples = {
  MapModal: { latitude: 59.33, longitude: 18.07 },
} satisfies Samples;
