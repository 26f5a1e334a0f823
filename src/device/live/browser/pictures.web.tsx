import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { playMedia, useSoundAllowed } from '@/device/media/playback.web';
import { VideoPlayer } from '@/device/media/video/VideoPlayer';
import type { Visit } from './visit.web';

function usePlaying<Element extends HTMLMediaElement>(stream: MediaStream) {
  const element = useRef<Element>(null);
  useEffect(() => {
    if (element.current) element.current.srcObject = stream;
    playMedia(element.current);
  }, [stream]);
  return element;
}

const fill = { position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' } as const;

function Moving({ stream, whose }: { stream: MediaStream; whose: 'own' | 'other' }) {
  const element = usePlaying<HTMLVideoElement>(stream);
  return (
    <video
      ref={element}
      data-testid={`${whose}-picture`}
      autoPlay
      muted
      playsInline
      disablePictureInPicture
      style={{ ...fill, transform: whose === 'own' ? 'scaleX(-1)' : undefined }}
    />
  );
}

/** Apart from the picture: a video element stays silent until it has a frame, and the camera may be off. */
function Sound({ stream }: { stream: MediaStream }) {
  const element = usePlaying<HTMLAudioElement>(stream);
  return <audio ref={element} data-testid="other-sound" />;
}

export function OwnPicture({ visit }: { visit: Visit }) {
  const camera = useStore(visit.media, ({ own }) => own.camera);
  return camera && <Moving stream={camera} whose="own" />;
}

export function OtherPicture({ visit }: { visit: Visit }) {
  const { other, clip } = useStore(visit.media);
  const cameraOn = useStore(visit.state, (state) => state.other?.camera);
  const soundAllowed = useSoundAllowed();

  if (clip) return <VideoPlayer source={clip} playing loop style={StyleSheet.absoluteFill} />;
  return (
    <>
      {cameraOn && other?.camera && <Moving stream={other.camera} whose="other" />}
      {soundAllowed && other?.microphone && <Sound stream={other.microphone} />}
    </>
  );
}
