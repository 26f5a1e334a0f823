/*
 * Measures distances and checks, reads and builds locations, with longitude before latitude
 * throughout. A location without a usable position becomes undefined in `positionOf` and
 * infinitely far in `kmApart`, so it fails any distance limit.
 */
import type { Location, LocationInput } from '../../generated/schema';
import type { Coordinates } from './towns';

const EARTH_DIAMETER_KM = 12756.274;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/**
 * The haversine formula. Diameter times arcsine equals twice the radius times arcsine, so one
 * degree of latitude comes to about 111.3 km.
 */
export function kmBetween([lngA, latA]: Coordinates, [lngB, latB]: Coordinates) {
  const across = Math.cos(radians(latA)) * Math.cos(radians(latB)) * Math.sin(radians(lngB - lngA) / 2) ** 2;
  return EARTH_DIAMETER_KM * Math.asin(Math.sqrt(Math.sin(radians(latB - latA) / 2) ** 2 + across));
}

/** 0, 0 is no position. */
export function positionOf(location: Location | null | undefined): Coordinates | undefined {
  const [longitude = 0, latitude = 0] = location?.geo?.coordinates ?? [];
  // One coordinate may be 0, as on the equator or the prime meridian, but not both.
  return longitude || latitude ? [longitude, latitude] : undefined;
}

/** Infinitely far when either has no position. */
export function kmApart(a: Location | null | undefined, b: Location | null | undefined) {
  const [from, to] = [positionOf(a), positionOf(b)];
  return from && to ? kmBetween(from, to) : Infinity;
}

/**
 * Takes exactly two numbers: a missing one becomes NaN, which fails its comparison, and a third
 * makes `rest` non-empty.
 */
export const isOnEarth = ([longitude = NaN, latitude = NaN, ...rest]: number[]) =>
  Math.abs(longitude) <= 180 && Math.abs(latitude) <= 90 && rest.length === 0;

export const newLocation = (
  newId: () => string,
  { city, county, country, geo }: LocationInput,
): Location => ({
  _id: newId(),
  city,
  county,
  country,
  geo: geo && { _id: newId(), type: 'Point', coordinates: geo.coordinates },
});
