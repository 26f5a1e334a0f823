import { useEffect } from 'react';
import { appLogger } from '@/device/log';
import { redraw } from '@/device/pictures/redraw.web';
import { CAMERA_QUALITY, PHOTO_ASPECT, type PickerAids } from './mediaPicker.types';

const openCamera = () =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user', width: 1920, height: 1440 } });

const closeCamera = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

export async function permitCamera() {
  if (!navigator.mediaDevices) throw new Error('This browser gives the page no camera.');
  try {
    closeCamera(await openCamera());
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotAllowedError') return false;
    throw error;
  }
}

/** Mirrored, as people know themselves. The photo is not. */
function viewfinderOf(video: HTMLVideoElement) {
  video.style.cssText = 'display: block; width: 100%; height: 100%; object-fit: cover; scale: -1 1';

  return function Viewfinder({ frozen }: { frozen: boolean }) {
    useEffect(() => {
      if (frozen) video.pause();
      else video.play().catch((error) => appLogger.error('The viewfinder did not start', error));
    }, [frozen]);
    return <div ref={(frame) => frame?.append(video)} style={{ position: 'absolute', inset: 0 }} />;
  };
}

/** The middle of the camera's picture, which is what the viewfinder shows. */
function middleOf({ width, height }: ImageBitmap) {
  const surplus = width / height / (PHOTO_ASPECT[0] / PHOTO_ASPECT[1]);
  const size = { width: Math.min(1, 1 / surplus), height: Math.min(1, surplus) };
  return { x: (1 - size.width) / 2, y: (1 - size.height) / 2, ...size };
}

async function showStream(srcObject: MediaStream) {
  const video = Object.assign(document.createElement('video'), { srcObject, muted: true, playsInline: true });
  await video.play();
  return video;
}

export async function takePhoto({ aim }: PickerAids) {
  const stream = await openCamera();
  try {
    const video = await showStream(stream);
    if (!(await aim(viewfinderOf(video)))) return undefined;

    const frame = await createImageBitmap(video);
    const { blob } = await redraw(frame, {
      area: middleOf(frame),
      type: 'image/jpeg',
      quality: CAMERA_QUALITY,
    });
    return { uri: URL.createObjectURL(blob) };
  } finally {
    closeCamera(stream);
  }
}

const FILMING = { video: { facingMode: 'user', width: 720, height: 960 }, audio: true };

// Left to choose, Chromium puts VP9 into its MP4, which not every phone plays.
const H264 = 'video/mp4;codecs=avc1,opus';

export async function recordVideo({ aim }: PickerAids) {
  const stream = await navigator.mediaDevices.getUserMedia(FILMING);
  try {
    const recorder = new MediaRecorder(stream, {
      mimeType: MediaRecorder.isTypeSupported(H264) ? H264 : 'video/mp4',
    });
    const film = new Promise<Blob>((resolve) =>
      recorder.addEventListener('dataavailable', ({ data }) => resolve(data)),
    );
    // In one piece: the header of a file written in slices says 0 seconds.
    const kept = await aim(viewfinderOf(await showStream(stream)), () => recorder.start());
    recorder.stop();
    return kept ? { uri: URL.createObjectURL(await film) } : undefined;
  } finally {
    closeCamera(stream);
  }
}
