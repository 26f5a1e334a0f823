import type { RefObject } from 'react';
import type { VideoHandle } from '@/device/media/video/videoHandle';

/** A video that has not begun is left alone: it may belong to the screen that is just opening. */
export function pauseCurrentVideo({ current: video }: RefObject<VideoHandle | null>) {
  if (video?.getStatus().isPlaying) video.pause();
}
