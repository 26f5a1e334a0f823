/*
 * Runs the whole app from its first screen through joining, the login card and outside sign-in.
 * The device's Google and Apple prompts are doubles whose answers each test sets, while requests
 * go to a test server that can lag or lose an answer. Outcomes are read from the route, the
 * session store, the stored token and the toasts.
 */
import { googleAccounts } from '@server/world/account/accounts';
import { openedSessions } from '@server/world/account/sessions';
import { member, press, renderApp, sent, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { readToken } from '@/core/client/session';
import { isModalOpen } from '@/core/navigation/dialogs';
import { navigationRef } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useCurrentToast } from '@/core/toasts';
import { hasAppleSignIn, promptApple } from '@/device/signIn/appleSignIn';
import { promptGoogle } from '@/device/signIn/googleSignIn';
import type { GoogleAnswer } from '@/device/signIn/googleSignIn.types';

jest.mock('@/device/signIn/appleSignIn');
jest.mock('@/device/signIn/googleSignIn');
// A reset double returns undefined, so without further setup hasAppleSignIn is falsy and no Apple
// button is drawn.
afterEach(() =>
  [hasAppleSignIn, promptApple, promptGoogle].forEach((double) => jest.mocked(double).mockReset()),
);

const JOIN = 'Join Talvoren Now!';
const MEMBER = "I'm already a member";
const GOOGLE = 'Continue with Google';

/**
 * Presses one after the other, since a press may open what holds the next name.
 */
async function pressAll(...names: (string | RegExp)[]) {
  for (const name of names) await press(name);
}

const googleAnswers = (answer: GoogleAnswer) => jest.mocked(promptGoogle).mockResolvedValue(answer);
/**
 * The token is issued by the test server for that address, so the server recognises it when the
 * app sends it on.
 */
const googleAgrees = (email: string) =>
  googleAnswers({ type: 'success', accessToken: standIn.control.outsideToken('google', email) });

/**
 * Checks the start of a sign-up: exactly one session, its member in the route and its token
 * stored. The store isn't authenticated yet, because having an account is not the same as having
 * finished signing up.
 */
async function expectFirstStep(signupProcessType: string) {
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SignupGenderScreen'));
  const [session, ...others] = openedSessions(standIn.world);
  expect(others).toEqual([]);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ userId: session?.memberId });
  expect(await readToken()).toBe(session?.token);
  expect(useAuthStore.getState()).toMatchObject({ authenticated: false, signupProcessType });
}

test("the theme follows the device's colour scheme", async () => {
  // Starts from another theme, so the light one can only come from rendering the app.
  useAuthStore.getState().setTheme('purple');
  renderApp();
  await waitFor(() => expect(useAuthStore.getState().theme).toBe('light'));
});

describe('Join', () => {
  test('makes one account once the terms are accepted, however often it is pressed', async () => {
    standIn.control.lag('initJoinSignup', 60_000);
    renderApp();
    // Cancelling the terms sends nothing, and Join can then ask again.
    await pressAll(JOIN, 'Cancel', JOIN);
    expect(sent('initJoinSignup')).toEqual([]);

    await press('Accept');
    await waitFor(() => expect(sent('initJoinSignup')).toHaveLength(1));
    // While the first request is awaited another press neither opens the terms again nor sends a
    // second request.
    await press(JOIN);
    expect(isModalOpen('AcceptTermsModal')).toBe(false);
    // Throws when the spinner is missing, so it checks without an expect.
    screen.getByRole('progressbar', { name: 'Loading...' });
    standIn.control.clearFaults();

    await expectFirstStep('join');
    expect(sent('initJoinSignup')[0]?.variables).toEqual({
      args: { lang: 'en', appPlatform: 'android', expoPushToken: null, deviceToken: null },
    });
  });

  test('with a lost answer is told, and not sent again', async () => {
    // With its answer lost, the app can't tell whether an account was made. Sending again could
    // make a second one, so the member is told instead.
    standIn.control.loseAnswer('initJoinSignup');
    renderApp();
    await pressAll(JOIN, 'Accept');
    await screen.findByText('Failed to join, try again later or contact support@talvoren.example');
    expect(sent('initJoinSignup')).toHaveLength(1);
    expect(await readToken()).toBeNull();
    expect(useAuthStore.getState().signupProcessType).toBe('email');
  });

  test('is dropped without a word when the member signs in before its answer', async () => {
    googleAgrees(googleAccounts.known);
    // Join stays unanswered while the member goes on to the card and signs in with Google.
    standIn.control.lag('initJoinSignup', 60_000);
    renderApp();
    await pressAll(JOIN, 'Accept', MEMBER, GOOGLE);
    // Waits until Join's terms dialog is gone and only the card's is left, or "Accept" would be
    // found twice.
    await waitFor(() => expect(screen.getAllByRole('dialog')).toHaveLength(1));
    await press('Accept');
    await waitFor(() => expect(useAuthStore.getState().authenticated).toBe(true));
    expect(sent('initJoinSignup')).toHaveLength(1);
    // The dropped Join leaves no error behind for a member who is already signed in.
    expect(useCurrentToast.getState()).toBeNull();
  });

  test('leads from the terms to a legal page in the current theme', async () => {
    renderApp();
    await pressAll(JOIN, /You must agree to our/, 'Cookies');
    await waitFor(() =>
      expect(navigationRef.getCurrentRoute()?.params).toEqual({
        url: `${standIn.url}/app/cookies?theme=light`,
      }),
    );
    expect(isModalOpen('AcceptTermsModal')).toBe(false);
  });
});

