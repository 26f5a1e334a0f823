import { member, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { fireEvent, screen, waitFor } from '@testing-library/react';

const field = () => screen.findByLabelText('Type your message here');
const write = async (value: string) => fireEvent.change(await field(), { target: { value } });

beforeEach(async () => {
  await signIn();
  renderApp();
  await press('Contact support');
});

test.each([
  ['  \n ', 'You must write a message to send feedback.'],
  ['Too short', 'Too short message. Minimum 10 characters required.'],
])('%j is not sent', async (typed, objection) => {
  await write(typed);
  await press('Send');
  await screen.findByText(objection);
  expect(sent('sendFeedback')).toEqual([]);
});

test('a refusal keeps the form; then the text goes with the type chosen last, and the form closes', async () => {
  standIn.control.fail('sendFeedback', 'Not now.', 1);
  await write('The wheel   squeaks.');
  await press('Send');
  await screen.findByText('Not now.');

  await member.click(screen.getByLabelText('Type of feedback'));
  await press('Bug');
  await waitFor(() => expect(screen.queryByText('Feedback')).toBeNull());
  await press('Send');
  await screen.findByText('Thank you for your feedback!');
  expect(standIn.world.feedback).toMatchObject([{ subject: 'BUG', message: 'The wheel squeaks.' }]);
  await waitFor(() => expect(screen.queryByText('Other options')).toBeNull());
});

test('"Support Chat" opens the chat with the seeded support member', async () => {
  await press('Support Chat');
  await screen.findAllByText(/Talvoren Support/);
});
