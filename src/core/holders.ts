import { createContext, type RefObject } from 'react';
import type { VideoHandle } from '@/device/media/video/videoHandle';
import { onReset } from './stores/reset';

// Cells that the whole app shares for one run. Writing one redraws nothing: readers look when they act.

const cell = <Value>(current: Value): RefObject<Value> => ({ current });

/** The member id last handed to install attribution. */
const singularUserId = cell<string | null>(null);
onReset(() => (singularUserId.current = null));

export const AppContext = createContext({ singularUserId });

export const CurrentVideoContext = createContext({
  currentVideoRef: cell<VideoHandle | null>(null),
});

const lastInterstitialAdShowedDate = cell<Date | null>(null);
onReset(() => (lastInterstitialAdShowedDate.current = null));

export const AdContext = createContext({ lastInterstitialAdShowedDate });
