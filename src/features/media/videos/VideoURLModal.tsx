import { useWindowHeight } from '@/ui/layout/windowSize';
import { VideoCard } from './VideoCard';

type Props = { videoUrl: string };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    VideoURLModal: Props;
  }
}

export function VideoURLModal({ videoUrl }: Props) {
  const height = Math.min(useWindowHeight() - 160, 600);
  return <VideoCard url={videoUrl} height={height} />;
}
