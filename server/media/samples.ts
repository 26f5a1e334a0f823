import { encode } from 'blurhash';
import { describePerson, type Person } from './portraits';
import { sceneColors, type SceneName } from './scenes';

/** Where a picture or a video is found on this server, and what stands in for it while it loads. */
export type MediaFile = { path: string; thumbnailPath: string; blurhash: string };

export const VOICE_SAMPLE_PATH = '/media/clips/voice.m4a';

export function samplePicture(scene: SceneName, person?: Person): MediaFile {
  const name = [scene, ...(person ? describePerson(person) : [])].join('-');
  return {
    path: `/media/pictures/full/${name}.webp`,
    thumbnailPath: `/media/pictures/small/${name}.webp`,
    blurhash: blurhashOf(sketch(scene, person)),
  };
}

export const sampleClip = (scene: SceneName): MediaFile => ({
  ...samplePicture(scene),
  path: `/media/clips/${scene}.mp4`,
});

const SKETCH = { width: 5, height: 6 };

/** The picture in a few dots of colour: enough for a blur, and far quicker than drawing it. */
function sketch(scene: SceneName, person?: Person) {
  const [sky, horizon, ground] = sceneColors(scene);
  const [hair, skin, clothes] = person ? ['#3a302c', `#${person.skin}`, `#${person.clothes}`] : [];
  const row = (edge: string, side = edge, middle = side) => [edge, side, middle, side, edge];
  return [
    row(sky),
    row(sky, sky, hair),
    row(horizon, skin),
    row(horizon, horizon, skin),
    row(ground, clothes),
    row(clothes ?? ground),
  ].join();
}

const blurhashes = new Map<string, string>();

function blurhashOf(dots: string) {
  const known = blurhashes.get(dots);
  if (known) return known;
  const pixels = Buffer.from(dots.replace(/#(\w+),?/g, '$1ff'), 'hex');
  const blurhash = encode(new Uint8ClampedArray(pixels), SKETCH.width, SKETCH.height, 3, 3);
  blurhashes.set(dots, blurhash);
  return blurhash;
}
