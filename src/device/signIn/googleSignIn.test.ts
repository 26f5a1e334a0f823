import { promptGoogle } from './googleSignIn';

/** Opens the prompt, and gives a way to answer as its window would. */
function openPrompt() {
  const popup = { closed: false };
  const open = jest.spyOn(window, 'open').mockReturnValue(popup as Window);
  const answer = promptGoogle(location.origin);
  const state = new URL(String(open.mock.lastCall?.[0])).searchParams.get('state');
  const send = (fragment: string, sender = {}) =>
    window.dispatchEvent(
      Object.assign(new Event('message'), {
        data: `${location.origin}/oauthredirect.html#${fragment}`,
        source: popup,
        origin: location.origin,
        ...sender,
      }),
    );
  return { popup, answer, state, send };
}

test('takes the answer of its own window alone, also when that has just closed', async () => {
  const { popup, answer, state, send } = openPrompt();
  send(`state=${state}&access_token=foreign`, { origin: 'https://elsewhere.example' });
  send(`state=${state}&access_token=framed`, { source: {} });
  popup.closed = true;
  send(`state=${state}&access_token=ours`);
  expect(await answer).toEqual({ type: 'success', accessToken: 'ours' });
});

test('refuses a token that answers another sign-in', async () => {
  const { answer, send } = openPrompt();
  send('state=other&access_token=planted');
  expect(await answer).toMatchObject({ type: 'error' });
});

test('a blocked window is an error, not a wait without end', async () => {
  jest.spyOn(window, 'open').mockReturnValue(null);
  expect(await promptGoogle(location.origin)).toMatchObject({ type: 'error' });
});
