import { useApolloClient, useQuery } from '@apollo/client/react';
import { ME_PHOTO_VERIFICATION } from '@/api/main/uploads';
import { refetchLive } from '@/core/client/refetch';
import { usePoll } from '@/core/client/usePoll';
import { track } from '@/core/telemetry/useAmplitude';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';

const REVIEW_POLL = 10_000;

/** The member's selfie as the server has it, followed while it is being reviewed. */
export function useSelfie() {
  const { data, error, refetch } = useQuery(ME_PHOTO_VERIFICATION, { fetchPolicy: 'network-only' });
  const status = data?.mePhotoVerification?.status ?? 'None';
  usePoll(ME_PHOTO_VERIFICATION, { variables: {}, every: status === 'Pending' ? REVIEW_POLL : null });
  return {
    status,
    photo: data?.mePhotoVerification?.photo,
    loadError: data ? undefined : error,
    reload: () => refetch(),
  };
}

export function useSelfieUpload() {
  const client = useApolloClient();
  const { upload, validateError, uploadError, unsent } = useMediaUpload('selfie');
  const [attempt, uploading] = useOneAtATime();

  const handleUpload = (media: MediaData) =>
    attempt(async () => {
      if (!(await upload(media))) return;
      track('photo_verification_uploaded');
      await refetchLive(client, [ME_PHOTO_VERIFICATION]);
    });
  return { handleUpload, uploading, validateError, uploadError, unsent };
}
