import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { refetchLive } from '@/core/client/refetch';
import { MAX_UPLOAD_SIZE_MB } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import { usePickVideoLibrary } from '@/features/media/pickers/usePickers';
import { UploadDialog, type UploadDialogHead } from '@/features/media/upload/UploadDialog';
import { UploadProgress } from '@/features/media/upload/UploadProgress';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Col } from '@/ui/layout/Col';
import { videoAlbums, type VideoType } from './videoAlbums';

type Props = { type: VideoType };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    VideoUploadModal: Props;
  }
}

const sizeRule = {
  text: `Max video size is ${MAX_UPLOAD_SIZE_MB} MB. Videos must be in MP4 format.`,
} as const;

const heads: Record<VideoType, UploadDialogHead> = {
  public: {
    title: 'Upload video',
    rules: [{ text: 'Videos may not include unappropriate material such as nudity or children.' }, sizeRule],
  },
  private: {
    title: 'Upload private video',
    rules: [
      {
        text: 'Only people that you have given access can view your private videos. Rules for private videos are different than public videos and are not as restricted.',
      },
      sizeRule,
    ],
  },
};

/** From the library to a stored video, which closes the dialog. */
function useVideoUpload(type: VideoType) {
  const client = useApolloClient();
  const track = useTrack();
  const close = useClose();
  const { list, uploadKind } = videoAlbums[type];
  const library = usePickVideoLibrary();
  const { upload, loading: uploading, validateError, uploadError, unsent } = useMediaUpload(uploadKind);
  const [attempt, picking] = useOneAtATime();
  const [pickStatus, setPickStatus] = useState<TextKey>();

  async function uploadVideo(media: MediaData) {
    if (!(await upload(media))) return;
    track('video_uploaded', { videoType: type });
    void refetchLive(client, [list]);
    close();
  }

  return {
    pick: () => attempt(() => library.pickVideoLibrary(uploadVideo, setPickStatus)),
    retry: unsent && (() => uploadVideo(unsent)),
    loading: picking || uploading,
    status: uploading ? 'Uploading video...' : pickStatus,
    failures: [validateError, library.validateError, uploadError].filter(Boolean),
  };
}

export function VideoUploadModal({ type }: Props) {
  const { t } = useLocale();
  const { pick, retry, loading, status, failures } = useVideoUpload(type);
  const alerts = failures.map((failure, place) => <ErrorAlert key={place} error={failure} />);

  return (
    <UploadDialog {...heads[type]} failures={!loading && alerts.length > 0 && alerts}>
      {loading ? (
        <UploadProgress status={status} />
      ) : (
        <Col padding={0} paddingTop={8}>
          {retry && <Button kind="primary" title={t('Retry')} width="100%" onPress={retry} />}
          <Button kind="primary" title={t('Select from media library')} width="100%" onPress={pick} />
        </Col>
      )}
    </UploadDialog>
  );
}
