import { format } from 'node:util';
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { StandIn } from '@server/standIn';
import { arriveQuietly } from '@test/quietArrival';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BackHandler, DeviceEventEmitter } from 'react-native';
import { storeToken } from '@/core/client/session';
import { cutOffRequests } from '@/core/client/sessionLink';
import { drawnAreas, openArea } from '@/core/navigation/areas';
import { navigationRef, type RouteName } from '@/core/navigation/routes';
import { currentNavigationType } from '@/core/navigation/useNavigationType';
import { resetStores } from '@/core/stores/reset';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useAppNotifStore } from '@/features/notifications/banners/useAppNotifStore';
import { RootStackScreen } from '@/navigation/start';
import { ApolloApp } from '@/shell/ApolloApp';

/** This test file's own stand-in server, freshly seeded for every test. */
export const { standIn } = globalThis as unknown as { standIn: StandIn };

// Harmless, since the app never stores its routes.
const CALLBACK_IN_ROUTE = 'Non-serializable values were found in the navigation state';

const complaints = [jest.spyOn(console, 'error'), jest.spyOn(console, 'warn')];

// With a cold cache it takes a slow machine longer than the app waits for an answer. So it comes before any question.
beforeAll(RootStackScreen.preload);

beforeEach(() => useAppNotifStore.setState({ quiet: true }));

/** Lets the app raise its banners in this test. */
export const allowBanners = () => useAppNotifStore.setState({ quiet: false });

afterEach(async () => {
  const heard = complaints.flatMap((spy) => spy.mock.calls.map((line) => format(...line)));
  cleanup();
  cutOffRequests();
  resetStores();
  await AsyncStorage.clear();
  standIn.reset();
  jest.clearAllMocks();
  // React Native and its libraries only warn of most of what they can't do.
  expect(heard.filter((line) => !line.startsWith(CALLBACK_IN_ROUTE))).toEqual([]);
});

/** Leaves on the phone what a sign-in leaves. */
export async function signIn(username = 'maya') {
  await storeToken(standIn.control.signIn(username));
  // As at a real sign-in. Else a last request of the test before, refused, would sign this one's member out.
  cutOffRequests();
  useAuthStore.getState().setAuthenticated(true);
}

export function renderApp() {
  arriveQuietly();
  return render(<ApolloApp />);
}

export const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

export const reach = (route: RouteName) =>
  waitFor(() => expect(navigationRef.isReady() && navigationRef.getCurrentRoute()?.name).toBe(route));

export const reachFirstArea = () => reach(drawnAreas(currentNavigationType())[0]?.screen ?? 'Menu');

/** A phone has no address to start at: from the first area to the menu. */
export async function openMenu() {
  await reachFirstArea();
  openArea('menu');
  await reach('Menu');
}

/** The system's back action. Tells whether it has left the app. */
export function pressBack() {
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockClear();
  DeviceEventEmitter.emit('hardwareBackPress');
  return exitApp.mock.calls.length > 0;
}
