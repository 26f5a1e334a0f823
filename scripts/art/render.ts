// `npm run art` renders everything into assets/; `npm run art -- logo` only the files with "logo" in their name.
import { mkdir, writeFile } from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';
import { chatAnimations } from './animations/chats';
import { heartAnimations } from './animations/hearts';
import { prizeAnimations } from './animations/prizes';
import { signalAnimations } from './animations/signals';
import { travelAnimations } from './animations/travel';
import { brandPictures } from './brand';
import { discoverPictures } from './discover/pictures';
import { giftPictures } from './gifts';
import { headerPictures } from './headers';
import { invitePictures } from './invites';
import { loginScene, loginVideo } from './loginVideo';
import { peoplePictures } from './people';
import { rewardPictures } from './rewards';
import { serviceLogos } from './services';
import { type Picture, toSvg } from './svg';
import { themePreviews } from './themePreviews';

/**
 * Keys are paths below assets/, and where two lists share a key the later one wins. The poster is
 * the scene at time 0, the same moment as the film's first frame.
 */
const pictures: Record<string, Picture> = {
  ...brandPictures,
  ...discoverPictures,
  ...giftPictures,
  ...invitePictures,
  ...peoplePictures,
  ...headerPictures,
  ...rewardPictures,
  ...serviceLogos,
  ...themePreviews,
  'login/bgPoster.jpg': loginScene(0),
};
const animations = {
  ...chatAnimations,
  ...heartAnimations,
  ...prizeAnimations,
  ...signalAnimations,
  ...travelAnimations,
};

/**
 * Any name that does not end in .jpg becomes a PNG, which keeps transparency.
 */
function encode(name: string, picture: Picture) {
  const image = sharp(Buffer.from(toSvg(picture)));
  if (name.endsWith('.jpg')) return image.jpeg({ quality: 84, mozjpeg: true }).toBuffer();
  return image.png({ compressionLevel: 9, adaptiveFiltering: true }).toBuffer();
}

/**
 * `make` is a function so that a file that is not asked for costs nothing: the film needs ffmpeg
 * just when its name matches. The argument is compared with the whole name, folder included, so
 * `login/bg` picks both poster and film.
 */
async function render(name: string, make: () => Promise<Buffer | string> | string) {
  if (!name.includes(process.argv[2] ?? '')) return;
  const file = path.join('assets', name);
  const content = await make();
  // A name may hold a folder, as the poster's does. `recursive` also accepts one that exists.
  await mkdir(path.dirname(file), { recursive: true });
  await writeFile(file, content);
  console.log(`${file}: ${Math.ceil(content.length / 1024)} KB`);
}

/**
 * Files are made one after another, so a failure stops those that follow and leaves the earlier
 * ones written.
 */
async function renderAll() {
  for (const [name, picture] of Object.entries(pictures)) await render(name, () => encode(name, picture));
  for (const [name, document] of Object.entries(animations)) {
    await render(`animations/${name}.json`, () => JSON.stringify(document));
  }
  await render('login/bgVideo.mp4', loginVideo);
}

void renderAll();
