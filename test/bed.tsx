import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import type { StandIn } from '@server/standIn';
import { cleanup, render, screen, waitFor } from '@testing-library/react';
import { userEvent } from '@testing-library/user-event';
import type { ReactNode } from 'react';
import { createClient } from '@/core/client/createClient';
import { storeToken } from '@/core/client/session';
import { cutOffRequests } from '@/core/client/sessionLink';
import { translationConfig } from '@/core/language/translations';
import { ViewerPresence } from '@/core/members/ViewerPresence';
import { resetStores } from '@/core/stores/reset';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { wait } from '@/core/timers';
import { useAppNotifStore } from '@/features/notifications/banners/useAppNotifStore';
import { ApolloApp } from '@/shell/ApolloApp';
import { Providers } from '@/shell/Providers';
import { arriveQuietly } from './quietArrival';

export { answersDrawn } from './answers';

/** This test file's own stand-in server. Every test finds it freshly seeded, and a device that stores nothing. */
export const { standIn } = globalThis as unknown as { standIn: StandIn };

/** Presses and types as a member does. */
export const member = userEvent.setup({ delay: null });

type Place = Pick<typeof screen, 'queryAllByRole'>;

/** Presses what is called so, or shows this text, as soon as it is there and uncovered. */
export async function press(name: string | RegExp, place: Place = screen) {
  const isMeant = (text: string) => (typeof name === 'string' ? text.trim() === name : name.test(text));
  const shows = (view: Element) => [...view.querySelectorAll('*')].some((it) => isMeant(it.textContent));
  const target = await waitFor(() => {
    const found = ['button', 'radio', 'checkbox'].flatMap((role) =>
      place.queryAllByRole(role, { name: (label, view) => isMeant(label) || shows(view) }),
    );
    if (found[0] && found.length === 1) return found[0];
    throw new Error(`${found.length} things to press are called ${name}.`);
  });
  await member.click(target);
}

beforeEach(() => useAppNotifStore.setState({ quiet: true }));

/** Lets the app raise its banners in this test. */
export const allowBanners = () => useAppNotifStore.setState({ quiet: false });

const signIns: string[] = [];
/** A screen may tell the server of its leaving as its test ends, and be heard only in the next one. */
const formerSignIns = new Set<string | undefined>();

afterEach(async () => {
  for (const token of signIns.splice(0)) formerSignIns.add(`Bearer ${token}`);
  cleanup();
  cutOffRequests();
  resetStores();
  await translationConfig.changeLanguage('en');
  localStorage.clear();
  standIn.reset();
});

/** Jumps ahead, in the app and on the server. A poll asks once a jump: await its answer before the next. */
export async function pass(time: number) {
  standIn.world.clock.move(time);
  await jest.advanceTimersByTimeAsync(time);
}

/** Leaves on the device what a sign-in leaves. */
export async function signIn(username = 'maya') {
  const token = standIn.control.signIn(username);
  signIns.push(token);
  await storeToken(token);
  // As at a real sign-in. Else a last request of the test before, refused, would sign this one's member out.
  cutOffRequests();
  useAuthStore.getState().setAuthenticated(true);
}

/** What the server has received of an operation in this test, by its name or its root field; oldest first. */
export const sent = (operation: string) =>
  standIn.control.requests.filter(
    ({ operationName, field, authorization }) =>
      [operationName, field].includes(operation) && !formerSignIns.has(authorization),
  );

/** Jumps over the pauses of retries or of a poll, until the server has received an operation so many times. */
export async function passUntilSent(operation: string, times: number) {
  for (let jumps = 0; sent(operation).length < times; jumps++) {
    if (jumps === 100)
      throw new Error(`${operation} was sent ${sent(operation).length} times, not ${times}.`);
    await pass(250);
    // Requests and answers travel in real time.
    await wait(10);
  }
}

/** The whole app, opened at an address. The menu's is the quietest: it plays nothing and asks for little. */
export function renderApp(path = '/menu', { quietly = true } = {}) {
  if (quietly) arriveQuietly();
  history.replaceState(null, '', path);
  render(<ApolloApp />);
}

/** One view among the real providers, with the real client. */
export function renderView(view: ReactNode) {
  const client = createClient();
  render(
    <ApolloProvider client={client}>
      <ViewerPresence>
        <Providers>
          <NavigationContainer>{view}</NavigationContainer>
        </Providers>
      </ViewerPresence>
    </ApolloProvider>,
  );
  return client;
}
