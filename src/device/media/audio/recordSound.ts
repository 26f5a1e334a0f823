import {
  AudioModule,
  type AudioRecorder,
  RecordingPresets,
  requestRecordingPermissionsAsync,
  setAudioModeAsync,
} from 'expo-audio';
import { File } from 'expo-file-system';
import type { RecordSound } from './recordSound.types';

// Every call sets the whole mode, so the app's mixing with other apps is said again.
const allowRecording = (allowsRecording: boolean) =>
  setAudioModeAsync({ allowsRecording, playsInSilentMode: true, interruptionMode: 'mixWithOthers' });

async function release(recorder: AudioRecorder) {
  recorder.release();
  await allowRecording(false);
}

/** What Android answers to a stop, though the library's types leave it out. No `url`: no sound was written. */
type Stopped = { durationMillis: number; url?: string };

async function finish(recorder: AudioRecorder) {
  try {
    // Not the recorder's own `uri`, which also names a file that was never finished.
    const { url, durationMillis } = (await recorder.stop()) as unknown as Stopped;
    return url ? { uri: url, duration: durationMillis } : undefined;
  } finally {
    await release(recorder);
  }
}

export const recordSound: RecordSound = async () => {
  if (!(await requestRecordingPermissionsAsync()).granted) return undefined;
  await allowRecording(true);

  const preset = RecordingPresets.HIGH_QUALITY;
  const recorder = new AudioModule.AudioRecorder({ ...preset, ...preset?.android });
  try {
    await recorder.prepareToRecordAsync(preset);
    recorder.record();
  } catch (error) {
    await release(recorder);
    throw error;
  }

  return {
    stop: () => finish(recorder),
    async discard() {
      const clip = await finish(recorder);
      if (clip) new File(clip.uri).delete();
    },
  };
};
