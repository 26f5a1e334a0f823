import { renderView } from '@test/bed';
import { act, fireEvent, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { wait } from '@/core/timers';
import { AutoCompleteTextInput } from './AutoCompleteTextInput';

const fetchData = jest.fn<Promise<string[]>, [string]>();
const onChange = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  fetchData.mockReset().mockImplementation(async (text) => [`${text}!`]);
  onChange.mockReset();
});
afterEach(() => jest.useRealTimers());

const renderField = (props?: ComponentProps<typeof AutoCompleteTextInput<string>>) =>
  renderView(<AutoCompleteTextInput minLength={2} fetchData={fetchData} onChange={onChange} {...props} />);

const field = () => screen.getByRole('textbox');
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const asked = () => fetchData.mock.calls.flat();
const offered = () => screen.queryAllByRole('button').map(({ textContent }) => textContent);
const isBusy = () => screen.queryByRole('progressbar') !== null;

async function enter(value: string, thenWait = 2000) {
  fireEvent.change(field(), { target: { value } });
  await pass(thenWait);
}

test('only a text that is long enough and has stood still for two seconds is looked up', async () => {
  renderField();
  await enter('b');
  expect(isBusy()).toBe(false);
  await enter('be', 1500);
  await enter('ber', 1999);
  expect([asked(), isBusy()]).toEqual([[], true]);
  await pass(1);
  expect([asked(), offered(), isBusy()]).toEqual([['ber'], ['ber!'], false]);

  await enter('b', 0);
  expect(offered()).toEqual([]);
});

test('an answer is remembered, also an empty one; a failure is not', async () => {
  renderField();
  fetchData.mockResolvedValueOnce([]).mockResolvedValueOnce(['found']).mockRejectedValueOnce(new Error());
  for (const text of ['ab', 'abc', 'abcd']) await enter(text);
  expect([offered(), isBusy()]).toEqual([[], false]);

  await enter('abc');
  expect(offered()).toEqual(['found']);
  await enter('ab');
  expect(offered()).toEqual([]);
  await enter('abcd');
  expect([asked(), offered()]).toEqual([['ab', 'abc', 'abcd', 'abcd'], ['abcd!']]);
});

test('a late answer for an older text is dropped', async () => {
  renderField();
  fetchData.mockImplementationOnce(() => wait(5000).then(() => ['late']));
  await enter('ab');
  await enter('abc', 6000);
  expect(offered()).toEqual(['abc!']);
});

test.each([
  [false, ''],
  [true, 'ab'],
])('with keepTextOnSelect %s, a choice and Enter leave "%s"', async (keepTextOnSelect, left) => {
  renderField({ keepTextOnSelect });
  await enter('ab');
  fireEvent.click(screen.getByRole('button'));
  expect(onChange.mock.calls).toEqual([['ab!']]);
  expect(field()).toHaveValue(left);

  await enter('ab');
  fireEvent.keyDown(field(), { key: 'Enter' });
  expect(field()).toHaveValue(left);
});

test('closing the keyboard empties the text and hides the list', async () => {
  const addListener = jest.spyOn(Keyboard, 'addListener');
  renderField({ keepTextOnSelect: true });
  await enter('ab');
  const [, onHidden] = addListener.mock.calls.find(([event]) => event === 'keyboardDidHide') ?? [];
  act(() =>
    onHidden?.({
      duration: 0,
      easing: 'keyboard',
      endCoordinates: { screenX: 0, screenY: 0, width: 0, height: 0 },
    }),
  );
  expect(field()).toHaveValue('');
  expect(offered()).toEqual([]);
});
