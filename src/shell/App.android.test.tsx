import { openMenu, press, pressBack, reach, reachFirstArea, renderApp, signIn } from '@test/android/bed';
import { screen, waitFor } from '@testing-library/react-native';
import { setAudioModeAsync } from 'expo-audio';
import { addEventListener, getLinkingURL } from 'expo-linking';
import { addNotificationReceivedListener, getLastNotificationResponse } from 'expo-notifications';
import { hide as hideSplash } from 'expo-splash-screen';
import { DeviceEventEmitter } from 'react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { fireGestureHandler } from 'react-native-gesture-handler/jest-utils';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { toggleDrawer } from '@/core/navigation/useDrawer';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';

jest.mock('expo-splash-screen', () => ({ hide: jest.fn() }));

async function openDialog() {
  openModal('ConfirmModal', { message: 'Really?', onConfirm() {} });
  await screen.findByText('Really?');
}

test("starts signed out beneath the splash, and leaves the member's music playing", async () => {
  renderApp();
  expect(hideSplash).not.toHaveBeenCalled();
  await press("I'm already a member");
  expect(hideSplash).toHaveBeenCalled();
  await screen.findByRole('button', { name: /Google/ });
  expect(setAudioModeAsync).toHaveBeenCalledWith({ interruptionMode: 'mixWithOthers' });
});

test.each(['drawer', 'tabs'] as const)(
  'with the %s, back closes the dialog, the screen, the area, then the app',
  async (type) => {
    useUiStore.getState().setNavigationType(type);
    await signIn();
    renderApp();
    await openMenu();
    await press('Settings');
    await reach('Settings');
    await openDialog();

    pressBack();
    await waitFor(() => expect(screen.queryByText('Really?')).toBeNull());
    await reach('Settings');
    expect(pressBack()).toBe(false);
    await reach('Menu');
    expect(pressBack()).toBe(false);
    await reachFirstArea();
    expect(pressBack()).toBe(true);
  },
);

test('back closes the drawer', async () => {
  await signIn();
  renderApp();
  await openMenu();
  await screen.findByRole('button', { name: 'Settings' });
  toggleDrawer();
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Settings' })).toBeNull());

  expect(pressBack()).toBe(false);
  await screen.findByRole('button', { name: 'Settings' });
});

test('the drawer shows its content while it is pulled out, also right after the start', async () => {
  await signIn();
  renderApp();
  await reachFirstArea();
  expect(screen.queryByText('Discover', { hidden: true })).toBeNull();
  // Not so far that it would stay open.
  const pull = screen.UNSAFE_getAllByType(GestureDetector)[0]?.props.gesture;
  fireGestureHandler(pull, [{ state: State.ACTIVE }, { translationX: 30 }]);
  await screen.findByText('Discover', { hidden: true });
});

describe('a step of the sign-up', () => {
  async function openStep() {
    renderApp();
    await reach('Login');
    navigate('SignupBasicScreen', { userId: 'newcomer' });
    await screen.findByRole('button', { name: 'Continue' });
  }

  test('that ignores back still lets it close a dialog', async () => {
    await openStep();
    await openDialog();
    pressBack();
    await waitFor(() => expect(screen.queryByText('Really?')).toBeNull());

    expect(pressBack()).toBe(false);
    await reach('SignupBasicScreen');
  });

  test('ends above the keyboard, and has all its room back afterwards', async () => {
    const foot = () => screen.UNSAFE_getByProps({ paddingTop: 60 }).props.paddingBottom;
    await openStep();

    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 544 } });
    await waitFor(() => expect(foot()).toBe(300));
    expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();

    // Android reports the height between its two bars here, not the foot of the window.
    DeviceEventEmitter.emit('keyboardDidHide', { endCoordinates: { screenY: 756 } });
    await screen.findByRole('button', { name: 'Continue' });
    expect(foot()).toBe(48);
  });
});

test.each([
  ['a link', (url: string) => jest.mocked(getLinkingURL).mockReturnValueOnce(url)],
  [
    'a tapped notification',
    (url: string) =>
      jest
        .mocked(getLastNotificationResponse as jest.Mock)
        .mockReturnValueOnce({ notification: { request: { content: { data: { url } } } } }),
  ],
])('%s starts the app on its screen, and a later link reaches it too', async (_way, startBy) => {
  await signIn();
  startBy('talvoren://promo/FIRST');
  renderApp();
  await screen.findByDisplayValue('FIRST');

  jest.mocked(addEventListener).mock.lastCall?.[1]({ url: 'https://talvoren.example/promo/SECOND' });
  await screen.findByDisplayValue('SECOND');
  pressBack();
  await reachFirstArea();
});

test('counts pushes, but no local notification', async () => {
  renderApp();
  await reach('Login');
  const [receive] = (addNotificationReceivedListener as jest.Mock).mock.lastCall;
  const push = (type: string, field = 'data') => ({
    type: 'push',
    remoteMessage: { data: { [field]: JSON.stringify({ type }) } },
  });
  const relayed = push('MESSAGE', 'body');

  for (const trigger of [push('MESSAGE'), relayed, push('VOTE'), { type: 'date' }, null]) {
    receive({ request: { trigger } });
  }
  expect(useAuthStore.getState()).toMatchObject({ chatBadge: 2, notifBadge: 1 });
});
