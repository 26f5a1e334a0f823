import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { LoopingVideoProps } from './LoopingVideo.types';

/** A silent clip that covers its box, unseen until its first frame. Its player is released with it. */
export function LoopingVideo({ source, playing, style }: LoopingVideoProps) {
  const [ready, setReady] = useState(false);
  const player = useVideoPlayer(source, (created) => {
    created.loop = true;
    created.muted = true;
  });
  useEffect(() => (playing ? player.play() : player.pause()), [player, playing]);

  return (
    <View style={[style, { opacity: ready ? 1 : 0, pointerEvents: 'none' }]}>
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="cover"
        // The default surface ignores opacity.
        surfaceType="textureView"
        onFirstFrameRender={() => setReady(true)}
        style={{ width: '100%', height: '100%' }}
      />
    </View>
  );
}
