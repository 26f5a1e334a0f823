import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import type { StandIn } from '../server/standIn';
import { flow, type Walk } from './harness/flow';
import { eventually, see, seeNo, seePicture, shown } from './harness/looking';
import { chooseImage } from './harness/walks';

const canvas = (width: number, height: number, background: string) =>
  sharp({ create: { width, height, channels: 3, background } });

/** 800 by 400: red on the left, blue on the right. */
const redAndBlue = async () =>
  canvas(800, 400, 'red')
    .composite([{ input: await canvas(400, 400, 'blue').png().toBuffer(), gravity: 'east' }])
    .png()
    .toBuffer();

async function openPhotoDialog({ openApp }: Walk) {
  const page = await openApp({ as: 'maya' });
  await shown(page, 'My Photos').tap();
  await seePicture(page, '/media/pictures/small/');
  await shown(page, 'Add photo').tap();
  return page;
}

const newestPicture = ({ world }: StandIn) =>
  eventually(() => {
    const file = world.storage.files.get(world.photos.at(-1)?.path ?? '');
    assert.ok(file, 'no photo has been stored');
    return sharp(file.body);
  });

const targetsAsked = ({ control }: StandIn) =>
  control.requests.filter(({ field }) => field === 'uploadPhoto');

async function dragCrop(page: Page, across: number) {
  const frame = page.getByRole('dialog').getByRole('img', { name: 'Photo' });
  await frame.hover();
  await page.mouse.down();
  await page.mouse.move(195 + across, 400, { steps: 10 });
  await page.mouse.up();
}

flow('a photo is cropped where the member puts it, processed, and then shown', async (walk) => {
  const page = await openPhotoDialog(walk);
  await chooseImage(page, 'flag.png', await redAndBlue());
  await dragCrop(page, -190);
  await shown(page, 'Use photo').tap();

  await see(page, 'Processing...');
  await seeNo(page, 'Processing...');
  await seePicture(page, '/storage/');

  const picture = await newestPicture(walk.standIn);
  const { width, height, format } = await picture.metadata();
  assert.deepEqual({ width, height, format }, { width: 300, height: 400, format: 'png' });
  const [red, , blue] = (await picture.stats()).channels;
  assert.ok(red && blue && red.mean < 20 && blue.mean > 235, 'the crop is not on the blue half');
});

flow('a photo can be cropped offline, and is sent once the network is back', async (walk) => {
  const page = await openPhotoDialog(walk);
  // Once before, so that the dialog's own code is there whether or not the app has been idle.
  await chooseImage(page, 'flag.png', await redAndBlue());
  await shown(page, 'Cancel').tap();

  await page.context().setOffline(true);
  await chooseImage(page, 'flag.png', await redAndBlue());
  await see(page, 'Use photo');
  await page.context().setOffline(false);
  await shown(page, 'Use photo').tap();

  const { width, height } = await (await newestPicture(walk.standIn)).metadata();
  assert.deepEqual([width, height], [300, 400]);
});

flow('a GIF and a file of one byte too many are refused; the largest size passes', async (walk) => {
  const page = await openPhotoDialog(walk);
  await chooseImage(page, 'wave.gif', await canvas(30, 40, 'red').gif().toBuffer());
  await see(page, 'Only the following file extensions are allowed: jpg, jpeg, png [gif]');

  await chooseImage(page, 'huge.jpg', 128_000_001);
  await see(page, 'Too big file. Max allowed size is 128 mb');
  assert.deepEqual(targetsAsked(walk.standIn), []);

  walk.standIn.control.fail('uploadPhoto', 'That will do.');
  await chooseImage(page, 'large.jpg', 128_000_000);
  await see(page, 'That will do.');
  assert.deepEqual(targetsAsked(walk.standIn)[0]?.variables, {
    args: { contentType: 'image/jpeg', contentLength: '128000000', fileName: 'large.jpg' },
  });
});

flow('a storage that answers 200 is an error with its text, and no new photo', async (walk) => {
  const { world, control } = walk.standIn;
  const before = world.photos.length;
  control.answerUploads(200, 'Thanks, but no.');
  const page = await openPhotoDialog(walk);
  await chooseImage(page, 'flag.png', await redAndBlue());
  await shown(page, 'Use photo').tap();

  await see(page, 'Thanks, but no.');
  await see(page, 'Image from library');
  assert.equal(world.photos.length, before);
});

flow('the camera takes a photo of 3 to 4, and is off after every visit', async (walk) => {
  const page = await openPhotoDialog(walk);
  const takeStream = () =>
    page.locator('video').evaluateHandle((video: HTMLVideoElement) => video.srcObject as MediaStream);

  for (const leave of ['Cancel', 'Use photo']) {
    await page.getByRole('button', { name: 'Photo with camera' }).tap();
    const stream = await takeStream();
    if (leave === 'Use photo') await shown(page, 'Take photo').tap();
    await shown(page, leave).tap();
    await page.waitForFunction(({ active }) => !active, stream);
  }
  const { width, height, format } = await (await newestPicture(walk.standIn)).metadata();
  assert.deepEqual([format, (width / height).toFixed(2)], ['jpeg', '0.75']);
});

/** How long the page stands still when it decodes and encodes a picture itself, on this machine and just now. */
async function redrawInPage(src: string) {
  const image = new Image();
  await new Promise((onload) => Object.assign(image, { onload, src }));
  const start = performance.now();
  const sheet = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
  sheet.getContext('2d')?.drawImage(image, 0, 0);
  sheet.toDataURL('image/jpeg', 0.8);
  return Math.round(performance.now() - start);
}

flow('a photo of 12 megapixels is turned upright and uploaded without freezing the page', async (walk) => {
  const noise = { type: 'gaussian', mean: 128, sigma: 30 } as const;
  const photo = await sharp({ create: { width: 4000, height: 3000, channels: 3, background: 'gray', noise } })
    .withMetadata({ orientation: 6 })
    .jpeg({ quality: 90 })
    .toBuffer();
  const page = await openPhotoDialog(walk);
  // Work on the picture shows as a long task, unless it is done elsewhere.
  const tasks = await page.evaluateHandle(() => {
    const ended: PerformanceEntry[] = [];
    new PerformanceObserver((list) => ended.push(...list.getEntries())).observe({ type: 'longtask' });
    return ended;
  });
  await chooseImage(page, 'holiday.jpg', photo);
  await shown(page, 'Use photo').tap();
  await see(page, 'Processing...');

  const longest = await tasks.evaluate((ended) => Math.max(0, ...ended.map(({ duration }) => duration)));
  const frozen = await page.evaluate(redrawInPage, walk.standIn.world.photos.at(-1)?.path ?? '');
  console.log(`The longest task: ${longest} ms, beside ${frozen} ms for the same work in the page.`);
  assert.ok(longest < frozen, 'the page stood still');
  const { width, height } = await (await newestPicture(walk.standIn)).metadata();
  assert.deepEqual([width, height], [3000, 4000]);
});
