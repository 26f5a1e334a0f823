import { memberNamed } from '@server/world/members';
import { answersDrawn, member, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor, within } from '@testing-library/react';
import { Interest } from '@/api/enums';
import { useDialogs } from '@/core/navigation/dialogs';

const profile = () => memberNamed(standIn.world, 'maya').profile;
const changes = () => sent('updateProfile').map(({ variables }) => variables.profile);
const group = (name: string) => within(screen.getByRole('group', { name }));
const pressLabel = async (label: string) => member.click(await screen.findByLabelText(label));

async function answer(text: string) {
  await member.click(await within(await screen.findByRole('dialog')).findByText(text));
  await waitFor(() => expect(useDialogs.getState()).toEqual([]));
}

async function openEditor() {
  await signIn();
  renderApp();
  await press('My Voice Recordings');
  await screen.findByText('Press to upload profile photo');
}

async function rewrite(field: HTMLElement, text: string) {
  await member.clear(field);
  await member.paste(text);
}

test('a choice and a measure are sent by themselves, and then shown', async () => {
  Object.assign(profile(), { eyeColor: undefined, length: undefined });
  await openEditor();
  await member.click(group('Eye color').getByText('Prefer not to say'));
  await answer('Green');
  await member.click(group('Height').getByText('Prefer not to say'));
  const picker = await screen.findByDisplayValue('90 cm');
  await member.selectOptions(picker, '175 cm');
  await answer('Save');

  await group('Height').findByText('175 cm');
  expect(group('Eye color').getByText('Green')).toBeVisible();
  expect(changes()).toEqual([{ eyeColor: 'GREEN' }, { length: 175 }]);
});

test('a profile that could not be loaded is not shown as empty', async () => {
  standIn.control.fail('meProfile', 'Out of order.');
  await signIn();
  renderApp();
  await press('My Voice Recordings');
  await screen.findByText('Out of order.');
  expect(screen.queryByText('Describe yourself')).toBeNull();
});

test('a profile that is still on its way is not shown as empty, to be written over', async () => {
  standIn.control.lag('meProfile', 60_000);
  await signIn();
  renderApp();
  await press('My Voice Recordings');
  await screen.findByLabelText('View my profile');
  expect(screen.queryByText('Describe yourself')).toBeNull();
  standIn.control.clearFaults();
  await screen.findByText('Describe yourself');
});

describe('a list', () => {
  test('loses every chip that is tapped in a hurry, each once', async () => {
    profile().interests = ['TEA', 'CATS'];
    await openEditor();
    standIn.control.lag('updateProfile', 60_000, 1);
    const [tea, cats] = [await screen.findByText('Tea'), screen.getByText('Cats')];
    for (const chip of [tea, tea, cats]) await member.click(chip);
    standIn.control.clearFaults();

    await screen.findByText(/^Add at least 3 interests/);
    expect(changes()).toEqual([{ interests: ['CATS'] }, { interests: [] }]);
  });

  test.each([
    ['gets no value twice', ['TEA']],
    ['does not grow past its limit', Object.values(Interest).slice(0, 10)],
  ] as const)('%s, though the screen was behind', async (_, stored) => {
    profile().interests = ['CATS'];
    await openEditor();
    await screen.findByText('Cats');
    profile().interests = [...stored];
    await pressLabel('Add: Interests');
    await answer('Tea');

    await waitFor(() => expect(group('Interests').getAllByLabelText('Remove')).toHaveLength(stored.length));
    await answersDrawn();
    expect(changes()).toEqual([]);
  });

  test('that is full offers nothing', async () => {
    profile().interests = Object.values(Interest).slice(0, 10);
    await openEditor();
    await screen.findByText('Cats');
    await pressLabel('Add: Interests');
    await waitFor(() => expect(screen.getAllByText('Max 10 interests allowed.')).toHaveLength(2));
    expect(useDialogs.getState()).toEqual([]);
  });
});

test('names are checked, kept when refused, and stored tidily', async () => {
  await openEditor();
  await pressLabel('Edit: Name');
  const first = await screen.findByDisplayValue('Maya');
  await rewrite(first, 'M');
  await press('Save');
  await screen.findByText('First name must be at least 2 characters long.');

  standIn.control.fail('updateProfile', 'Not now.', 1);
  await rewrite(first, '  Maya   Li ');
  await press('Save');
  await screen.findByText('Not now.');
  await answer('Save');
  await group('Name').findByText(/^Maya Li Lindgren, \d\d$/);
  expect(changes()).toEqual(Array(2).fill({ firstName: 'Maya Li', lastName: 'Lindgren' }));
});

test('a description stays in its field until the pattern and the server have taken it', async () => {
  profile().describeYourself = 'Tea <3';
  await openEditor();
  await screen.findByText('Tea ❤️');
  await pressLabel('Edit: Describe yourself');
  const field = await screen.findByDisplayValue('Tea ❤️');
  await rewrite(field, 'Café');
  await press('Save');
  await screen.findByText('Invalid characters in text.');

  standIn.control.fail('updateProfile', 'Not now.', 1);
  await rewrite(field, ' I don’t bite –\nhonest 👍 ');
  await press('Save');
  await screen.findByText('Not now.');
  expect(field).toBeVisible();

  await press('Save');
  await waitFor(() => expect(field).not.toBeInTheDocument());
  expect(changes()).toEqual(Array(2).fill({ describeYourself: "I don't bite -\nhonest :+1:" }));
});

test("the AI's description is hidden by a failure, outlasts a refused save, and ends in the editor", async () => {
  await openEditor();
  await pressLabel('AI Coach');
  await press('Generate Description');
  await screen.findByText(/^Powered by snacks/);

  standIn.control.fail('aiProfileDescription', 'Out of words.', 1);
  await press('Generate Description');
  await screen.findByText('Out of words.');
  expect(screen.queryByText('Set as Profile Description')).toBeNull();

  await press('Fun');
  await answer('Poetic');
  await press('Generate Description');
  standIn.control.fail('updateProfile', 'Not now.', 1);
  await press('Set as Profile Description');
  await waitFor(() => expect(screen.getAllByText('Not now.')).toHaveLength(2));

  await press('Set as Profile Description');
  await waitFor(() => expect(screen.queryByText('Generate Description')).toBeNull());
  await group('Describe yourself').findByText(/^My days are woven/);
});
