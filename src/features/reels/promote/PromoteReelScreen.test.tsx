import { memberNamed } from '@server/world/members';
import { member, renderApp, signIn, standIn } from '@test/bed';
import { screen } from '@testing-library/react';

const maya = () => memberNamed(standIn.world, 'maya');

async function openByLink(credits: number, promoteDiscount = false) {
  maya().account.credits = credits;
  await signIn('maya');
  const own = standIn.world.reels.filter(({ ownerId }) => ownerId === maya()._id);
  renderApp(`/promote-reel/${own.find((reel) => reel.promoteDiscount === promoteDiscount)?._id}`);
}

test("the discounted reel in one's own list costs 150 credits, and turns to its countdown", async () => {
  maya().account.credits = 150;
  await signIn('maya');
  renderApp('/my-reels');
  const [, discounted] = await screen.findAllByLabelText('Promote reel');
  if (discounted) await member.click(discounted);
  await screen.findByText(/for 150 credits. 50% discount!/);
  await member.click(await screen.findByText('Promote video 150 Credits'));
  await screen.findByText('Your video is currently promoted!');
  expect(screen.getByRole('timer')).toHaveTextContent(/^4[78]:|2 days/);
  expect(maya().account.credits).toBe(0);
});

test('a link to the discounted reel names the price that is charged', async () => {
  await openByLink(150, true);
  await screen.findByText('Promote video 150 Credits');
});

test('one credit short of the full price, nothing is offered', async () => {
  await openByLink(299);
  await screen.findByText(/299 credits. You need to get more credits to promote video./);
  expect(screen.queryByText(/300 Credits/)).toBeNull();
});

test('nothing is offered while it is unknown whether the reel is promoted', async () => {
  standIn.control.fail('reelPromotion', 'Not now.', 1);
  await openByLink(300);
  await screen.findByText('Not now.');
  expect(screen.queryByText(/300 Credits/)).toBeNull();
  await member.click(screen.getByText('Retry'));
  await screen.findByText('Promote video 300 Credits');
});
