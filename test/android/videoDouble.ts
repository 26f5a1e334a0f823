import { useState } from 'react';

type Listener = (event: object) => void;

function createPlayer() {
  const listeners = new Map<string, Listener>();
  const emit = (name: string, event: object) => listeners.get(name)?.(event);
  return {
    status: 'loading',
    duration: 0,
    emit,
    play: () => emit('playingChange', { isPlaying: true }),
    pause: () => emit('playingChange', { isPlaying: false }),
    addListener(name: string, listener: Listener) {
      listeners.set(name, listener);
      return { remove: () => listeners.delete(name) };
    },
  };
}

export const VideoView = 'VideoView';
export const useVideoPlayer = () => useState(createPlayer)[0];
