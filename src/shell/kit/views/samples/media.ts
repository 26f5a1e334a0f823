import { toMediaData } from '@/features/media/mediaData';
import { ignore, needed, type Samples, type SampleTools } from '@/shell/kit/views/sampleKit';

const portrait = async ({ member }: SampleTools) => needed((await member()).profilePhoto, 'photo').url;

export const mediaSamples = {
  CameraModal: { Viewfinder: () => null, onKeep: ignore },
  CropModal: async (tools) => ({
    picture: { uri: await portrait(tools), width: 600, height: 800 },
    onCrop: ignore,
  }),
  PhotoModal: { type: 'public' },
  PhotoUploadScreen: async (tools) => ({
    type: 'public',
    mediaData: toMediaData({ uri: await portrait(tools), fileName: 'photo.jpg', mediaType: 'image' }),
  }),
} satisfies Samples;
