import { member, press, renderView, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { CURRENT_APP_VERSION } from '@/api/main/me';
import { ME_PHOTOS } from '@/api/main/uploads';
import { refetchLive } from '@/core/client/refetch';
import { openModal, useDialogs } from '@/core/navigation/dialogs';
import { StyledText } from '@/ui/text/StyledText';
import { chooseFrom } from './chooseFrom';
import { useVersionCheck } from './version/useVersionCheck';

jest.mock('@/device/media/CodeScanner', () => ({
  useScannerReady: () => true,
  CodeScanner: ({ onCode }: { onCode: (text: string) => void }) => (
    <button onClick={() => ['first', 'second'].forEach(onCode)}>Show two codes</button>
  ),
}));

const button = (name: string) => screen.findByRole('button', { name });
const drawn = () => useDialogs.getState().map(({ name }) => name);
const allGone = () => waitFor(() => expect(drawn()).toEqual([]));
const answer = jest.fn();
beforeEach(() => answer.mockClear());

describe('a confirmation', () => {
  function ask() {
    renderView(null);
    openModal('ConfirmModal', {
      title: 'Delete?',
      message: 'Hidden by the content',
      content: <StyledText>For good</StyledText>,
      onConfirm: () => answer('yes', drawn()),
      onCancel: () => answer('no', drawn()),
    });
  }

  test.each([
    ['Confirm', [['yes', []]]],
    ['Cancel', [['no', []]]],
    ['Close', []],
  ])('answers "%s" only once it has closed', async (name, answers) => {
    ask();
    expect(await screen.findByRole('dialog', { name: 'Delete?' })).toHaveTextContent('Delete?For goodCancel');
    await press(name);
    await allGone();
    expect(answer.mock.calls).toEqual(answers);
  });

  test('takes only the first of several presses in one moment', async () => {
    ask();
    const [confirm, cancel] = [await button('Confirm'), await button('Cancel')];
    for (const pressed of [confirm, confirm, cancel]) pressed.click();
    await allGone();
    expect(answer.mock.calls).toEqual([['yes', []]]);
  });
});

describe('options', () => {
  test('a choice runs at once, while the list closes', async () => {
    renderView(null);
    chooseFrom('Size', [1, 2], (size) => `Size ${size}`, answer);
    (await button('Size 2')).click();
    expect(answer.mock.calls).toEqual([[2]]);
    expect(drawn()).toEqual(['OptionsModal']);
  });

  test('one that opens a dialog waits, and that dialog outlasts the list', async () => {
    renderView(null);
    const onPress = () => openModal('ContentModal', { content: null });
    openModal('OptionsModal', {
      chipEnums: true,
      options: [{ text: 'UNDISCLOSED', onPress, opensDialog: true }],
    });
    (await button('Prefer not to say')).click();
    expect(drawn()).toEqual(['OptionsModal']);
    await waitFor(() => expect(drawn()).toEqual(['ContentModal']));
  });
});

test('a reaction is handed over as its colon code', async () => {
  renderView(null);
  openModal('ReactionModal', { selected: 'WOW', onReaction: answer });
  expect(await screen.findByRole('button', { current: true })).toHaveTextContent('🤩');
  await press('🤗');
  expect(answer.mock.calls).toEqual([[':hugging_face:']]);
});

describe('pickers', () => {
  const height = { title: 'Height', min: 90, max: 209, suffix: 'cm', onSelect: answer };

  test('a number comes back as a number, and the dialogs beneath close too', async () => {
    renderView(null);
    openModal('ContentModal', { content: null });
    openModal('PickerNumberModal', { ...height, value: 170 });
    await member.selectOptions(await screen.findByRole('combobox', { name: 'Height' }), '209 cm');
    expect(screen.getAllByRole('option')).toHaveLength(120);
    await press('Save');
    expect(answer.mock.calls).toEqual([[209]]);
    await allGone();
  });

  test.each([
    [170, 170],
    [0, 90],
  ])('untouched, %d is saved as the %d that shows', async (value, saved) => {
    renderView(null);
    openModal('PickerNumberModal', { ...height, value });
    expect(await screen.findByRole('combobox')).toHaveDisplayValue(`${saved} cm`);
    await press('Save');
    expect(answer.mock.calls).toEqual([[saved]]);
  });

  test.each([
    ['Save', [['Carpe diem']]],
    ['Cancel', []],
  ])('an edited text on "%s"', async (name, answers) => {
    renderView(null);
    openModal('PickerStringModal', { title: 'Motto', value: 'Carpe', onSelect: answer });
    await member.type(await screen.findByRole('textbox', { name: 'Motto' }), ' diem');
    await press(name);
    await allGone();
    expect(answer.mock.calls).toEqual(answers);
  });

  test('the scanner acts on the first code only, and leaves the dialog beneath open', async () => {
    renderView(null);
    openModal('ContentModal', { content: null });
    openModal('QRScanModal', { onBarcodeScanned: answer });
    await press('Show two codes');
    await waitFor(() => expect(drawn()).toEqual(['ContentModal']));
    expect(answer.mock.calls).toEqual([['first']]);
  });
});

test.each([
  ['https://example.com/page', 'allow-scripts allow-forms allow-popups allow-same-origin'],
  [`${standIn.url}/app/terms`, 'allow-scripts allow-forms allow-popups'],
  ['javascript:alert(1)//https://example.com', undefined],
  ['data:text/html,hello', undefined],
  ['file:///etc/hosts', undefined],
])('the web page %s gets the rights: %s', async (url, rights) => {
  renderView(null);
  openModal('WebViewModal', { url });
  const dialog = await screen.findByRole('dialog');
  await waitFor(() => expect(dialog).not.toBeEmptyDOMElement());
  expect(dialog.querySelector('iframe')?.getAttribute('sandbox')).toBe(rights);
});

describe('a photo by its upload', () => {
  test('is fetched and shown', async () => {
    await signIn();
    const { data } = await renderView(null).query({ query: ME_PHOTOS });
    const photo = data?.mePhotos?.[0];
    openModal('ImageViewUploadModal', { uploadId: photo?.uploadId ?? '' });
    expect(await screen.findByAltText('Photo')).toHaveAttribute('src', photo?.url);
  });

  test('says so when the answer holds none', async () => {
    await signIn();
    standIn.control.thin('photo');
    renderView(null);
    openModal('ImageViewUploadModal', { uploadId: standIn.world.photos[0]?.uploadId ?? '' });
    expect(await screen.findByRole('alert')).toHaveTextContent('Photo not found.');
  });

  test("shows the server's refusal", async () => {
    standIn.control.fail('photo', 'No such photo.');
    renderView(null);
    openModal('ImageViewUploadModal', { uploadId: 'gone' });
    expect(await screen.findByRole('alert')).toHaveTextContent('No such photo.');
  });
});

test('a newer version is told once, however many screens ask, and leads to the store', async () => {
  function Screen() {
    useVersionCheck();
    return null;
  }
  const openTab = jest.spyOn(window, 'open').mockReturnValue(null);
  const client = renderView([<Screen key="home" />, <Screen key="discover" />]);
  await waitFor(() => expect(client.readQuery({ query: CURRENT_APP_VERSION })).not.toBeNull());
  expect(drawn()).toEqual([]);

  standIn.control.setAppVersion('99.10.0');
  await refetchLive(client, [CURRENT_APP_VERSION]);
  await screen.findByText('99.10.0');
  await refetchLive(client, [CURRENT_APP_VERSION]);
  expect(drawn()).toEqual(['VersionUpdateModal']);

  await press('Get the latest version');
  expect(openTab.mock.calls[0]?.[0]).toMatch(/details\?id=com\.talvoren\.app$/);
  await allGone();
});
