import { useEffect, useRef, useState } from 'react';
import { showToast } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { recordSound } from '@/device/media/audio/recordSound';
import type { Recording } from '@/device/media/audio/recordSound.types';

const logAs = (tag: string) => (error: unknown) => appLogger.debug(tag, error);

const discard = (recording: Recording | undefined) =>
  void recording?.discard().catch(logAs('Failed to discard recording'));

/** One clip at a time. A recording that runs when its owner goes is dropped. */
export function useRecorder(unsent?: string) {
  const isMounted = useIsMounted();
  const [attempt] = useOneAtATime();
  const running = useRef<Recording>(undefined);
  const [isRecording, setIsRecording] = useState(false);
  const [clip, setClip] = useState<{ uri: string; duration?: number } | undefined>(
    unsent ? { uri: unsent } : undefined,
  );

  useEffect(
    () => () => {
      discard(running.current);
      running.current = undefined;
      setIsRecording(false);
    },
    [],
  );

  async function startRecording() {
    const recording = await recordSound();
    if (!isMounted()) return discard(recording);
    if (!recording) return showToast('Permissions not granted', 'error');
    running.current = recording;
    setClip(undefined);
    setIsRecording(true);
  }

  async function stopRecording(recording: Recording) {
    running.current = undefined;
    setIsRecording(false);
    setClip(await recording.stop());
  }

  const toggle = () =>
    void attempt(() =>
      running.current
        ? stopRecording(running.current).catch(logAs('Failed to stop recording'))
        : startRecording().catch(logAs('Failed to start recording')),
    );

  return { isRecording, clip, toggle };
}
