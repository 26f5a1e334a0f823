import { answersDrawn } from '@test/answers';
import { render, waitFor } from '@testing-library/react';
import lottie from 'lottie-web/build/player/lottie_light';
import { appLogger } from '@/device/log';
import { Animation } from './Animation';
import { LottieAnimation } from './LottieAnimation';

const mockPlayer = { play: jest.fn(), setSpeed: jest.fn(), destroy: jest.fn() };
jest.unmock('@/device/views/LottiePlayer');
jest.mock('lottie-web/build/player/lottie_light', () => ({ loadAnimation: jest.fn(() => mockPlayer) }));
beforeEach(() => jest.clearAllMocks());

const box = { autoPlay: true, loop: false, width: 40, height: 40 };

test('plays the named document once, however often the screen redraws', async () => {
  const { rerender } = render(<LottieAnimation animationName="jackpot" {...box} speed={2} />);
  await waitFor(() => expect(mockPlayer.play).toHaveBeenCalled());
  rerender(<LottieAnimation animationName="jackpot" {...box} speed={2} margin={-10} />);
  await answersDrawn();

  expect(jest.mocked(lottie.loadAnimation).mock.calls).toMatchObject([
    [{ loop: false, animationData: { w: 472, fr: 60, op: 180 } }],
  ]);
  expect(mockPlayer.setSpeed).toHaveBeenCalledWith(2);
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
});

test('starts after a moment without autoPlay', async () => {
  const shownAt = Date.now();
  render(<LottieAnimation animationName="hotlike" {...box} autoPlay={false} />);

  await waitFor(() => expect(mockPlayer.play).toHaveBeenCalled());
  expect(Date.now() - shownAt).toBeGreaterThanOrEqual(200);
});

test('a player that leaves while it loads is destroyed unplayed', async () => {
  render(<LottieAnimation animationName="heart" {...box} />).unmount();

  await waitFor(() => expect(mockPlayer.destroy).toHaveBeenCalled());
  expect(mockPlayer.play).not.toHaveBeenCalled();
});

test('a failed load is logged and leaves the box with its size and margins', async () => {
  const source = () => Promise.reject(new Error('offline'));
  const { container } = render(<Animation source={source} {...box} margin={-10} marginTop={0} />);

  await waitFor(() => expect(appLogger.error).toHaveBeenCalled());
  expect(container.firstChild).toHaveStyle({ width: '40px', marginLeft: '-10px', marginTop: '0px' });
  expect(container.firstChild).toHaveAttribute('aria-hidden', 'true');
});
