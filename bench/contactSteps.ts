import { viewPath } from '../e2e/harness/views';
import { ADDRESS_BOOK_PATH, sampleAddressBook } from '../server/outside/addressBook';
import { accounts } from '../server/world/account/accounts';
import type { App, Bench } from './bench';
import { mainThreadTime, settle, tapOn } from './measures';

/** One tick in an address book of that size, until the button counts it. */
export async function timeOfTicking(bench: Bench, app: App, contacts: number) {
  const page = await bench.phoneWith(app, { as: accounts.maya.username });
  await page.route(`**${ADDRESS_BOOK_PATH}`, (route) => route.fulfill({ json: sampleAddressBook(contacts) }));
  await page.goto(viewPath('InviteContacts'));
  const first = page.getByRole('checkbox').first();
  await first.waitFor();
  await settle(page);

  const time = await mainThreadTime(page, await tapOn(first));
  await page.getByText('Invite 1').waitFor();
  return time;
}
