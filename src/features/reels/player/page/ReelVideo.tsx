import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import PlayIcon from 'react-native-heroicons/solid/PlayIcon';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { CurrentVideoContext } from '@/core/holders';
import { useLocale } from '@/core/language/useLocale';
import { useUnderCard } from '@/core/members/useUnderCard';
import { useVideoStatus, type VideoHandle } from '@/device/media/video/videoHandle';
import { VideoPlayer } from '@/device/media/video/VideoPlayer';
import { Touchable } from '@/ui/controls/Touchable';

type Props = { url: string; handle: VideoHandle; muted: boolean; mayStart: boolean; inView: boolean };

/** The video of the reel in view, or of the next, which only loads. It starts by itself once; after another screen has covered it, it waits for a tap. */
export function ReelVideo({ url, handle, muted, mayStart, inView }: Props) {
  const hasFailed = useVideoStatus(handle, 'hasFailed');
  const [failedAhead, setFailedAhead] = useState(false);
  if (hasFailed && !inView && !failedAhead) setFailedAhead(true);
  return (
    <>
      <VideoPlayer
        // Whoever comes to a video that could not be loaded ahead finds it tried again.
        key={inView && failedAhead ? 'again' : 'first'}
        source={url}
        loop
        muted={muted}
        handle={handle}
        style={StyleSheet.absoluteFill}
      />
      {inView && (
        <>
          <StartOnce handle={handle} mayStart={mayStart} />
          <RestUnderCard handle={handle} />
          <TapToPause handle={handle} />
        </>
      )}
    </>
  );
}

// By the handle and not by a property: a frozen screen isn't redrawn when it loses the focus.
function StartOnce({ handle, mayStart }: Pick<Props, 'handle' | 'mayStart'>) {
  const { currentVideoRef } = use(CurrentVideoContext);
  const hasStarted = useRef(false);
  useFocusEffect(() => {
    currentVideoRef.current = handle;
    if (mayStart && !hasStarted.current) handle.play();
    hasStarted.current = mayStart;
    return handle.pause;
  });
  return null;
}

function RestUnderCard({ handle }: { handle: VideoHandle }) {
  const navigation = useNavigation();
  const isCovered = useUnderCard();
  useEffect(() => {
    if (!isCovered || !handle.getStatus().isPlaying) return;
    handle.pause();
    return () => {
      if (navigation.isFocused()) handle.play();
    };
  }, [isCovered, handle, navigation]);
  return null;
}

function TapToPause({ handle }: { handle: VideoHandle }) {
  const { t } = useLocale();
  const isPlaying = useVideoStatus(handle, 'isPlaying');
  const [pausedByTap, setPausedByTap] = useState(false);

  function toggle() {
    const status = handle.getStatus();
    if (!status.isLoaded) return;
    setPausedByTap(status.isPlaying);
    if (status.isPlaying) handle.pause();
    else handle.play();
  }

  return (
    <Touchable
      activeOpacity={1}
      aria-label={t(isPlaying ? 'Pause' : 'Play')}
      onPress={toggle}
      style={styles.page}
    >
      {pausedByTap && !isPlaying && (
        <Animated.View testID="play-sign" entering={ZoomIn} exiting={ZoomOut}>
          <PlayIcon size={80} color="white" opacity={0.6} />
        </Animated.View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', outlineOffset: -2 },
});
