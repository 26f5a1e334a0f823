import type { Switches } from '@/device/live/call.types';

/** What one browser tells another. A description is sent whole, with its candidates. */
export type Letter = { description: { type: 'offer' | 'answer'; sdp: string } } | { switches: Switches };

/** What the stand-in server tells a browser. A seat is one browser's place in a call. */
export type Signal =
  /** The newcomer makes the offer to each of `others`. A sample member's stream is a clip. */
  | { type: 'admitted'; others: string[]; clipPath?: string }
  | { type: 'letter'; from: string; letter: Letter }
  | { type: 'left'; seat: string }
  /** The token is not, or no longer, good for this call. */
  | { type: 'dismissed' };
