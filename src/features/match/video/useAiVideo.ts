import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { CREATOMATE_VIDEO } from '@/api/ai';
import { ME } from '@/api/main/me';
import { NoAnswer } from '@/core/client/failures';
import { refetchLive } from '@/core/client/refetch';
import { useAction } from '@/core/client/useAction';
import { MAX_UPLOAD_SIZE } from '@/core/constants';
import { translate } from '@/core/language/translations';
import { useTrack } from '@/core/members/useTrack';
import { navigate } from '@/core/navigation/routes';
import { watchPlace } from '@/core/navigation/watchPlace';
import { showError, showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { downloadFile, getFileInfo } from '@/device/data/files';
import { appLogger } from '@/device/log';
import { toMediaData } from '@/features/media/mediaData';
import { MissingFields, PostRefused } from '@/features/media/upload/uploadToPostUrl';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';
import { translateIfKnown, type TextKey } from '@/model/translate';
import { useVideoAdded } from './useVideoAdded';

const FILE_NAME = 'downloaded-creatomate-video.mp4';

/** It fails with a text for the member. */
async function prepare(address: string) {
  const uri = await downloadFile(address, FILE_NAME).catch((cause) => {
    throw new Error('Could not download the video.', { cause });
  });
  const { size } = await getFileInfo(uri);
  if (!size) throw new Error('Could not get file size of selected video.');
  if (size > MAX_UPLOAD_SIZE) throw new Error('File too large');
  return toMediaData({ uri, fileName: FILE_NAME, fileSize: size, mediaType: 'video' });
}

function onUploadError(error: unknown) {
  const tell = (reason: string) => showToast(`${translate('Error uploading video.')} ${reason}`, 'error');
  appLogger.error('Could not use the rendered video', error);
  if (error instanceof MissingFields) showToast('Missing upload fields in response.', 'error');
  else if (error instanceof PostRefused) tell(`${translate('Status:')} ${error.status}`);
  else if (error instanceof NoAnswer) tell(translateIfKnown(translate, error.message));
  else showError(error);
}

/** A video that the AI renders, and its way to becoming the member's match video. */
export function useAiVideo() {
  const client = useApolloClient();
  const track = useTrack();
  const [address, setAddress] = useState<string>();
  const [attempt, using] = useOneAtATime();
  const { upload, loading: uploading } = useMediaUpload('matchVideo', onUploadError);
  const onUploadSuccess = useVideoAdded('added_new_match_video_ai_created');

  const [render, rendering] = useAction(CREATOMATE_VIDEO, {
    onSuccess({ creatomateVideo }) {
      setAddress(creatomateVideo.url);
      track('created_ai_match_video');
    },
  });

  function handleCreateVideo() {
    setAddress(undefined);
    void render({ args: { template: 'RANDOM', music: 'DEFAULT' } });
  }

  async function handleUpload(held: string) {
    const stillHere = watchPlace();
    if (!(await upload(await prepare(held), undefined))) return;
    onUploadSuccess(stillHere() ? () => navigate('MatchVideoScreen') : undefined);
    void refetchLive(client, [ME]);
  }

  const handleUseAsMatchVideo = () => address && attempt(() => handleUpload(address).catch(onUploadError));
  const step: TextKey = uploading ? 'Uploading...' : 'Preparing video...';
  const status = using ? step : undefined;

  return { address, rendering, status, handleCreateVideo, handleUseAsMatchVideo };
}
