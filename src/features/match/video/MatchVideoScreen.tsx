import { useQuery } from '@apollo/client/react';
import picture from '@assets/matchvideo-header.jpg';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ME_MATCH_VIDEO } from '@/api/main/uploads';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { Ground } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { UploadRule } from '@/features/media/upload/UploadRule';
import { usePickedVideo } from '@/features/media/videos/usePickedVideo';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { useRefresh } from '@/ui/controls/useRefresh';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Pending } from '@/ui/feedback/Pending';
import { SpinnerInPlace } from '@/ui/feedback/SpinnerInPlace';
import { StatusLine } from '@/ui/feedback/StatusLine';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { ReelCardSkeleton } from '@/ui/reels/ReelCardSkeleton';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { MatchVideoPreview } from './MatchVideoPreview';
import { useOwnMatchVideo } from './useOwnMatchVideo';

declare module '@/core/navigation/routes' {
  interface Routes {
    MatchVideoScreen: undefined;
  }
}

const SIZE = { width: 120, height: 180 };

const rules: TextKey[] = [
  'The video should be a promotion for yourself, describing who you are and what you are looking for.',
  'For best result use a video with portrait format.',
  'Videos may not include unappropriate material such as nudity or children.',
  'Match videos must follow the terms of use. Any violation may result in a permanent ban.',
  'Your match video must be a video of yourself, to promote yourself to other members.',
];

export function MatchVideoScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { data, error, refetch } = useQuery(ME_MATCH_VIDEO);
  const { video, status: pickStatus, failures, selectVideo, removeVideo } = usePickedVideo();
  const { handlePublish, uploading, uploadError, handleDelete } = useOwnMatchVideo(video, removeVideo);
  const refreshControl = useRefresh(() => refetch());
  const status = uploading ? 'Uploading...' : pickStatus;
  useProfilePhotoFirst();

  function videoSlot() {
    const held = data?.meMatchVideo;
    if (held) return <MatchVideoPreview {...SIZE} source={held.url ?? ''} onRemove={handleDelete} />;
    if (video)
      return (
        <MatchVideoPreview {...SIZE} source={video.uri} onRemove={uploading ? undefined : removeVideo} />
      );
    if (!data) return <Pending error={error} onRetry={() => refetch()} />;
    return (
      <ReelCardSkeleton {...SIZE} text={t('Select video')} showPulse onPress={() => selectVideo('Library')} />
    );
  }

  return (
    <HeroScreen
      picture={picture}
      title={t('My Match Video')}
      overlay={<PublishButton ready={!!video} uploading={uploading} onPress={handlePublish} />}
    >
      <ScrollScreen refreshControl={refreshControl}>
        <Col alignItems="center" rowGap={14}>
          <StyledText align="center">
            {t(
              'Your match video is a short video that will be shown in the matching along with your profile photo.',
            )}
          </StyledText>
          {videoSlot()}
          {video && !status && (
            <StyledText size={14} color={colors.blue} align="center">
              {t('Press publish at top right to upload video.')}
            </StyledText>
          )}
          <StatusLine status={status} />
          {[uploadError, ...failures].map((failure, place) =>
            failure ? <ErrorAlert key={place} error={failure} /> : null,
          )}
        </Col>
        <Paper padding={15} style={styles.rules}>
          {rules.map((text) => (
            <UploadRule key={text} text={text} />
          ))}
        </Paper>
      </ScrollScreen>
    </HeroScreen>
  );
}

function useProfilePhotoFirst() {
  const me = useMe();
  const close = useClose();
  useEffect(() => {
    if (me && !me.profilePhotoUploadId) close.andThen(() => openModal('PhotoModal', { type: 'profile' }));
  }, [me, close]);
}

type PublishProps = { ready: boolean; uploading: boolean; onPress: () => void };

/** On a ground of its own, since neither of its colours can be read on the picture. */
function PublishButton({ ready, uploading, onPress }: PublishProps) {
  const { t } = useLocale();
  const { colors, screenBg } = useTheme();
  return (
    <Touchable
      aria-label={t('Publish')}
      style={[styles.publish, { backgroundColor: screenBg }]}
      onPress={onPress}
    >
      <Ground color={screenBg}>
        <SpinnerInPlace loading={uploading}>
          <StyledText weight={700} color={ready ? colors.primary : colors.gray}>
            {t('Publish')}
          </StyledText>
        </SpinnerInPlace>
      </Ground>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  rules: { gap: 12 },
  publish: {
    position: 'absolute',
    top: 41,
    right: 72,
    minWidth: 90,
    minHeight: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
