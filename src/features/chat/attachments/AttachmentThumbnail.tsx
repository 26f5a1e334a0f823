/*
 * Draws a message's attachment as a square tile, picking one of four forms from its state:
 * expired, still processing, of a kind without preview, or a picture or video. While processing,
 * it polls until the upload is complete and then refetches the chat, whose fresh data turns the
 * tile into a preview. With blurring on, media from others stays covered until it is pressed.
 */
import { useApolloClient } from '@apollo/client/react';
import { StyleSheet, View } from 'react-native';
import PhotoIcon from 'react-native-heroicons/outline/PhotoIcon';
import VideoCameraIcon from 'react-native-heroicons/solid/VideoCameraIcon';
import { CHAT, MESSAGE_ATTACHMENTS } from '@/api/main/chats';
import type { MessageAttachment, MessageAttachmentsQuery } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { usePoll } from '@/core/client/usePoll';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useBlurImagesStore } from '@/core/stores/useBlurImagesStore';
import { Ground, OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { SECOND } from '@/model/dates';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  attachment: MessageAttachment;
  messageId: string;
  /** It is the member's own, and so never hidden. */
  sent: boolean;
};

/** The square that stands for a message's file. Its keys keep a recycled row from inheriting a poll or a picture. */
export function AttachmentThumbnail({ attachment, messageId, sent }: Props) {
  const { expired, uploadComplete, contentType } = attachment;
  // Expiry is tested first, so an upload that expired without ever completing is not polled for.
  if (expired) return <Expired />;
  if (!uploadComplete) return <Processing key={messageId} messageId={messageId} />;
  // "image/png" and "video/mp4" go on to the preview; "application/pdf" gets an empty tile that
  // cannot be pressed.
  if (!/^(image|video)/.test(contentType)) return <View style={styles.tile} />;
  return <Preview key={messageId} attachment={attachment} sent={sent} />;
}

function Expired() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View style={[styles.tile, { backgroundColor: colors.dark }]}>
      <Ground color={colors.dark}>
        <PhotoIcon size={50} color={colors.white} />
        <StyledText size={12} color={colors.white}>
          {t('Attachment expired')}
        </StyledText>
      </Ground>
    </View>
  );
}

/**
 * Looks at the first attachment only. An empty list counts as not complete, so the polling goes
 * on.
 */
const isComplete = ({ messageAttachments: [first] }: MessageAttachmentsQuery) => !!first?.uploadComplete;

function useCompletion(messageId: string) {
  const client = useApolloClient();
  // Shared by both polls below, so that they ask the same question, bypass the cache and stop on
  // the same condition.
  const question = {
    variables: { messageId },
    cached: false,
    until: isComplete,
    // The chat is refetched only when the upload is complete. The poll's answer is not shown
    // itself: the tile changes when the refetched chat passes down an attachment with
    // uploadComplete set.
    then: (answer: MessageAttachmentsQuery) => void (isComplete(answer) && refetchLive(client, [CHAT])),
  };
  // Five quick questions cover roughly the first 15 seconds, enough for a small file. The slower
  // poll runs beside them and has no limit of its own, so it ends with completion.
  usePoll(MESSAGE_ATTACHMENTS, { ...question, every: 3 * SECOND, times: 5 });
  // The message comes before its file, and a long video is on its way for minutes.
  usePoll(MESSAGE_ATTACHMENTS, { ...question, every: 20 * SECOND });
}

function Processing({ messageId }: { messageId: string }) {
  const { t } = useLocale();
  const { screenBg } = useTheme();
  useCompletion(messageId);

  return (
    <View style={[styles.tile, styles.waiting, { backgroundColor: screenBg }]}>
      <Ground color={screenBg}>
        <Spinner size="small" />
        <StyledText size={12}>{t('Processing...')}</StyledText>
      </Ground>
    </View>
  );
}

function Preview({ attachment, sent }: Omit<Props, 'messageId'>) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { contentType, url, thumbnailUrl, blurhash, uploadId } = attachment;
  const blurImages = useBlurImagesStore('blurImages');
  const revealedIds = useBlurImagesStore('viewImageIds');
  // Covered only if it came from someone else, blurring is on and this upload is not yet revealed.
  // With "a" revealed, a received "b" is still covered; an own "b" never is.
  const hidden = !sent && blurImages && !revealedIds.includes(uploadId);
  const isVideo = contentType.startsWith('video');

  function press() {
    // The first press on covered media only reveals it; a second one opens it. The store is read
    // through getState because a hook cannot be called in a handler.
    if (hidden) return useBlurImagesStore.getState().viewImage(uploadId);
    // Without an address for the full file there is nothing to open, so the press does nothing.
    if (!url) return;
    if (isVideo) openModal('VideoURLModal', { videoUrl: url });
    else openModal('ImageViewModal', { imageUrl: url });
  }

  // While covered, the picture gets no source and has only its blurhash to show. The tile also
  // drops its label then, so that the words of the strips are not replaced by "Photo" or "Video"
  // for a screen reader.
  return (
    <Touchable
      aria-label={hidden ? undefined : t(isVideo ? 'Video' : 'Photo')}
      activeOpacity={0.8}
      onPress={press}
      style={[styles.tile, { backgroundColor: colors.dark }]}
    >
      <Picture
        source={hidden || !thumbnailUrl ? null : { uri: thumbnailUrl }}
        blurhash={blurhash}
        fadeIn={1000}
        style={StyleSheet.absoluteFill}
      />
      {hidden && <View style={styles.veil} />}
      <OnPicture>
        {hidden && <Strip size={15} text="Press to view" />}
        {isVideo && (
          <View style={styles.badge}>
            <VideoCameraIcon size={20} color={colors.white} />
          </View>
        )}
        {hidden && (
          <Strip
            size={12}
            text="You can turn off blur in UI settings if you want to see images automatically"
          />
        )}
      </OnPicture>
    </Touchable>
  );
}

/**
 * Takes a text key and translates it here, so callers must not pass text that is already
 * translated.
 */
function Strip({ text, size }: { text: TextKey; size: number }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <View style={styles.strip}>
      <StyledText size={size} align="center" color={colors.white}>
        {t(text)}
      </StyledText>
    </View>
  );
}

/**
 * All forms of the tile share one fixed size, so a row keeps its height when processing gives way
 * to the preview.
 */
const styles = StyleSheet.create({
  tile: { width: 180, height: 180, alignItems: 'center', justifyContent: 'center', gap: 6 },
  waiting: { borderRadius: 8 },
  // White words need it on a bright picture.
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.35)' },
  badge: { padding: 10, borderRadius: 20, backgroundColor: 'black' },
  strip: { width: '90%', padding: 4, borderRadius: 6, backgroundColor: 'rgba(0,0,0,0.1)' },
});
