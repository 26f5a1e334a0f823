import { chatIn } from '@server/world/seed/seedChatKinds';
import { answersDrawn, member, press, renderView, sent, signIn, standIn } from '@test/bed';
import { openChat } from '@test/chats';
import { screen, waitFor, within } from '@testing-library/react';
import { translationConfig } from '@/core/language/translations';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';

const { control, world } = standIn;
const dialog = () => within(screen.getByRole('dialog'));

test('ignoring the other’s silence uncovers the own, and is kept on the device', async () => {
  const chat = chatIn(world, 'bothGhosting');
  await openChat(chat);
  await screen.findByText('Are you being ghosted?');
  await press('Ignore');
  await screen.findByText('Ghosting?');
  await waitFor(() => expect(localStorage.getItem('ghosting-storage')).toContain(chat._id));
});

test('a refused report is told and can be sent again', async () => {
  await openChat(chatIn(world, 'ghosted'));
  control.fail('reportGhosting', 'Not now.', 1);
  await press('Report Ghosting');
  await screen.findByText('Not now.');
  await answersDrawn();
  await press('Report Ghosting');
  await screen.findByText('You sent a ghosting report');
});

test('a chat is ended in the member’s own words, which outlast a refusal, and then reopened', async () => {
  await openChat(chatIn(world, 'reported'));
  await press('End Chat');
  await press('Write a message');
  await member.click(await screen.findByRole('textbox', { name: 'Write a message' }));
  await member.paste(' Bye 🔥 ');
  await press('Save');
  await screen.findByText('Bye 🔥');

  control.fail('endChat', 'Not now.', 1);
  await press('End Chat');
  await screen.findByText('Not now.');
  await answersDrawn();
  await press('End Chat');
  await screen.findByText('You ended the chat');
  expect(sent('endChat').map(({ variables }) => variables.message)).toEqual(['Bye :fire:', 'Bye :fire:']);
  expect(isModalOpen('EndChatModal')).toBe(false);

  await press('Open chat');
  await waitFor(() => expect(screen.queryByText('Chat ended')).toBeNull());
});

test('who has not ended the chat gets its options, and cannot reopen it', async () => {
  await openChat(chatIn(world, 'endedByPartner'));
  await screen.findByText(/^The chat was ended by \w/);
  expect(screen.queryByText('Open chat')).toBeNull();
  await member.click(screen.getByText('Options'));
  expect(isModalOpen('OptionsModal')).toBe(true);
});

test('a suggestion replaces the own words, and goes in English while the switch is off', async () => {
  await signIn();
  renderView(null);
  await translationConfig.changeLanguage('de');
  openModal('EndChatModal', { chat: chatIn(world, 'ghosting') });
  await press('Nachricht schreiben');
  await member.type(await screen.findByRole('textbox'), 'Ciao');
  await press('Speichern');
  await press('Vorschläge');
  await press('Ich beende diesen Chat jetzt. Alles Gute!');
  await member.click(await dialog().findByRole('checkbox'));
  await press('Chat beenden');
  await waitFor(() =>
    expect(sent('endChat')[0]?.variables.message).toBe('I will end this chat now. Best of luck to you!'),
  );
});
