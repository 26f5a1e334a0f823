import { memberNamed } from '@server/world/members';
import { member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { navigate } from '@/core/navigation/routes';

const { control } = standIn;
const write = async (value: string) =>
  fireEvent.change(await screen.findByRole('textbox'), { target: { value } });

/** The world keeps only the ideas of these members. */
async function openMeets(username: string, authors: string[]) {
  const ids = authors.map((author) => memberNamed(standIn.world, author)._id);
  standIn.world.meets = standIn.world.meets.filter(({ userId }) => ids.includes(userId));
  await signIn(username);
  renderApp();
  await screen.findByText('Travel Plans');
  navigate('MeetScreen');
}

test('refused interest brings the button back, and granted interest stays', async () => {
  control.fail('interestedMeet', 'Not now.', 1);
  await openMeets('maya', ['jonas']);
  await press("I'm interested!");
  await screen.findByText('Not now.');
  await press("I'm interested!");
  await screen.findByText('You are interested in this meet idea!');
  await waitFor(() => expect(standIn.world.meets[0]?.interestedIds).toHaveLength(4));
  expect(screen.queryByLabelText('Delete meet idea')).toBeNull();
});

test("an administrator deletes another member's idea", async () => {
  control.setAdmin('maya', 'on');
  await openMeets('maya', ['jonas']);
  await press('Delete meet idea');
  await screen.findByText('Confirm');
  await pass(500);
  await press('Confirm');
  await screen.findByText(/^Currently, no meeting ideas/);
});

test('the owner sees who is interested', async () => {
  await openMeets('maya', ['maya']);
  await press(/^3 members are interested!/);
  await waitFor(() =>
    expect(sent('interestedMeetUsers')[0]?.variables).toMatchObject({ meetId: standIn.world.meets[0]?._id }),
  );
});

test('an idea is cut before an emoji, and published at home with its colon codes', async () => {
  await openMeets('maya', []);
  await member.click(await screen.findByText('Publish a meet idea'));
  await write(`😀${'a'.repeat(97)}😀`);
  await screen.findByText('99/100');
  await screen.findByText('Berlin, Germany, Berlin');
  await press('Publish your meet idea');
  await screen.findByText('No one is interested in your meet idea yet');
  screen.getByText(`😀${'a'.repeat(57)}...`);
  expect(standIn.world.meets).toMatchObject([
    { text: `:grinning:${'a'.repeat(97)}`, type: 'Date', when: 'Today' },
  ]);
});

test('a short text is told first, then a missing place', async () => {
  await openMeets('nora', []);
  await member.click(await screen.findByText('Publish a meet idea'));
  await write('Nine only');
  await press('Publish your meet idea');
  await screen.findByText('Too short text for meet idea.');
  await write('Nine only ');
  await press('Publish your meet idea');
  await screen.findByText('Please select location.');
  expect(sent('addMeet')).toEqual([]);
});
