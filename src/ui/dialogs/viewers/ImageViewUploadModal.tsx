import { useQuery } from '@apollo/client/react';
import { PHOTO } from '@/api/main/uploads';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';
import { Col } from '@/ui/layout/Col';
import { ZoomableImage } from '@/ui/pictures/ZoomableImage';
import { ViewerFrame } from './ViewerFrame';

type Props = { uploadId: string };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    ImageViewUploadModal: Props;
  }
}

export function ImageViewUploadModal({ uploadId }: Props) {
  const { data, loading, error, refetch } = useQuery(PHOTO, { variables: { uploadId } });
  const url = data?.photo?.url;
  return (
    <ViewerFrame>
      {url ? (
        <ZoomableImage url={url} />
      ) : (
        <Col flex={1} alignItems="center" justifyContent="center">
          {loading ? (
            <Spinner />
          ) : (
            <ErrorAlert error={error ?? 'Photo not found.'} onRetry={() => refetch()} />
          )}
        </Col>
      )}
    </ViewerFrame>
  );
}
