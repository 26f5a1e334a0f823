import type { Point } from '@/device/system/position.types';
import type { Region } from '@/device/views/SystemMap.types';

/** A place on the Mercator square, from 0 at its west and north edges to 1; or one in the view, in its units. */
export type Spot = { x: number; y: number };
export type Size = { width: number; height: number };
/** What a map shows: the spot in its middle, and how wide the whole world is drawn. */
export type Camera = Spot & { scale: number };

const RADIANS = Math.PI / 180;
const between = (low: number, value: number, high: number) => Math.max(low, Math.min(value, high));
const rounded = (degrees: number) => Number(degrees.toFixed(5));

export const project = ({ longitude, latitude }: Point): Spot => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.asinh(Math.tan(between(-85, latitude, 85) * RADIANS)) / (2 * Math.PI),
});

export const inView = (spot: Spot, { x, y, scale }: Camera, { width, height }: Size): Spot => ({
  x: (spot.x - x) * scale + width / 2,
  y: (spot.y - y) * scale + height / 2,
});

const onSquare = (spot: Spot, { x, y, scale }: Camera, { width, height }: Size): Spot => ({
  x: x + (spot.x - width / 2) / scale,
  y: y + (spot.y - height / 2) / scale,
});

/** The point of the Earth under a spot of the view. */
export function pointAt(spot: Spot, camera: Camera, size: Size): Point {
  const { x, y } = onSquare(spot, camera, size);
  return {
    latitude: rounded(Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) / RADIANS),
    longitude: rounded(between(-180, (x - 0.5) * 360, 180)),
  };
}

/** The nearest camera with which the world fills the view, and is drawn no wider than `closest`. */
export function confined(camera: Camera, { width, height }: Size, closest: number): Camera {
  const scale = between(Math.max(width, height, 1), camera.scale, closest);
  const inside = (centre: number, length: number) =>
    between(length / 2 / scale, centre, 1 - length / 2 / scale);
  return { x: inside(camera.x, width), y: inside(camera.y, height), scale };
}

export const dragged = ({ x, y, scale }: Camera, by: Spot): Camera => ({
  x: x - by.x / scale,
  y: y - by.y / scale,
  scale,
});

/** What lies under the spot `around` of the view stays there. */
export function zoomed(camera: Camera, scale: number, around: Spot, size: Size): Camera {
  const [before, after] = [onSquare(around, camera, size), onSquare(around, { ...camera, scale }, size)];
  return { x: camera.x + before.x - after.x, y: camera.y + before.y - after.y, scale };
}

export function cameraFor(region: Region, { width, height }: Size): Camera {
  const tall = region.latitudeDelta / Math.cos(region.latitude * RADIANS);
  return { ...project(region), scale: 360 * Math.min(width / region.longitudeDelta, height / tall) };
}

/** A share of the way between two cameras. On a long way it rises, so that the member sees where it goes. */
export function onTheWay(from: Camera, to: Camera, share: number, { width }: Size): Camera {
  const eased = share * share * (3 - 2 * share);
  const growth = to.scale / from.scale;
  // Most of the distance is covered while much of the world is in view.
  const covered = Math.abs(growth - 1) < 0.001 ? eased : (1 - growth ** -eased) / (1 - 1 / growth);
  const rise = (Math.hypot(to.x - from.x, to.y - from.y) / width) * 3 * covered * (1 - covered);
  return {
    x: from.x + (to.x - from.x) * covered,
    y: from.y + (to.y - from.y) * covered,
    scale: 1 / (1 / (from.scale * growth ** eased) + rise),
  };
}
