import { audioClick3, playSound } from './sounds';

const play = jest.spyOn(HTMLMediaElement.prototype, 'play');

beforeEach(() => play.mockReset().mockResolvedValue());

test('two quick clicks overlap on players of their own', () => {
  audioClick3();
  audioClick3();
  expect(new Set(play.mock.contexts).size).toBe(2);
});

test('an unknown sound plays nothing', () => {
  playSound(Number('99'));
  expect(play).not.toHaveBeenCalled();
});
