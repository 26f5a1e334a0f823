import RetryIcon from 'react-native-heroicons/outline/ArrowPathIcon';
import CameraIcon from 'react-native-heroicons/outline/CameraIcon';
import FilmIcon from 'react-native-heroicons/outline/FilmIcon';
import PhotoIcon from 'react-native-heroicons/outline/PhotoIcon';
import { MAX_UPLOAD_SIZE_MB } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { audioMessage } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import {
  usePickImageCamera,
  usePickImageLibrary,
  usePickVideoLibrary,
} from '@/features/media/pickers/usePickers';
import { failedFile } from '@/features/media/upload/unsentFiles';
import { UploadDialog, type UploadDialogHead } from '@/features/media/upload/UploadDialog';
import { useMediaUpload } from '@/features/media/upload/useMediaUpload';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';
import { Col } from '@/ui/layout/Col';

type Props = { chat: { _id: string } };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    MessageAttachmentModal: Props;
  }
}

const rules: UploadDialogHead['rules'] = [
  { text: 'Message attachments may not include unappropriate or illegal material!' },
  { text: `Max media size is ${MAX_UPLOAD_SIZE_MB} MB. Media must be in JPG, PNG or MP4 format.` },
];

/** The ways to a file, first to one that has not gone. Each ends in sending it and closing the dialog. */
function useAttachmentSources(chatId: string) {
  const track = useTrack();
  const close = useClose();
  const library = usePickImageLibrary();
  const camera = usePickImageCamera();
  const videos = usePickVideoLibrary();
  const { upload, loading, validateError, uploadError, unsent } = useMediaUpload(
    'attachment',
    undefined,
    failedFile('attachment', { chatId }),
  );

  async function send(media: MediaData) {
    if (!(await upload(media, { chatId }))) return;
    close();
    audioMessage();
    track('message_attachment_sent');
  }

  return {
    loading,
    sources: [
      ...(unsent ? [{ title: 'Retry', Icon: RetryIcon, pick: () => send(unsent) } as const] : []),
      { title: 'Image from library', Icon: PhotoIcon, pick: () => library.pickImageLibrary(send) },
      { title: 'Photo with camera', Icon: CameraIcon, pick: () => camera.pickImageCamera(send) },
      { title: 'Video from library', Icon: FilmIcon, pick: () => videos.pickVideoLibrary(send) },
    ] as const,
    failures: [uploadError, validateError, library.validateError, camera.validateError, videos.validateError],
  };
}

export function MessageAttachmentModal({ chat }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [attempt] = useOneAtATime();
  const { loading, sources, failures } = useAttachmentSources(chat._id);

  const alerts = failures.filter(Boolean).map((failure, place) => <ErrorAlert key={place} error={failure} />);

  return (
    <UploadDialog
      title="Send image or video"
      rules={rules}
      failures={!loading && alerts.length > 0 && alerts}
    >
      <Col padding={0} paddingTop={8} alignItems="center">
        {loading ? (
          <Spinner />
        ) : (
          sources.map(({ title, Icon, pick }) => (
            <Button
              kind="primary"
              key={title}
              title={t(title)}
              icon={<Icon size={22} color={colors.white} />}
              width="100%"
              onPress={() => attempt(pick)}
            />
          ))
        )}
      </Col>
    </UploadDialog>
  );
}
