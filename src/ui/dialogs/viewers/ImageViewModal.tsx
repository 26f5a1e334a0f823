import { ZoomableImage } from '@/ui/pictures/ZoomableImage';
import { ViewerFrame } from './ViewerFrame';

type Props = { imageUrl: string };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ImageViewModal: Props;
  }
}

export function ImageViewModal({ imageUrl }: Props) {
  return (
    <ViewerFrame>
      <ZoomableImage url={imageUrl} />
    </ViewerFrame>
  );
}