describe('the card', () => {
  test('asks once for the terms, and a new card asks again', async () => {
    // A dismissed prompt signs nobody in, so the card stays and its memory of the terms can be
    // tested.
    googleAnswers({ type: 'dismiss' });
    renderApp();
    await pressAll(MEMBER, GOOGLE, 'Accept');
    await screen.findByText('Google login aborted');
    expect(screen.queryByText('Continue with Apple')).toBeNull();

    await press('Continue with E-mail');
    expect(isModalOpen('LoginModal')).toBe(true);
    await press('Close');
    // A click on the background takes the card away; the next one is mounted anew and has to ask
    // again.
    await member.click(screen.getByTestId('login-background'));
    await pressAll(MEMBER, 'Continue with E-mail');
    expect(isModalOpen('AcceptTermsModal')).toBe(true);
  });

  test('gives way to Join on Escape, once no dialog is above it', async () => {
    renderApp();
    await pressAll(MEMBER, GOOGLE);
    await member.keyboard('{Escape}');
    // Counts hidden dialogs too, so a dialog that is still closing isn't taken for gone.
    await waitFor(() => expect(screen.queryByRole('dialog', { hidden: true })).toBeNull());
    // The first Escape closed only the dialog: the card is still there, so Join isn't back yet.
    expect(screen.queryByText(JOIN)).toBeNull();
    await member.keyboard('{Escape}');
    await screen.findByText(JOIN);
  });

  test('tells of a newer version', async () => {
    standIn.control.setAppVersion('9.0.0');
    renderApp();
    await press(MEMBER);
    await waitFor(() => expect(isModalOpen('VersionUpdateModal')).toBe(true));
  });

  test('starts a sign-up for an unknown Google account, with one prompt at a time', async () => {
    googleAgrees(googleAccounts.unknown);
    standIn.control.lag('googleLogin', 60_000);
    renderApp();
    await pressAll(MEMBER, GOOGLE, 'Accept');
    await waitFor(() => expect(sent('googleLogin')).toHaveLength(1));
    // The prompt has been answered but the login hasn't, and a press in between must not open a
    // second prompt.
    await press(GOOGLE);
    standIn.control.clearFaults();

    await expectFirstStep('social');
    expect(promptGoogle).toHaveBeenCalledTimes(1);
  });

  test('tells each failure of Google, and signs in at the next press', async () => {
    // The first three fail before there is a token to use: an error answer, a success without a
    // token and a prompt that throws. The last two hand over a token and are refused for it.
    const failures: [arrange: () => unknown, toast: string][] = [
      [() => googleAnswers({ type: 'error', description: 'No.' }), 'Google login failed:No.'],
      [() => googleAnswers({ type: 'success' }), 'Google login failed: Missing access token.'],
      [
        () => jest.mocked(promptGoogle).mockRejectedValue(new Error('No browser.')),
        'Google login failed:No browser.',
      ],
      [
        () => googleAnswers({ type: 'success', accessToken: 'old' }),
        'The Google sign-in is not valid. Please try again.',
      ],
      [() => googleAgrees('jonas@talvoren.example'), 'This Google account is already in use.'],
    ];
    renderApp();
    // Accepts the terms by way of the email button and closes the login dialog, so that each press
    // on Google in the loop goes straight to the prompt.
    await pressAll(MEMBER, 'Continue with E-mail', 'Accept', 'Close');
    for (const [arrange, toast] of failures) {
      arrange();
      await press(GOOGLE);
      await screen.findByText(toast);
    }
    // Checked before the successful sign-in, so a token left by any of the failures would be
    // noticed.
    expect(await readToken()).toBeNull();

    googleAgrees(googleAccounts.known);
    await press(GOOGLE);
    await waitFor(() => expect(useAuthStore.getState().authenticated).toBe(true));
  });

  test('offers Apple where the platform has it', async () => {
    // Set before rendering, because the card asks for it as it draws.
    jest.mocked(hasAppleSignIn).mockReturnValue(true);
    const token = standIn.control.outsideToken('apple', 'new@talvoren.example');
    // The first prompt gives no token and the later ones do, so one card shows both the complaint
    // and the recovery.
    jest.mocked(promptApple).mockResolvedValueOnce(null).mockResolvedValue(token);
    renderApp();
    await pressAll(MEMBER, 'Continue with Apple', 'Accept');
    await screen.findByText('Could not get authorization token for apple sign in.');

    await press('Continue with Apple');
    await expectFirstStep('social');
    // Only the second press has a token to send, so the first request recorded is the one that
    // succeeds. It names "ios" as its platform, where the other logins here send "android".
    expect(sent('appleLogin')[0]?.variables).toEqual({ args: { token, appPlatform: 'ios' } });
  });
});
