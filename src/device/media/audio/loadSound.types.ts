export type SoundStatus = {
  isPlaying: boolean;
  /** The file is missing, or the device cannot play it. */
  hasFailed: boolean;
  /** In milliseconds, once it is known. */
  duration?: number;
};

export type Sound = {
  /** A sound that is still loading starts as soon as it can. */
  playFromStart(): Promise<void>;
  stop(): void;
  /** Silences it for good. No status follows. */
  unload(): void;
};

export type LoadSound = (url: string, onStatus: (status: SoundStatus) => void) => Sound;

/** For a length that is not known, platforms say 0, NaN or Infinity. */
export const durationOf = (seconds: number) =>
  seconds > 0 && seconds < Infinity ? seconds * 1000 : undefined;
