import { useState, useSyncExternalStore } from 'react';
import { createStore } from 'zustand';
import type { Transport, VideoStatus } from './VideoSurface.types';

const NO_VIDEO: VideoStatus = {
  isLoaded: false,
  isPlaying: false,
  hasFailed: false,
  duration: null,
  position: 0,
};

export function createVideoHandle() {
  const status = createStore(() => NO_VIDEO);
  let player: Transport | undefined;

  /** For `VideoPlayer` alone. Gives the way to part again. */
  function attach(transport: Transport) {
    player = transport;
    return () => {
      player = undefined;
      status.setState(NO_VIDEO);
    };
  }

  return {
    play: () => player?.play(),
    pause: () => player?.pause(),
    getStatus: status.getState,
    subscribe: status.subscribe,
    attach,
    /** For `VideoPlayer` alone. */
    report: (change: Partial<VideoStatus>) => status.setState(change),
  };
}

/** The remote control of one `VideoPlayer` at a time. Without a player it does nothing, and nothing is loaded. */
export type VideoHandle = ReturnType<typeof createVideoHandle>;

/** Stays the same, and redraws nothing. */
export function useVideoHandle() {
  const [handle] = useState(createVideoHandle);
  return handle;
}

/** Redraws its caller when this one field changes: call it in the small view that shows the field. */
export function useVideoStatus<Field extends keyof VideoStatus>(handle: VideoHandle, field: Field) {
  return useSyncExternalStore(handle.subscribe, () => handle.getStatus()[field]);
}
