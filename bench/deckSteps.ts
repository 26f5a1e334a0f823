import { setTimeout as wait } from 'node:timers/promises';
import { accounts } from '../server/world/account/accounts';
import { memberNamed } from '../server/world/members';
import type { App, Bench } from './bench';
import { heapSize, mainThreadTime, settle, tapOn } from './measures';

/** Longer than the bar stays deaf after a no, also on a slow phone. */
const VOTE_REST = 750;

/** Opens the moderator's long deck, with nothing that would come between the cards. Gives the votes to cast. */
async function openDeck(bench: Bench, app: App, votes: number) {
  const { username } = accounts.moderator;
  const { world, control } = await bench.serverOf(app);
  memberNamed(world, username).boostOfferExpireDate = undefined;
  control.setAds('off');
  const storage = { 'onboarding-storage': { showMatchHelp: false } };
  const page = await bench.phoneWith(app, { as: username, storage });
  await page.goto('/match');
  await page.getByTestId('shown-card').waitFor();
  await settle(page);
  const tap = await tapOn(page.getByRole('button', { name: 'No', exact: true }), 0);

  async function vote() {
    for (let taps = 0; taps < votes; taps++) {
      // The bar's pause begins with the vote, which on a busy machine is well after the tap.
      const sent =
        app === 'ours' && page.waitForRequest((request) => !!request.postData()?.includes('match('));
      await Promise.all([sent, tap()]);
      await wait(VOTE_REST);
    }
    const cast = control.requests.filter(({ field }) => field === 'match').length;
    if (app === 'ours' && cast !== votes) throw new Error(`${cast} of ${votes} votes were cast.`);
  }
  return { page, vote };
}

export async function timeOfVotes(bench: Bench, app: App, votes: number) {
  const { page, vote } = await openDeck(bench, app, votes);
  return mainThreadTime(page, vote);
}

export async function heapAfterVotes(bench: Bench, app: App, votes: number) {
  const { page, vote } = await openDeck(bench, app, votes);
  await vote();
  return heapSize(page);
}
