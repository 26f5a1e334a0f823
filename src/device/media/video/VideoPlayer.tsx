import { useEffect, useRef } from 'react';
import { AppState, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { VideoHandle } from './videoHandle';
import { VideoSurface } from './VideoSurface';
import type { Transport, VideoSettings } from './VideoSurface.types';

type Props = VideoSettings & {
  /** Acts when it changes, so it doesn't undo a pause by the handle or the controls. */
  playing?: boolean;
  handle?: VideoHandle;
  style?: StyleProp<ViewStyle>;
};

/** Holds a decoder for as long as it is drawn, and rests while the app is in the background. */
export function VideoPlayer({ style, fit = 'cover', ...props }: Props) {
  const { source, controls } = props;
  return (
    <View aria-hidden={!controls} style={[styles.frame, !controls && styles.deaf, style]}>
      <Playback key={source} fit={fit} {...props} />
    </View>
  );
}

function Playback({ playing = false, handle, ...settings }: Omit<Props, 'style'>) {
  const surface = useRef<Transport>(null);
  const wanted = useRef(false);

  function run(on: boolean) {
    wanted.current = on;
    if (on) surface.current?.play();
    else surface.current?.pause();
  }

  useEffect(() => run(playing), [playing]);
  useEffect(() => handle?.attach({ play: () => run(true), pause: () => run(false) }), [handle]);
  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'background') surface.current?.pause();
      // With controls, the member may have paused it, and can start it again.
      else if (wanted.current && !settings.controls) surface.current?.play();
    });
    return () => listener.remove();
  }, [settings.controls]);

  // A frozen screen empties its refs, while its video goes on and must still obey.
  function keepSurface(transport: Transport | null) {
    if (transport) surface.current = transport;
  }

  return <VideoSurface ref={keepSurface} onStatus={handle?.report} {...settings} />;
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, deaf: { pointerEvents: 'none' } });
