/*
 * Drives the login and password reset dialogs through their fields and buttons against a test
 * server. Tests set up faults or captcha behaviour first, then sign in, then check both what is on
 * screen and what was sent. Helpers look fields up by their accessible names, so those names are
 * part of what is tested.
 */
import { accounts } from '@server/world/account/accounts';
import { openedSessions } from '@server/world/account/sessions';
import { memberNamed } from '@server/world/members';
import { member, press, renderView, sent, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { clearAuth, readToken } from '@/core/client/session';
import { currentMe } from '@/core/members/useMe';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { productAnalytics } from '@/device/telemetry/productAnalytics';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';

const { maya, jonas } = accounts;
const nameField = () => screen.findByRole('textbox', { name: 'Email address or username' });
const passwordField = () => screen.getByLabelText('Password');
const signedIn = () => waitFor(() => expect(useAuthStore.getState().authenticated).toBe(true));

/**
 * Needs a view already rendered. Enter in the password field submits, so the button is left for
 * the tests that press it again.
 */
async function sendCredentials(username: string, password: string) {
  openModal('LoginModal');
  await member.type(await nameField(), username);
  await member.type(passwordField(), `${password}{Enter}`);
}

async function signInAs(username: string, password: string) {
  renderView(null);
  await sendCredentials(username, password);
}

// Takes back the spies on tracking and fetch; a fetch that still gave a false login would spoil
// the tests after it.
afterEach(() => jest.restoreAllMocks());

test('signs in behind the invisible check, with the token stored before the app is entered', async () => {
  const track = jest.spyOn(productAnalytics, 'track');
  let tokenOnEntry: Promise<string | null> | undefined;
  // Starts reading the token at the moment the store turns authenticated and keeps only that first
  // read. Reading it after the test's wait would also pass if the token were stored too late.
  const stop = useAuthStore.subscribe(({ authenticated }) => authenticated && (tokenOnEntry ??= readToken()));
  await signInAs(maya.email, maya.password);
  await signedIn();
  stop();

  expect(await tokenOnEntry).toBe(openedSessions(standIn.world)[0]?.token);
  expect(isModalOpen('LoginModal')).toBe(false);
  expect(track).toHaveBeenCalledWith('login_success', { login_type: 'email' });
  expect(sent('login')[0]?.variables).toEqual({
    args: {
      username: maya.email,
      password: maya.password,
      captcha: expect.any(String),
      captchaVersion: 'v2-invisible',
      appPlatform: 'android',
    },
  });
  await waitFor(() => expect(sent('me')).toHaveLength(1));
});

test('whoever signs in sees others online only if they show it themselves', async () => {
  // Maya hides her own status while the member drawn shows theirs, so only the viewer's setting
  // can remove the dot.
  memberNamed(standIn.world, maya.username).settings.showOnlineStatus = false;
  const client = renderView(
    <MemberAvatar size={50} member={{ lastActive: Date.now(), showOnlineStatus: true }} />,
  );
  // Coming back to Maya after Jonas shows that the dot follows whoever is signed in now and isn't
  // left over from the member before.
  for (const [{ username, password }, dots] of [
    [maya, 0],
    [jonas, 1],
    [maya, 0],
  ] as const) {
    await sendCredentials(username, password);
    // Waits for the right member first, since no dots could also mean that nobody's settings have
    // arrived yet.
    await waitFor(() => expect(currentMe(client)?.username).toBe(username));
    await waitFor(() => expect(screen.queryAllByLabelText('Online')).toHaveLength(dots));
    await clearAuth(client);
    // The old dialog must be gone before the next round opens one, or its fields could be found
    // instead.
    await waitFor(() => expect(screen.queryByLabelText('Password')).toBeNull());
  }
});

// " ab " has only two characters once trimmed, so the name is refused. "a  b" passes as a name,
// which moves the complaint on to the password; the name is thus checked first.
test.each([
  [' ab ', 'short', 'Please enter your email address or username.'],
  ['a  b', 'short', 'Please enter your password.'],
])('"%s" with "%s" is not sent', async (username, password, complaint) => {
  await signInAs(username, password);
  await screen.findByText(complaint);
  expect(standIn.world.tickets).toEqual([]);
});

test('a refusal is told with the fields kept, and a press while it is awaited does nothing', async () => {
  // The long lag keeps the first login unanswered, so the second press is sure to fall while it is
  // awaited. Clearing the faults lets the answer through.
  standIn.control.lag('login', 60_000);
  await signInAs('maya', 'not her password');
  await waitFor(() => expect(sent('login')).toHaveLength(1));
  await press('Sign me in!');
  standIn.control.clearFaults();

  await screen.findByText('Wrong username or password.');
  // Counted after the answer, so a login queued by the second press would show up too.
  expect(sent('login')).toHaveLength(1);
  expect(await nameField()).toHaveValue('maya');
  expect(passwordField()).toHaveAttribute('type', 'password');
  await press('Show password');
  await waitFor(() => expect(passwordField()).not.toHaveAttribute('type', 'password'));
  expect(passwordField()).toHaveValue('not her password');
});

test('after a doubt the check stays visible for the next attempt', async () => {
  standIn.control.setCaptcha('both fail');
  await signInAs('maya', maya.password);
  await press('I am a human');
  await screen.findByText('The captcha was not solved. Please try again.');

  standIn.control.setCaptcha('passes');
  await press('Sign me in!');
  await press('I am a human');
  await signedIn();
  // The first attempt sends two logins, one after the invisible check and one after the visible
  // one. The second attempt starts with the visible check, so "v2-invisible" occurs only once.
  expect(sent('login')).toMatchObject(
    ['v2-invisible', 'v2', 'v2'].map((captchaVersion) => ({ variables: { args: { captchaVersion } } })),
  );
});

test('a captcha that is out of order is told, and can be tried again', async () => {
  standIn.control.setCaptcha('unreachable');
  await signInAs('maya', maya.password);
  await screen.findByText('The security check could not be made. Please try again.');

  standIn.control.setCaptcha('passes');
  await press('Sign me in!');
  await signedIn();
});

test('an answer that is not authenticated leaves no token and no event', async () => {
  const track = jest.spyOn(productAnalytics, 'track');
  // Carries a token although it isn't authenticated, so the test fails if the token alone were
  // taken as a sign-in.
  const login = { __typename: 'LoginResult', authenticated: false, token: 'of-nobody' };
  // Taken before the spy is set, because the spy passes other requests on to it and would
  // otherwise call itself.
  const { fetch } = globalThis;
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address, options) =>
      String(address).endsWith('/api-auth') ? Response.json({ data: { login } }) : fetch(address, options),
    );
  await signInAs('maya', maya.password);

  // Once the dialog has closed the answer has been dealt with, so the absences checked next mean
  // something.
  await waitFor(() => expect(screen.queryByLabelText('Password')).toBeNull());
  expect(await readToken()).toBeNull();
  expect(useAuthStore.getState().authenticated).toBe(false);
  expect(track).not.toHaveBeenCalled();
});

test('a password reset: too short, refused, then sent', async () => {
  renderView(null);
  openModal('LoginModal');
  await press('Forgot password?');
  await screen.findByText(/request a password reset link/);

  // The leading space doesn't count: " ma" is two characters and too short. Typing "ya" after it
  // makes " maya", which is long enough and is sent as "maya".
  await member.type(await nameField(), ' ma{Enter}');
  await screen.findByText('Please enter minimum 3 characters');
  await member.type(await nameField(), 'ya');
  await waitFor(() => expect(screen.queryByText('Please enter minimum 3 characters')).toBeNull());

  // Fails one request only, so the same button works at the second press and its request is at
  // index 1.
  standIn.control.fail('resetPassword', 'Not now.', 1);
  await press('Reset password');
  await screen.findByText('Not now.');

  await press('Reset password');
  await screen.findByText(/An email has been sent!/);
  expect(screen.queryByText('Not now.')).toBeNull();
  expect(sent('resetPassword')[1]?.variables).toEqual({ email: 'maya', lang: 'en' });
  expect(standIn.control.outbox).toMatchObject([{ to: maya.email }]);
});
