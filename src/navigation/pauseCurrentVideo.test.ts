import type { VideoHandle } from '@/core/holders';
import { pauseCurrentVideo } from './pauseCurrentVideo';

const player = (isLoaded: boolean, isPlaying: boolean) => ({
  getStatus: async () => ({ isLoaded, isPlaying }),
  pause: jest.fn(async () => {}),
});

test.each([
  ['playing', player(true, true), 1],
  ['paused', player(true, false), 0],
  ['not loaded', player(false, true), 0],
  ['of a closed screen', { ...player(true, true), getStatus: () => Promise.reject(new Error('gone')) }, 0],
])('a video that is %s', async (_, video, pauses) => {
  await pauseCurrentVideo({ current: video });
  expect(video.pause).toHaveBeenCalledTimes(pauses);
});

test('pauses the player that is current when the status arrives', async () => {
  const [first, second] = [player(true, true), player(true, true)];
  const slot: { current: VideoHandle } = { current: first };
  const pausing = pauseCurrentVideo(slot);
  slot.current = second;
  await pausing;
  expect(first.pause).not.toHaveBeenCalled();
  expect(second.pause).toHaveBeenCalled();
});
