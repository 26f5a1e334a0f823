import { useState } from 'react';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import type { TextKey } from '@/model/translate';
import { pickMedia, sources } from './pickMedia';

// Each ignores a press while its last pick runs, and calls nothing back for it.

type OnPicked = (media: MediaData) => void;

/** Its last failure stays, also after a later success. */
function useImagePicker(source: 'camera' | 'imageLibrary') {
  const [attempt] = useOneAtATime();
  const [validateError, setValidateError] = useState<string | null>(null);

  const pick = (onPicked: OnPicked) =>
    attempt(async () => {
      const { media, failure } = await pickMedia(sources[source]);
      if (failure) setValidateError(failure);
      if (media) onPicked(media);
    });
  return [pick, validateError] as const;
}

export function usePickImageCamera() {
  const [pickImageCamera, validateError] = useImagePicker('camera');
  return { pickImageCamera, validateError };
}

export function usePickImageLibrary() {
  const [pickImageLibrary, validateError] = useImagePicker('imageLibrary');
  return { pickImageLibrary, validateError };
}

export function usePickVideoLibrary() {
  const [attempt] = useOneAtATime();
  const [validateError, setValidateError] = useState<string | null>(null);

  /** `onEnd` follows every pick that brings no video. */
  const pickVideoLibrary = (onPicked: OnPicked, onStatus?: (text: TextKey) => void, onEnd?: () => void) =>
    attempt(async () => {
      setValidateError(null);
      const { media, failure } = await pickMedia(sources.videoLibrary, () =>
        onStatus?.('Picking media to upload...'),
      );
      if (failure) setValidateError(failure);
      if (media) onPicked(media);
      else onEnd?.();
    });
  return { pickVideoLibrary, validateError };
}

export function usePickVideoCamera() {
  const [attempt] = useOneAtATime();
  const [validateError, setValidateError] = useState<string | null>(null);

  /** It takes the library's arguments, though it has no status to tell. A cancelled recording calls nothing. */
  const pickVideoCamera = (onPicked: OnPicked, _onStatus: unknown, onFail: () => void) =>
    attempt(async () => {
      setValidateError(null);
      const { media, failure } = await pickMedia(sources.videoCamera);
      if (media) onPicked(media);
      if (!failure) return;
      setValidateError(failure);
      onFail();
    });
  return { pickVideoCamera, validateError };
}
