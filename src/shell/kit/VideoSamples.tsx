/*
 * Shows two players of one clip: the first is driven from outside through a handle, the second by
 * its own controls. The handle also feeds the play button and the progress line, which read the
 * player's status and keep no copy of it.
 */
import clip from '@assets/login/bgVideo.mp4';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useVideoHandle, useVideoStatus, type VideoHandle } from '@/device/media/video/videoHandle';
import { VideoPlayer } from '@/device/media/video/VideoPlayer';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { Choice, Section } from './Section';

export function VideoSamples() {
  // Off at first, so no player is mounted until asked for.
  const [shown, setShown] = useState(false);
  const [muted, setMuted] = useState(false);
  // Created above the players, so the button and progress line can hold it while the players come
  // and go.
  const video = useVideoHandle();
  return (
    <Section title="Videos">
      <Row rowGap={5}>
        <Choice title="Show videos" chosen={shown} onPress={() => setShown(!shown)} />
        <PlayButton video={video} />
        <Choice title="Mute" chosen={muted} onPress={() => setMuted(!muted)} />
      </Row>
      {shown && (
        <Row width="100%" wrap="nowrap" colGap={10}>
          <VideoPlayer source={clip} handle={video} playing loop muted={muted} style={styles.video} />
          <VideoPlayer source={clip} fit="contain" controls style={styles.video} />
        </Row>
      )}
      <Progress video={video} />
    </Section>
  );
}

function PlayButton({ video }: { video: VideoHandle }) {
  const isPlaying = useVideoStatus(video, 'isPlaying');
  return <Choice title={isPlaying ? 'Pause' : 'Play'} onPress={isPlaying ? video.pause : video.play} />;
}

/**
 * Takes milliseconds: 12340 gives "12.3".
 */
const seconds = (time: number) => (time / 1000).toFixed(1);

/**
 * Draws nothing while the duration is null. The test is against null, so a duration of 0 would
 * still be drawn.
 */
function Progress({ video }: { video: VideoHandle }) {
  const position = useVideoStatus(video, 'position');
  const duration = useVideoStatus(video, 'duration');
  return duration !== null && <StyledText>{`${seconds(position)} of ${seconds(duration)} s`}</StyledText>;
}

const styles = StyleSheet.create({ video: { flex: 1, height: 180, borderRadius: 12 } });
