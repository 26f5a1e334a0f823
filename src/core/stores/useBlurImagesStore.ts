import { createDeviceStore } from './createDeviceStore';

type BlurData = {
  /** Received photos and videos are hidden until the member reveals them. */
  blurImages: boolean;
  /** The upload ids of those revealed. */
  viewImageIds: string[];
};

const defaults: BlurData = { blurImages: true, viewImageIds: [] };

export const useBlurImagesStore = createDeviceStore('blurimages-storage', defaults, (update, current) => ({
  viewImage: (uploadId: string) => update({ viewImageIds: [...current().viewImageIds, uploadId] }),
}));
