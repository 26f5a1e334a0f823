import type { Ref } from 'react';

export type VideoStatus = {
  isLoaded: boolean;
  isPlaying: boolean;
  /** The video is missing, or the device cannot play it. */
  hasFailed: boolean;
  /** In milliseconds, once it is known. */
  duration: number | null;
  /** In milliseconds, renewed about four times a second. */
  position: number;
};

export const FAILED = { isLoaded: false, isPlaying: false, hasFailed: true };

export type Transport = { play: () => void; pause: () => void };

export type VideoSettings = {
  /** An address or a file's URI, or a clip carried with the app. */
  source: string | number;
  fit?: 'cover' | 'contain';
  loop?: boolean;
  muted?: boolean;
  /** The platform's own buttons. Without them, touches pass through the video. */
  controls?: boolean;
  /** Until then the video is transparent, so that a picture behind it shows. */
  onFirstFrame?: () => void;
};

/** A surface shows one source for life. */
export type VideoSurfaceProps = VideoSettings & {
  ref: Ref<Transport>;
  onStatus?: (change: Partial<VideoStatus>) => void;
};
