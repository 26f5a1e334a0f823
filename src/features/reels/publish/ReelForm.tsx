import { useState } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { useVideoHandle, useVideoStatus } from '@/device/media/video/videoHandle';
import { usePickedVideo } from '@/features/media/videos/usePickedVideo';
import { SECOND } from '@/model/dates';
import { fill } from '@/model/translate';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { StatusLine } from '@/ui/feedback/StatusLine';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Col } from '@/ui/layout/Col';
import { ReelCardSkeleton } from '@/ui/reels/ReelCardSkeleton';
import { StyledText } from '@/ui/text/StyledText';
import { ConsentBlock, type Consents, DescriptionField, ReelRules } from './formParts';
import { usePublishReel } from './usePublishReel';
import { PREVIEW_SIZE, VideoPreview } from './VideoPreview';

const MIN_SECONDS = 5;

export function ReelForm() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { video, status: pickStatus, failures, selectVideo, removeVideo } = usePickedVideo();
  const { handlePublish, uploading, uploadError } = usePublishReel(video);
  const [description, setDescription] = useState('');
  const [consents, setConsents] = useState<Consents>({ rights: false, self: false });
  const player = useVideoHandle();
  const duration = useVideoStatus(player, 'duration');
  const unplayable = useVideoStatus(player, 'hasFailed');

  const status = uploading ? 'Uploading...' : pickStatus;
  const seconds = video && duration !== null ? Math.round(duration / SECOND) : undefined;
  const judged = seconds !== undefined && !status;
  const errors = [uploadError, ...failures, unplayable && 'This video cannot be played.'];

  return (
    <Col alignItems="center" rowGap={14}>
      {video ? (
        <VideoPreview uri={video.uri} handle={player} seconds={seconds} onRemove={removeVideo} />
      ) : (
        <ReelCardSkeleton
          {...PREVIEW_SIZE}
          text={t('Select video')}
          icon={
            <GradientIcon iconLib="Octicons" iconName="video" size={44} gradients={colors.gradientLogo} />
          }
          showPulse
          onPress={() => openModal('ReelUploadModal', { onSelectType: selectVideo })}
        />
      )}
      {judged && seconds < MIN_SECONDS && (
        <StyledText align="center" color={colors.red}>
          {fill(t('Video is too short. Minimum {{1}} seconds.'), MIN_SECONDS)}
        </StyledText>
      )}
      <DescriptionField value={description} onChange={setDescription} />
      {judged && seconds >= MIN_SECONDS && (
        <ConsentBlock value={consents} onChange={setConsents} onPublish={() => handlePublish(description)} />
      )}
      <StatusLine status={status} />
      {errors.map((error, place) => (error ? <ErrorAlert key={place} error={error} /> : null))}
      <ReelRules />
    </Col>
  );
}
