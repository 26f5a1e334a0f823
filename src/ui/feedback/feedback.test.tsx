import { CombinedGraphQLErrors, ServerError } from '@apollo/client';
import { pass, renderView, signIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { MISSING_TOKEN_MESSAGE } from '@/core/client/failures';
import { translationConfig } from '@/core/language/translations';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { showToast } from '@/core/toasts';
import { ErrorAlert } from './ErrorAlert';

const refused = (...messages: string[]) =>
  new CombinedGraphQLErrors({ errors: messages.map((message) => ({ message })) });
const failed = (bodyText: string, response = new Response()) =>
  new ServerError('Status 500', { response, bodyText });
const boxes = () => screen.queryAllByRole('alert').map((box) => box.textContent);

test.each([
  ['nothing', undefined, ['Undefined error occurred.']],
  ['a text', 'User not found.', ['User not found.']],
  ['two refusals', refused('First', 'Second'), ['First', 'Second']],
  ['a failure in plain words', failed('Bad gateway'), ['Bad gateway']],
  ['a failure with a list', failed('{"errors":[{"message":"A"},{"message":"B"}]}'), ['A', 'B']],
  ['a failure with an empty list', failed('{"errors":[]}'), []],
  ['a failure without words', failed(''), ['Status 500']],
  ['the end of a sign-in', failed('Unauthorized', new Response('', { status: 401 })), []],
  ['any other error', new Error('Broken'), ['Broken']],
  ['a plain record', { code: 7 }, []],
])('the error boxes for %s', (_, error, texts) => {
  renderView(<ErrorAlert error={error} />);
  expect(boxes()).toEqual(texts);
});

test.each([
  [refused('Other', MISSING_TOKEN_MESSAGE), false],
  [MISSING_TOKEN_MESSAGE, true],
])("only the server's own word of a missing token signs out", async (error, authenticated) => {
  await signIn();
  renderView(<ErrorAlert error={error} />);
  expect(useAuthStore.getState().authenticated).toBe(authenticated);
});

test('a toast is an alert in the language of the member; the newest stays for its time', async () => {
  renderView(null);
  await translationConfig.changeLanguage('de');
  showToast('Undefined error occurred.', 'error');
  await waitFor(() => expect(boxes()).toEqual(['Ein unbekannter Fehler ist aufgetreten.']));
  showToast<string>('Thanks :star-struck:', 'success', undefined, 1000);
  await waitFor(() => expect(boxes()).toEqual(['Thanks 🤩']));
  await pass(1000);
  await waitFor(() => expect(boxes()).toEqual([]));
});
