import { CHAT_FOR_USER } from '@/api/main/chats';
import { STAND_IN_ORIGIN } from '@/core/addresses';
import { showToast } from '@/core/toasts';
import { getMediaDataForUri, toMediaData } from '@/features/media/mediaData';
import { ignore, needed, type Samples, type SampleTools } from '@/shell/kit/views/sampleKit';

const portrait = async ({ member }: SampleTools) => needed((await member()).profilePhoto, 'photo').url;

async function tellSize(uri: string) {
  const { fileSize } = await getMediaDataForUri(uri);
  showToast<string>(`Got a clip of ${fileSize} bytes.`, 'success');
  return true;
}

export const mediaSamples = {
  AudioModal: async ({ ask, member }) => ({
    chat: (await ask(CHAT_FOR_USER, { userId: (await member())._id })).chatForUser,
    callback: tellSize,
  }),
  CameraModal: { Viewfinder: () => null, onKeep: ignore },
  CountryModal: { onChoose: ignore },
  CropModal: async (tools) => ({
    picture: { uri: await portrait(tools), width: 600, height: 800 },
    onCrop: ignore,
  }),
  PhotoModal: { type: 'public' },
  PhotoUploadScreen: async (tools) => ({
    type: 'public',
    mediaData: toMediaData({ uri: await portrait(tools), fileName: 'photo.jpg', mediaType: 'image' }),
  }),
  PrivateMediaScreen: { username: 'valentin' },
  UserVideos: async ({ member, texts }) => ({ user: await member(texts.username ?? 'valentin') }),
  VideoModal: async ({ member }) => ({
    uploadId: needed((await member('valentin')).videos?.[0], 'video').uploadId,
  }),
  VideoUploadModal: { type: 'private' },
  VideoURLModal: { videoUrl: `${STAND_IN_ORIGIN}/media/clips/beach.mp4` },
} satisfies Samples;
