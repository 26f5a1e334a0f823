import { memberNamed } from '@server/world/members';
import { member, pass, renderApp, signIn, standIn } from '@test/bed';
import { act, screen } from '@testing-library/react';
import { GET_GROUP } from '@/api/main/groups';
import { createClient } from '@/core/client/createClient';
import { openModal } from '@/core/navigation/dialogs';

const account = () => memberNamed(standIn.world, 'maya').account;

async function openPromotion(credits: number, withPhoto = true) {
  const { groups, photos } = standIn.world;
  for (const group of groups) group.photo = withPhoto ? photos[0] : undefined;
  account().credits = credits;
  await signIn();
  const { data } = await createClient().query({ query: GET_GROUP, variables: { groupId: 'sunday-walkers' } });
  const group = data?.getGroup;
  if (!group) throw new Error('The sample group is missing.');
  renderApp();
  await screen.findByText('Log Out');
  act(() => openModal('GroupAdModal', { group }));
  await screen.findByText('Promote group');
  await pass(500);
}

test('a group without a photo leads to the upload, whatever the balance', async () => {
  await openPromotion(1000, false);
  expect(screen.queryByText(/Create Ad/)).toBeNull();
  await member.click(screen.getByText('Set group image'));
  await screen.findByText('Upload group image');
});

test('299 credits are too few', async () => {
  await openPromotion(299);
  screen.getByText('You currently have 299 credits. You need to get more credits to create a new ad.');
});

test('300 credits buy the promotion', async () => {
  await openPromotion(300);
  await member.click(screen.getByText('Create Ad 300 Credits'));
  await screen.findByText('The group will start to be promoted within a few minutes.');
  expect([account().credits, standIn.world.groups[0]?.promoted]).toEqual([0, true]);
});
