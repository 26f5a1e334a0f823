import type { Maybe } from '@/model/maybe';

/** Longitude first, then latitude. */
export type Coordinates = Maybe<readonly Maybe<number>[]>;

const EARTH_DIAMETER_METERS = 12_756_274;

/** The position in degrees, if the pair holds one: the server writes [0, 0] for none. */
export function positionOf(coordinates: Coordinates) {
  const [longitude, latitude] = coordinates?.length === 2 ? coordinates : [];
  if (longitude == null || latitude == null || (longitude === 0 && latitude === 0)) return undefined;
  return { longitude, latitude };
}

/** The position of a profile, if it is good enough to be matched by. */
export function usablePosition(geo: Maybe<{ type: Maybe<string>; coordinates: Coordinates }>) {
  const position = geo?.type === 'Point' ? positionOf(geo.coordinates) : undefined;
  return position?.latitude && position.longitude ? position : undefined;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;

/** Along the great circle. */
export function getDistanceInMeters(a: Coordinates, b: Coordinates) {
  const [from, to] = [positionOf(a), positionOf(b)];
  if (!from || !to) return undefined;
  const share =
    haversine(to.latitude - from.latitude) +
    Math.cos(radians(from.latitude)) *
      Math.cos(radians(to.latitude)) *
      haversine(to.longitude - from.longitude);
  // Between opposite points of the Earth, rounding can push the share above 1.
  return EARTH_DIAMETER_METERS * Math.asin(Math.sqrt(Math.min(1, share)));
}

export function getDistanceInKm(a: Coordinates, b: Coordinates) {
  const meters = getDistanceInMeters(a, b);
  return meters === undefined ? undefined : meters / 1000;
}
