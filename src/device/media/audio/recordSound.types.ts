/** A local file of MPEG-4 audio, and how long it was recorded for, in milliseconds. */
export type Clip = { uri: string; duration: number };

/** Either way of ending it frees the microphone. */
export type Recording = {
  /** Gives nothing when no sound was written. */
  stop(): Promise<Clip | undefined>;
  discard(): Promise<void>;
};

/** Starts a recording, or gives nothing when the member refuses the microphone. */
export type RecordSound = () => Promise<Recording | undefined>;
