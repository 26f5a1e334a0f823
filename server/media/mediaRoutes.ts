/*
 * Serves drawn pictures and recorded clips, both to be kept by the browser for a day. A picture's
 * name is its whole recipe: the words in it choose a scene and perhaps a person, who is drawn into
 * the scene before the SVG becomes WebP.
 */
import { join } from 'node:path';
import { bytes, fileIn } from '../http/files';
import { type Call, notFound, type Route } from '../http/route';
import { drawPerson, personFrom } from './portraits';
import { drawScene, sceneNames } from './scenes';

const FOR_A_DAY = 'max-age=86400';

const widths = new Map([
  ['full', 720],
  ['small', 300],
]);

/** The same address always gives the same picture, so all servers of a process share them. */
const rendered = new Map<string, Promise<Buffer>>();

async function picture({ request, url, param }: Call) {
  const width = widths.get(param('size'));
  // For beach-bun-smile.webp this gives beach, bun, smile and webp. The first word must be a
  // scene; a word that matches no feature, such as webp, is ignored.
  const words = param('name').split(/[-.]/);
  const scene = sceneNames.find((name) => name === words[0]);
  if (!width || !scene) return notFound();

  const render = async () => {
    const { default: sharp } = await import('sharp');
    const person = personFrom(words);
    const svg = drawScene(scene, { foreground: person && (await drawPerson(person)) });
    return sharp(Buffer.from(svg)).resize({ width }).webp({ quality: 82, effort: 2 }).toBuffer();
  };
  const image = rendered.get(url.pathname) ?? render();
  // The promise is stored before it settles, so requests that come during a render wait for that
  // same render.
  rendered.set(url.pathname, image);
  return bytes(request, await image, 'image/webp', FOR_A_DAY);
}

const clip = async ({ request, param }: Call) =>
  (await fileIn(join(__dirname, 'clips'), param('name'), request, FOR_A_DAY)) ?? notFound();

export const mediaRoutes: Route[] = [
  { method: 'GET', path: '/media/pictures/:size/:name', answer: picture },
  { method: 'GET', path: '/media/clips/:name', answer: clip },
];
