import type { Recording, RecordSound } from './recordSound.types';

// Left to itself a browser writes WebM. One that cannot write this type fails to start.
const FORMAT = { mimeType: 'audio/mp4', audioBitsPerSecond: 64_000 };

const openMicrophone = () =>
  navigator.mediaDevices.getUserMedia({ audio: true }).catch((error: unknown) => {
    if (error instanceof DOMException && error.name === 'NotAllowedError') return undefined;
    throw error;
  });

const release = (microphone: MediaStream) => microphone.getTracks().forEach((track) => track.stop());

function recordFrom(microphone: MediaStream): Recording {
  const recorder = new MediaRecorder(microphone, FORMAT);
  // The recorder also ends by itself, when its microphone is unplugged.
  const ended = new Promise<{ file: Blob; end: number }>((resolve) => {
    recorder.addEventListener('dataavailable', ({ data }) => resolve({ file: data, end: performance.now() }));
  });
  // In one piece: the header of a file written in slices says 0 seconds.
  recorder.start();
  const start = performance.now();

  function finish() {
    recorder.stop();
    release(microphone);
    return ended;
  }

  return {
    async stop() {
      const { file, end } = await finish();
      return file.size > 0 ? { uri: URL.createObjectURL(file), duration: end - start } : undefined;
    },
    discard: async () => void (await finish()),
  };
}

export const recordSound: RecordSound = async () => {
  const microphone = await openMicrophone();
  if (!microphone) return undefined;
  try {
    return recordFrom(microphone);
  } catch (error) {
    release(microphone);
    throw error;
  }
};
