import type { Atlas, Ring } from './atlas';
import { type Camera, inView, type Size, type Spot } from './camera';

export const LABEL_HEIGHT = 14;
const LETTER_WIDTH = 6.5;
const LABEL_GAP = { x: 14, y: 8 };
/** Corners nearer than this to the one before are left out. */
const FINEST = 1.2;

/** One bit for each edge of the view that the spot lies beyond. */
const edgesPassed = ({ x, y }: Spot, { width, height }: Size) =>
  (x < -2 ? 1 : 0) | (x > width + 2 ? 2 : 0) | (y < -2 ? 4 : 0) | (y > height + 2 ? 8 : 0);

function ringPath({ corners, northWest, southEast }: Ring, camera: Camera, size: Size) {
  const [from, to] = [inView(northWest, camera, size), inView(southEast, camera, size)];
  const unseen = edgesPassed(from, size) & edgesPassed(to, size);
  if (unseen || to.x - from.x + to.y - from.y < 2 * FINEST) return '';

  const kept: Spot[] = [];
  for (const corner of corners) {
    const spot = inView(corner, camera, size);
    const [beforeLast, last] = [kept[kept.length - 2], kept[kept.length - 1]];
    if (last && Math.abs(spot.x - last.x) + Math.abs(spot.y - last.y) < FINEST) continue;
    // Of a stretch that runs beyond one edge, only the two ends matter.
    if (
      beforeLast &&
      last &&
      edgesPassed(beforeLast, size) & edgesPassed(last, size) & edgesPassed(spot, size)
    )
      kept.pop();
    kept.push(spot);
  }
  return `M${kept.map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;
}

export const landPath = (rings: Ring[], camera: Camera, size: Size) =>
  rings.map((ring) => ringPath(ring, camera, size)).join('');

type Label = Spot & { key: number; name: string; isTown: boolean; width: number; top: number };

const collide = (a: Label, b: Label) =>
  Math.abs(a.x - b.x) < (a.width + b.width) / 2 + LABEL_GAP.x &&
  Math.abs(a.top - b.top) < LABEL_HEIGHT + LABEL_GAP.y;

/** The names that fit in the view side by side; the earlier in the atlas has the right of way. */
export function labelsInView({ names }: Atlas, camera: Camera, size: Size) {
  const labels: Label[] = [];
  names.forEach(({ name, isTown, spot, fromScale }, key) => {
    if (camera.scale < fromScale) return;
    const { x, y } = inView(spot, camera, size);
    if (edgesPassed({ x, y }, size)) return;
    const label = { key, name, isTown, x, y, width: name.length * LETTER_WIDTH };
    const aboveOrBelow = [y - LABEL_HEIGHT - 2, y + 2].map((top) => ({ ...label, top }));
    const free = aboveOrBelow.find((tried) => !labels.some((other) => collide(tried, other)));
    if (free) labels.push(free);
  });
  return labels;
}

/** Lines without a length, which a round cap turns into dots. */
export const townDots = (labels: Label[]) =>
  labels.map(({ isTown, x, y }) => (isTown ? `M${x.toFixed(1)} ${y.toFixed(1)}h0.1` : '')).join('');
