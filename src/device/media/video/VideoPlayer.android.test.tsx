import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { createVideoHandle } from './videoHandle';
import { VideoPlayer } from './VideoPlayer';

const nativePlayer = () => screen.UNSAFE_getByProps({ surfaceType: 'textureView' }).props.player;

function become(state: string, fields: object = {}) {
  Object.assign(nativePlayer(), { status: state, ...fields });
  act(() => nativePlayer().emit('statusChange', {}));
}

test('the handle follows the player in milliseconds, and starts afresh with another source', () => {
  const video = createVideoHandle();
  render(<VideoPlayer source="file:///a.mp4" handle={video} playing />);
  become('readyToPlay', { duration: 4.5 });
  act(() => nativePlayer().emit('timeUpdate', { currentTime: 1.25 }));
  expect(video.getStatus()).toMatchObject({
    isLoaded: true,
    isPlaying: true,
    duration: 4500,
    position: 1250,
  });

  screen.rerender(<VideoPlayer source="file:///b.mp4" handle={video} />);
  expect(video.getStatus()).toMatchObject({ isLoaded: false, isPlaying: false, duration: null, position: 0 });
  become('error');
  expect(video.getStatus().hasFailed).toBe(true);
});

test('a video rests in the background, and goes on only if it was meant to play', () => {
  const video = createVideoHandle();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const playsIn = (state: 'active' | 'background') => {
    listen.mock.lastCall?.[1](state);
    return video.getStatus().isPlaying;
  };
  render(<VideoPlayer source="file:///a.mp4" handle={video} playing />);
  expect([playsIn('background'), playsIn('active')]).toEqual([false, true]);

  video.pause();
  screen.rerender(<VideoPlayer source="file:///a.mp4" handle={video} playing muted />);
  expect([playsIn('background'), playsIn('active')]).toEqual([false, false]);
});
