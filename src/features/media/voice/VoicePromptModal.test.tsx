import { Blob } from 'node:buffer';
import { URL as NodeUrl } from 'node:url';
import german from '@server/lang/de.json';
import { member, passUntilSent, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { closeAllModals, isModalOpen, openModal, useDialogs } from '@/core/navigation/dialogs';
import { recordSound } from '@/device/media/audio/recordSound';
import { DEFAULT_VOICE_PROMPT, voicePrompts } from './voicePrompts';

jest.mock('@/device/media/audio/recordSound');

async function record() {
  const clip = { uri: NodeUrl.createObjectURL(new Blob(['a voice'])), duration: 4000 };
  jest.mocked(recordSound).mockResolvedValue({ stop: async () => clip, discard: async () => {} });
  await signIn();
  renderApp();
  await press('My Voice Recordings');
  await member.click(await screen.findByLabelText('Add: Voice recordings'));
  await press('Tap to Record');
  await press('Tap to stop');
}

test('the questions are in order, each once and with its German', () => {
  const lowered = voicePrompts.map((question) => question.toLowerCase());
  expect([...new Set(lowered)].sort()).toEqual(lowered);
  expect([voicePrompts.length, voicePrompts.indexOf(DEFAULT_VOICE_PROMPT)]).toEqual([63, 9]);
  expect(voicePrompts.filter((question) => !(question in german))).toEqual([]);
});

test('a refused recording is kept for another try, then listed, and can be deleted', async () => {
  await record();
  await press(DEFAULT_VOICE_PROMPT);
  await press('Home to me is');
  standIn.control.fail('uploadVoicePrompt', 'Not now.', 1);
  await press('Save');
  await screen.findByText('Not now.');

  await press('Save');
  await passUntilSent('meVoicePrompts', 2);
  await waitFor(() => expect(useDialogs.getState()).toEqual([]));
  await screen.findByText('Home to me is');
  expect(sent('uploadVoicePrompt')[1]?.variables.args).toEqual({
    contentType: 'audio/mp4',
    contentLength: '7',
    fileName: 'file-audio.mp4',
    promptText: 'Home to me is',
  });

  await member.click(screen.getByLabelText('Delete voice recording'));
  await press('Confirm');
  await waitFor(() => expect(screen.queryByText('Home to me is')).toBeNull());
});

test('an upload that ends after its dialog was left is listed, and closes no other dialog', async () => {
  await record();
  await press('Save');
  closeAllModals();
  openModal('NameModal');
  await passUntilSent('meVoicePrompts', 2);
  await screen.findByLabelText('Delete voice recording');
  expect(isModalOpen('NameModal')).toBe(true);
});

test('a recording that fails after its dialog was closed stands in the next one, under its question', async () => {
  await record();
  await press(DEFAULT_VOICE_PROMPT);
  await press('Home to me is');
  standIn.control.lag('uploadVoicePrompt', 60_000);
  await press('Save');
  await screen.findByText('Uploading...');
  await member.keyboard('{Escape}');
  await waitFor(() => expect(useDialogs.getState()).toEqual([]));
  standIn.control.clearFaults();
  standIn.control.answerUploads(500, 'Full.', 1);
  await screen.findByText('Full.');

  await press('Add: Voice recordings');
  await press('Save');
  await passUntilSent('uploadVoicePrompt', 2);
  expect(sent('uploadVoicePrompt')[1]?.variables).toMatchObject({ args: { promptText: 'Home to me is' } });
});

test('a recording of which only the answer got lost is offered no more once it has been deleted', async () => {
  await record();
  standIn.control.loseAnswer('storage', 1);
  await press('Save');
  await screen.findByText('Failed to upload file');
  closeAllModals();
  await press('Delete voice recording');
  await press('Confirm');
  await waitFor(() => expect(screen.queryByLabelText('Delete voice recording')).toBeNull());
  await press('Add: Voice recordings');
  await screen.findByText('Tap to Record');
});
