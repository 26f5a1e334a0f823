import type { ReactNode } from 'react';
import type { StoreApi } from 'zustand';

/** Which call, and as who. `id` is a stream's channel, or the chat of a call between two. */
export type CallTerms = { id: string; token: string } & (
  | { role: 'host' | 'viewer' }
  | { role: 'partner'; partnerId: string }
);

export type CallMember = { id: string; name: string };

export type CallDevice = 'camera' | 'microphone';

/** Which devices are on. One that the member has refused is off. */
export type Switches = Record<CallDevice, boolean>;

export type CallState = Switches & {
  /** Whoever is put out of a stream counts as joined, and sees nothing: the stream's data says why. */
  status: 'joining' | 'joined' | 'failed';
  /** The host, or the partner, once their picture and sound can arrive. Known to our own call view only. */
  other?: Switches;
};

export const ALL_OFF: Switches = { camera: false, microphone: false };
export const JOINING: CallState = { status: 'joining', ...ALL_OFF };

/** One visit of a call. Its pictures fill the view that they are drawn in. */
export type Call = {
  state: StoreApi<CallState>;
  toggle: (device: CallDevice) => void;
  /** Frees camera and microphone, also in the middle of the join. It never fails, and may be called again. */
  leave: () => Promise<void>;
  renderOwn: () => ReactNode;
  /** The host or the partner, with their sound. */
  renderOther: (onLeave?: () => void) => ReactNode;
  /** The service's own view of a call between two, where it has one. */
  renderCall?: (onHangUp: () => void) => ReactNode;
};

/** Starts joining at once. `standInOrigin` is where browsers meet. */
export type JoinCall = (terms: CallTerms, member: CallMember, standInOrigin: string) => Call;
