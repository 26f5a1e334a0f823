import { press, pressBack, renderApp, signIn } from '@test/android/bed';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AudioModule, createAudioPlayer, requestRecordingPermissionsAsync } from 'expo-audio';
import { openModal } from '@/core/navigation/dialogs';
import { recordSound } from '@/device/media/audio/recordSound';

const askForMicrophone: jest.Mock = jest.mocked(requestRecordingPermissionsAsync);
const newRecorder = AudioModule.AudioRecorder as unknown as jest.Mock;
const newPlayer: jest.Mock = jest.mocked(createAudioPlayer);
const recorder = () => newRecorder.mock.results.at(-1)?.value;
const player = () => newPlayer.mock.results.at(-1)?.value;
const report = (status: object) => player().addListener.mock.lastCall[1](status);

async function open() {
  const callback = jest.fn(async (_uri: string) => true);
  await signIn();
  renderApp();
  openModal('AudioModal', { chat: { _id: 'chat' }, callback });
  return callback;
}

async function record() {
  await press('Tap to Record');
  await press(/^Recording/);
  await screen.findByText('Tap to Record New');
  await waitFor(() => expect(newPlayer).toHaveBeenCalledWith(recorder().uri));
}

test('a clip shows its length, plays, and stays for another try until it has gone', async () => {
  const callback = await open();
  await record();
  expect(recorder().release).toHaveBeenCalledTimes(1);
  await screen.findByText('3s');

  await press('Play');
  await waitFor(() => expect(player().play).toHaveBeenCalled());
  report({ playing: true, duration: 2.49 });
  await screen.findByRole('button', { name: 'Stop' });
  await screen.findByText('2s');
  report({ playing: true, didJustFinish: true, duration: 2.49 });
  await screen.findByRole('button', { name: 'Play' });

  callback.mockResolvedValueOnce(false);
  await press('Send');
  await press('Send');
  await waitFor(() => expect(player().release).toHaveBeenCalledTimes(1));
  expect(callback.mock.calls).toEqual([[recorder().uri], [recorder().uri]]);
});

test('a double tap starts a recording without ending it', async () => {
  await open();
  const tap = (timestamp: number) =>
    fireEvent.press(screen.getByRole('button'), { nativeEvent: { pageX: 195, pageY: 440, timestamp } });
  await screen.findByText('Tap to Record');
  tap(1000);
  await screen.findByText('Recording...');
  tap(1400);
  expect(recorder().stop).not.toHaveBeenCalled();
  tap(4000);
  await screen.findByText('Tap to Record New');
});

test('a held clip outlives a refusal and a start that fails, and goes once a recording runs', async () => {
  await open();
  await record();

  askForMicrophone.mockResolvedValueOnce({ granted: false });
  await press('Tap to Record New');
  await screen.findByText('Permissions not granted');

  const busy = { prepareToRecordAsync: () => Promise.reject(new Error('In use')), release: jest.fn() };
  newRecorder.mockImplementationOnce(() => busy);
  await press('Tap to Record New');
  await waitFor(() => expect(busy.release).toHaveBeenCalled());
  expect(screen.getByText('Send')).toBeTruthy();

  await press('Tap to Record New');
  await screen.findByText('Recording...');
  expect(screen.queryByText('Send')).toBeNull();
});

test('a recording that is stopped before any sound was written gives no clip', async () => {
  const recording = await recordSound();
  recorder().stop.mockResolvedValue({ durationMillis: 20 });
  expect(await recording?.stop()).toBeUndefined();
});

test('a second tap during a start is ignored, and a start that outlasts the dialog frees the microphone', async () => {
  let allow = (_answer: object) => {};
  askForMicrophone.mockReturnValueOnce(new Promise((resolve) => (allow = resolve)));
  await open();
  await press('Tap to Record');
  await press('Tap to Record');
  expect(askForMicrophone).toHaveBeenCalledTimes(1);

  pressBack();
  await waitFor(() =>
    expect(screen.queryByText('Tap to Record', { includeHiddenElements: true })).toBeNull(),
  );
  allow({ granted: true });
  await waitFor(() => expect(recorder().release).toHaveBeenCalled());
  expect(recorder().stop).toHaveBeenCalledTimes(1);
});
