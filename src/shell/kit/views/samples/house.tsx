import { ME_PHOTOS } from '@/api/main/uploads';
import { WEB_ORIGIN } from '@/core/addresses';
import { ignore, needed, type Samples } from '@/shell/kit/views/sampleKit';
import { StyledText } from '@/ui/text/StyledText';

const page = { url: `${WEB_ORIGIN}/app/ghosting` };

/** The views that belong to no feature. */
export const houseSamples = {
  ConfirmModal: { title: 'Delete photo?', message: 'The photo will be gone for good.', onConfirm: ignore },
  ContentModal: { content: <StyledText>Any content at all.</StyledText> },
  ImageViewModal: async ({ member }) => ({ imageUrl: needed((await member()).profilePhoto, 'photo').url }),
  ImageViewUploadModal: async ({ ask }) => ({
    uploadId: needed((await ask(ME_PHOTOS, {})).mePhotos[0], 'photo').uploadId,
  }),
  OptionsModal: { title: 'Photo', options: [{ text: 'DELETE_PHOTO', onPress: ignore }] },
  PickerDateModal: { title: 'Arrival', onSelect: ignore },
  PickerNumberModal: { title: 'Height', value: 170, min: 90, max: 209, suffix: 'cm', onSelect: ignore },
  PickerStringModal: { title: 'Motto', value: '', onSelect: ignore },
  QRScanModal: { onBarcodeScanned: ignore },
  ReactionModal: { onReaction: ignore },
  WebScreen: page,
  WebViewModal: page,
} satisfies Samples;
