/*
 * Views are opened straight from the kit, first by its list and then by address. The addresses
 * carry values that replace parts of the sample, and the picture or title on the screen must
 * follow them.
 */
import { flow } from './harness/flow';
import { see, seePicture, shown } from './harness/looking';
import { viewPath } from './harness/views';
import { landmarks } from './harness/walks';

flow(
  'the kit starts the app on a screen or dialog, with a text of its sample replaced',
  async ({ openApp, standIn }) => {
    const page = await openApp({ as: 'maya', path: '/kit' });
    await shown(page, 'PromoCodeScreen').tap();
    await see(page, 'Promotion Codes');
    await page.goBack();
    await see(page, landmarks.menu);

    // The photo is looked up by morgan's id in the same world that the server answers from, so no
    // path is fixed here.
    const morgan = standIn.world.members.find(({ username }) => username === 'morgan');
    await page.goto(viewPath('ImageViewModal', { username: 'morgan' }));
    await seePicture(page, String(standIn.world.photos.find(({ ownerId }) => ownerId === morgan?._id)?.path));

    await page.goto(viewPath('ConfirmModal', { title: 'Really?' }));
    await see(page, 'Really?');
  },
);
