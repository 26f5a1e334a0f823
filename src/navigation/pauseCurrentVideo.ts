import type { RefObject } from 'react';
import type { VideoHandle } from '@/core/holders';
import { appLogger } from '@/device/log';

export async function pauseCurrentVideo(video: RefObject<VideoHandle | null>) {
  try {
    const status = await video.current?.getStatus();
    if (status?.isLoaded && status.isPlaying) await video.current?.pause();
  } catch (error) {
    // No fault: a player stays in the slot after its screen has closed.
    appLogger.debug('Error pausing current video', error);
  }
}
