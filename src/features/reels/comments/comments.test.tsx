import { memberNamed } from '@server/world/members';
import { pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { fireEvent, screen, waitFor, within } from '@testing-library/react';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { navigationRef } from '@/core/navigation/routes';
import { sampleTools } from '@/shell/kit/views/sampleKit';
import { reelDialogSamples } from '@/shell/kit/views/samples/reelDialogs';

const QUESTION = 'Lake or mountains next?';
const { control } = standIn;

const texts = () => screen.getAllByTestId('comment').map(({ textContent }) => textContent);

function commentWith(text: string) {
  const comment = screen.getAllByTestId('comment').find(({ textContent }) => textContent.includes(text));
  if (!comment) throw new Error(`No comment says "${text}".`);
  return within(comment);
}

async function hold(target: HTMLElement) {
  await pass(600);
  fireEvent.mouseDown(target);
  await pass(700);
  fireEvent.mouseUp(target);
}

async function write(prompt: string, text: string) {
  fireEvent.change(await screen.findByLabelText(prompt), { target: { value: text } });
  await press('Send');
}

/** Under Maya's newest reel. */
async function openComments() {
  await signIn('maya');
  renderApp();
  await screen.findByText('Log Out');
  openModal('ReelCommentsModal', await reelDialogSamples.ReelCommentsModal(sampleTools({})));
}

function keepOnlyTheLongThread() {
  const { world } = standIn;
  const id = world.comments.find(({ text }) => text === QUESTION)?._id;
  world.comments = world.comments.filter(({ _id, parentId }) => _id === id || parentId === id);
}

test('more replies skip none and repeat none, and an own reply shows at the foot', async () => {
  keepOnlyTheLongThread();
  await openComments();
  await screen.findByText('7 replies');
  for (const shown of [3, 6, 7]) {
    await press('View more replies');
    await waitFor(() => expect(texts()).toHaveLength(1 + shown));
  }
  expect(screen.queryByText('View more replies')).toBeNull();
  expect(texts()[1]).toContain('The lake, of course.');

  await press('Reply');
  await write('Write a reply', 'Mine');
  await screen.findByText('8 replies');
  await waitFor(() => expect(texts()).toHaveLength(4));
  expect(texts()[3]).toContain('Mine');

  await hold(commentWith('Mine').getByText('Mine'));
  await press('Delete comment');
  await screen.findByText('7 replies');
  expect(screen.queryByText('Mine')).toBeNull();

  control.loseAnswer('addReelComment', 1);
  await press('Reply');
  await write('Write a reply', 'Unanswered');
  await screen.findByText('8 replies');
});

test('a refused comment keeps its text; sent again it shows, beside fresh texts, and can be deleted', async () => {
  keepOnlyTheLongThread();
  await openComments();
  await press('Add Comment');
  await press('Send');
  await screen.findByText('You need to write something to comment.');

  control.fail('addReelComment', 'Not now.', 1);
  await write('Write a comment to the post', 'Hot 🔥');
  await screen.findByText('Not now.');
  Object.assign(standIn.world.comments[0] ?? {}, { text: 'Edited' });
  await press('Send');
  await waitFor(() => expect(isModalOpen('CommentModal')).toBe(false));
  await screen.findByText('Edited');
  expect(standIn.world.comments.at(-1)?.text).toBe('Hot :fire:');
  expect(commentWith('Hot 🔥').queryByText('Like')).toBeNull();

  await hold(commentWith('Hot 🔥').getByText('Hot 🔥'));
  await press('Delete comment');
  await screen.findByText('Comment has been deleted.');
  expect(texts().join()).not.toContain('Hot 🔥');
});

test('a chosen reaction is taken back by sending it again, and a report leaves the dialogs', async () => {
  keepOnlyTheLongThread();
  for (const comment of standIn.world.comments) comment.reactions = [];
  await openComments();
  await screen.findByText(QUESTION);
  await hold(commentWith(QUESTION).getByText('Like'));
  await press('🤩');
  await screen.findByText('🤩 1');
  await press('Unlike');
  await waitFor(() => expect(screen.queryByText('🤩 1')).toBeNull());
  expect(sent('reactToComment').map(({ variables }) => variables?.value)).toEqual(['WOW', 'WOW']);

  await hold(screen.getByText(QUESTION));
  await press('Report comment');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('ReportScreen'));
  expect(isModalOpen('ReelCommentsModal')).toBe(false);
});

test('a failed load is no empty list, and a first comment needs a profile photo', async () => {
  standIn.world.comments = [];
  memberNamed(standIn.world, 'maya').profilePhotoUploadId = undefined;
  control.fail('reelComments', 'Not now.', 1);
  await openComments();
  await press('Retry');
  await screen.findByText('No comments yet. Be the first!');
  await press('Add Comment');
  await screen.findByText('You need to set a profile photo to add comments.');
  expect(isModalOpen('CommentModal')).toBe(false);
});
