import { answersDrawn, member, press, sent, standIn } from '@test/bed';
import { chatWith, openChat } from '@test/chats';
import { screen, waitFor } from '@testing-library/react';

const seeNo = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

async function write(text: string) {
  await member.click(await screen.findByPlaceholderText('Aa'));
  await member.paste(text);
}

beforeEach(async () => {
  await openChat(chatWith('jonas'));
  await write('Hi 🔥 ');
});

test('the text goes as typed, once for each wording, and a failure takes the tips away', async () => {
  await press('Press to analyze');
  await screen.findByText('AI mode: Flirty');
  await press('Press to analyze');
  await answersDrawn();
  expect(sent('chatAssist')).toMatchObject([{ variables: { message: 'Hi 🔥 ', mode: 'FLIRTY' } }]);

  standIn.control.fail('chatAssist', 'Out of ideas.');
  await write('you');
  await press('Press to analyze');
  await screen.findByText('Error getting AI response');
  await seeNo('AI chat coach tips:');
});

test('its dialog sets the tone, and switches it off', async () => {
  const openSettings = async () => member.click(await screen.findByRole('button', { name: 'Settings' }));
  await openSettings();
  await press('Flirty');
  await press('Poetic');
  await member.keyboard('{Escape}');
  await press('Press to analyze');
  await screen.findByText('AI mode: Poetic');
  expect(sent('chatAssist')[0]?.variables.mode).toBe('POETIC');

  await openSettings();
  await member.click(await screen.findByRole('switch', { name: 'AI chat coach' }));
  await seeNo('Press to analyze');
});
