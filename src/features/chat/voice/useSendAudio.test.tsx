import { member, press, renderView, sent, signIn, standIn } from '@test/bed';
import { chatWith, openChat } from '@test/chats';
import { fileOf } from '@test/picks';
import { act, screen, waitFor } from '@testing-library/react';
import { isModalOpen } from '@/core/navigation/dialogs';
import { goBack, navigate } from '@/core/navigation/routes';
import { recordSound } from '@/device/media/audio/recordSound';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { Button } from '@/ui/controls/Button';
import { useSendAudio } from './useSendAudio';

jest.mock('@/device/media/audio/recordSound');
jest.mock('@/device/media/mediaPicker');
jest.mock('@/device/telemetry/productAnalytics');

const { control } = standIn;
const events = () => jest.mocked(productAnalytics.track).mock.calls.map(([name]) => name);

function Microphone({ uri }: { uri: string }) {
  const { sendAudio, loading } = useSendAudio();
  return <Button title={loading ? 'Busy' : 'Send'} onPress={() => sendAudio(uri, chatWith('jonas'))} />;
}

async function send(content: string) {
  jest.clearAllMocks();
  await signIn();
  renderView(<Microphone uri={fileOf(content)} />);
  await member.click(await screen.findByText('Send'));
}

test('a clip goes under the one name, whatever its address', async () => {
  await send('hello');
  await waitFor(() => expect(events()).toEqual(['message_audio_sent']));
  const attachments = [{ contentType: 'audio/mp4', contentLength: 5, fileName: 'file-audio.mp4' }];
  expect(sent('sendMessageToChat')).toMatchObject([{ variables: { args: { text: 'audio', attachments } } }]);
});

test.each<[string, string, string, () => void]>([
  ['an empty file', '', 'Could not get file size of selected media.', () => {}],
  ['a refused message', 'hello', 'Not now.', () => control.fail('sendMessageToChat', 'Not now.')],
  ['an answer other than 204', 'hello', 'Thanks.', () => control.answerUploads(200, 'Thanks.')],
  ['a lost post', 'hello', 'Failed to upload file', () => control.loseAnswer('storage')],
])('%s is told, and the button comes back', async (_, content, text, arrange) => {
  arrange();
  await send(content);
  await screen.findByText(text);
  await screen.findByText('Send');
  expect(events()).toEqual([]);
});

async function record() {
  const clip = { uri: fileOf('hello'), duration: 2000 };
  jest.mocked(recordSound).mockResolvedValue({ stop: async () => clip, discard: async () => {} });
  await press('Voice message');
  await press('Tap to Record');
  await press(/^Recording/);
  await press('Send');
}
const enterChat = (username: string) => act(() => navigate('ChatScreen', { chatId: chatWith(username)._id }));

test('a clip that fails after its chat was left waits there, and is sent as the same message', async () => {
  await openChat(chatWith('jonas'));
  control.lag('sendMessageToChat', 60_000);
  await record();
  await screen.findByText('Uploading...');
  await member.keyboard('{Escape}');
  await waitFor(() => expect(screen.queryByText('Uploading...')).toBeNull());
  act(goBack);
  control.clearFaults();
  control.answerUploads(500, 'Full.', 1);
  await screen.findByText('Full.');

  enterChat('nora');
  await record();
  await waitFor(() => expect(isModalOpen('AudioModal')).toBe(false));
  enterChat('jonas');
  await press('Voice message');
  await press('Send');
  await waitFor(() => expect(isModalOpen('AudioModal')).toBe(false));
  const [first, , last] = sent('sendMessageToChat').map(({ variables }) => variables);
  expect(last).toEqual(first);
});
