import type { Signal } from '../../../src/device/live/browser/signals';

/** A browser's place in a call, for as long as its line is open. */
export type Seat = { id: string; pass: VideoPass; tell: (signal: Signal) => void };

/** What a token of the video service stands for. */
export type VideoPass = {
  token: string;
  /** A stream's channel, or the chat of a call between two. */
  callId: string;
  memberId: string;
  role: 'host' | 'viewer' | 'partner';
  /** What a viewer is shown where no browser sends: the `path` of a `sampleClip`. */
  clipPath?: string;
  revoked: boolean;
};
