import { useApolloClient } from '@apollo/client/react';
import { ME } from '@/api/main/me';
import { ME_PHOTOS, ME_PRIVATE_PHOTOS, SET_PROFILE_IMAGE } from '@/api/main/uploads';
import { refetchLive } from '@/core/client/refetch';
import { runAction } from '@/core/client/useAction';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';

export type PhotoType = 'profile' | 'public' | 'private';

const PROCESSING_TIME = 5000;

/** Uploads a photo and puts it in its place, then closes the caller's screen or dialog. */
export function usePhotoUpload(type: PhotoType) {
  const client = useApolloClient();
  const track = useTrack();
  const close = useClose();
  const [attempt, loading] = useOneAtATime();
  const { upload, fail, validateError, uploadError, unsent } = useMediaUpload(
    type === 'private' ? 'privatePhoto' : 'photo',
  );

  async function uploadAndPlace(media: MediaData) {
    const uploadId = await upload(media);
    if (!uploadId) return;
    track('photo_uploaded', { photoType: type });

    if (type === 'profile') {
      const options = { refetch: [ME, ME_PHOTOS], logAs: 'Set profile photo error', onError: fail };
      if (!(await runAction(client, SET_PROFILE_IMAGE, { uploadId }, options))) return;
      // Meant to outlast the owner.
      setTimeout(() => refetchLive(client, [ME, ME_PHOTOS]), PROCESSING_TIME);
    } else {
      void refetchLive(client, [ME, ME_PHOTOS, ME_PRIVATE_PHOTOS]);
    }
    close();
  }

  const uploadPhoto = (media: MediaData) => attempt(() => uploadAndPlace(media));
  return { uploadPhoto, loading, validateError, uploadError, unsent };
}
