import { member, press, renderApp, signIn } from '@test/bed';
import { screen, waitFor, within } from '@testing-library/react';
import { openModal, useDialogs } from '@/core/navigation/dialogs';
import { goBackTo, navigate, navigationRef } from '@/core/navigation/routes';
import { crashJournal } from '@/device/telemetry/crashJournal';

afterEach(() => jest.restoreAllMocks());

const rootStack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

async function openMenu() {
  await signIn();
  renderApp('/menu');
  await screen.findByText(/Maya Lindgren/);
}

describe('a screen that is opened again', () => {
  test.each([
    ['with other parameters starts afresh', () => navigate('PromoCodeScreen', { code: 'WINTER' }), 'WINTER'],
    ['with equal parameters stays', () => navigate('PromoCodeScreen', { code: 'SUMMER' }), 'SUMMER26'],
    ['by a return stays', () => goBackTo('PromoCodeScreen', { code: 'WINTER' }), 'SUMMER26'],
  ])('%s', async (_, openAgain, text) => {
    await openMenu();
    navigate('PromoCodeScreen', { code: 'SUMMER' });
    await member.type(await screen.findByDisplayValue('SUMMER'), '26');

    openAgain();
    navigate('WebScreen', {});
    await waitFor(() => expect(screen.getByDisplayValue(text)).not.toBeVisible());
    expect(rootStack()).toEqual(['Drawer', 'PromoCodeScreen', 'WebScreen']);
  });

  test('stays if it holds a navigator', async () => {
    await openMenu();
    const areas = () => navigationRef.getRootState()?.routes[0]?.key;
    const before = areas();
    navigationRef.navigate('Drawer', { screen: 'MenuStack' });
    expect(areas()).toBe(before);
  });
});

describe('a throw while drawing', () => {
  let report: jest.SpyInstance;
  beforeEach(() => {
    report = jest.spyOn(crashJournal, 'report');
    // React writes there what has been caught.
    jest.spyOn(console, 'error').mockImplementation();
  });

  /** Opens My Photos on an answer with a hole in it. */
  async function openBrokenPhotos() {
    await openMenu();
    const { fetch } = globalThis;
    const broken = jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(async (url, request) =>
        String(request?.body).includes('mePhotos')
          ? Response.json({ data: { mePhotos: [null] } })
          : fetch(url, request),
      );
    navigate('PhotosScreen');
    expect(await screen.findByRole('alert')).toHaveTextContent('Something went wrong.');
    broken.mockRestore();
  }

  test('is reported, and its screen can be closed', async () => {
    await openBrokenPhotos();
    expect(report).toHaveBeenCalledWith(expect.any(Error));
    await press('Close');
    await waitFor(() => expect(rootStack()).toEqual(['Drawer']));
  });

  test('is tried again on a new answer', async () => {
    await openBrokenPhotos();
    await press('Retry');
    await screen.findAllByText('Add photo');
    expect(report).toHaveBeenCalledTimes(1);
  });

  test('in a dialog takes only that dialog', async () => {
    function Faulty(): never {
      throw new Error('Faulty');
    }
    await openMenu();
    openModal('ContentModal', { content: <Faulty /> });
    expect(await screen.findByRole('dialog')).toHaveTextContent('Something went wrong.');
    expect(screen.getByText(/Maya Lindgren/)).toBeInTheDocument();

    await member.click(within(screen.getByRole('dialog')).getByRole('button', { name: 'Close' }));
    await waitFor(() => expect(useDialogs.getState()).toEqual([]));
  });
});
