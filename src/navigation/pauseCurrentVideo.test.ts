import { createVideoHandle } from '@/device/media/video/videoHandle';
import { pauseCurrentVideo } from './pauseCurrentVideo';

test.each([
  ['playing', { isPlaying: true, closed: false }, 1],
  ['not yet playing', { isPlaying: false, closed: false }, 0],
  ['of a closed screen', { isPlaying: true, closed: true }, 0],
])('a video that is %s', (_, { isPlaying, closed }, pauses) => {
  const [video, pause] = [createVideoHandle(), jest.fn()];
  const close = video.attach({ play() {}, pause });
  video.report({ isPlaying });
  if (closed) close();

  pauseCurrentVideo({ current: video });
  expect(pause).toHaveBeenCalledTimes(pauses);
});
