import { useQuery } from '@apollo/client/react';
import { VIDEO } from '@/api/main/uploads';
import { useClose } from '@/core/navigation/useClose';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Pending } from '@/ui/feedback/Pending';
import { useDialogWidth } from '@/ui/layout/windowSize';
import { VideoCard } from './VideoCard';

type Props = { uploadId: string };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    VideoModal: Props;
  }
}

export function VideoModal({ uploadId }: Props) {
  const close = useClose();
  const height = useDialogWidth() / 1.5;
  // Never from the cache: the video may have been deleted since, or access to it removed.
  const { data, error, refetch } = useQuery(VIDEO, { variables: { uploadId }, fetchPolicy: 'network-only' });
  const placeholder = data ? (
    <ErrorAlert error="Video not found." />
  ) : (
    <Pending error={error} onRetry={() => refetch()} />
  );
  return <VideoCard url={data?.video?.url} height={height} placeholder={placeholder} onClose={close} />;
}
