import { member, renderApp, sent, signIn, standIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';

const buttons = (name: string) => screen.queryAllByRole('button', { name });
const cardCount = () => buttons('Approve').length;

async function decide(name: string, card = 0) {
  const button = buttons(name)[card];
  if (!button) throw new Error(`Card ${card} has no button "${name}".`);
  await member.click(button);
}

async function openQueue(entry: string) {
  await signIn('morgan');
  renderApp();
  await member.click(await screen.findByText('Moderator Menu'));
  await member.click(await screen.findByText(entry));
  await screen.findAllByRole('button', { name: 'Approve' });
}

const id = expect.any(String);

test.each([
  [
    'profile photos',
    'approveProfilePhoto',
    'Reject: Contains children',
    { userId: id, rejectReason: 'ContainsChildren' },
    'photos',
  ],
  [
    'public photos',
    'approvePhoto',
    'Reject: Gender mismatch',
    { uploadId: id, rejectReason: 'GenderMismatch' },
    'photos',
  ],
  ['public videos', 'approveVideo', 'Reject', { uploadId: id }, 'videos'],
  ['video reels', 'approveReel', 'Reject', { reelId: id }, 'reels'],
])('the queue of %s is cleared card by card', async (queue, operation, reject, rejection, things) => {
  await openQueue(`Review ${queue}`);
  for (let decided = 0; cardCount() > 0; decided++) {
    const shown = screen.getAllByText(/^Push (en|dis)abled$/).length;
    await decide(decided === 0 ? reject : 'Approve');
    await waitFor(() => expect(cardCount()).toBeLessThan(shown));
  }
  expect(await screen.findByText(`No ${things} to moderate`)).toBeVisible();

  const [first, second] = sent(operation).map(({ variables }) => variables);
  expect(first).toEqual({ ...rejection, value: false });
  expect(second).toMatchObject({ value: true });
  expect(second).not.toHaveProperty('rejectReason');
});

test('a refused decision leaves its card; a card waits for its answer, but holds up no other', async () => {
  standIn.control.fail('approvePhoto', 'Not now.', 1);
  await openQueue('Review public photos');
  await decide('Approve');
  await screen.findByText('Not now.');
  expect(cardCount()).toBe(3);

  standIn.control.lag('approvePhoto', 60_000);
  await decide('Approve');
  await decide('Reject: Poor quality');
  await decide('Approve', 1);
  await waitFor(() => expect(sent('approvePhoto')).toHaveLength(3));
  standIn.control.clearFaults();
  await waitFor(() => expect(cardCount()).toBe(1));
  expect(sent('approvePhoto').map(({ variables }) => variables)).toMatchObject([
    {},
    { value: true },
    { value: true },
  ]);
});
