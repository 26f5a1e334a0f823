import { screen, waitFor } from '@testing-library/react';
import { INIT_JOIN_SIGNUP } from '@/api/auth';
import { createClient } from '@/core/client/createClient';
import { readToken, storeToken } from '@/core/client/session';
import { navigate, navigationRef, type RouteName } from '@/core/navigation/routes';
import { type SignupProcessType, useAuthStore } from '@/core/stores/useAuthStore';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { member, renderApp, sent, standIn } from './bed';

type Step = Exclude<Extract<RouteName, `Signup${string}`>, 'SignupEmailScreen'>;

const track = jest.spyOn(productAnalytics, 'track');
beforeEach(() => track.mockClear());

/** The app with a new account, as Join leaves it. Gives the server's record of that account. */
export async function join(type: SignupProcessType = 'join') {
  const { data } = await createClient().mutate({
    mutation: INIT_JOIN_SIGNUP,
    variables: { args: { lang: 'en' } },
  });
  const newcomer = standIn.world.members.find(({ _id }) => _id === data?.initJoinSignup.userId);
  if (!data || !newcomer) throw new Error('No account was made.');
  await storeToken(data.initJoinSignup.token);
  useAuthStore.getState().setSignupProcessType(type);
  renderApp();
  await reach('Login');
  return newcomer;
}

/** The same, standing on a step. */
export async function joinAt(step: Step, type?: SignupProcessType) {
  const newcomer = await join(type);
  navigate(step, { userId: newcomer._id });
  await screen.findByRole('heading');
  return newcomer;
}

/** The names of the screens in the stack, the top one last. */
export const stack = () =>
  (navigationRef.isReady() && navigationRef.getRootState()?.routes.map(({ name }) => name)) || [];

export const reach = (route: RouteName) => waitFor(() => expect(stack().at(-1)).toBe(route));

/** What the top screen or a dialog offers under a text or a label. A query by role takes seconds in a deep stack. */
export const offer = (name: string | RegExp) =>
  waitFor(() => {
    const found = [...screen.queryAllByText(name), ...screen.queryAllByLabelText(name)]
      .map((view) => view.closest('[role]'))
      .findLast((view) => view && !view.closest('[aria-hidden="true"]'));
    if (!found) throw new Error(`Nothing offers ${name}.`);
    return found;
  });

export const press = async (name: string | RegExp) => member.click(await offer(name));

export const signupEvents = () =>
  track.mock.calls.map(([event]) => event).filter((event) => event.startsWith('signup_'));

/** In any order, and only this account's: nobody waits for a report, not even the end of the test before. */
export async function expectStepWords(...words: string[]) {
  const own = `Bearer ${await readToken()}`;
  await waitFor(() => {
    const reports = sent('setSignupStep').filter(({ authorization }) => authorization === own);
    expect(new Set(reports.map(({ variables }) => variables.step))).toEqual(new Set(words));
  });
}

export const profileUpdates = () => sent('updateProfile').map(({ variables }) => variables.profile);
