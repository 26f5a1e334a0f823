/*
 * Keeps two playback switches on the device, each restored only from a boolean.
 */
import { createDeviceStore } from './createDeviceStore';

export const useVideoStore = createDeviceStore('video-storage', { autoPlay: true, videosIsMuted: false });
