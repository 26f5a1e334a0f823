import type { Place } from '@/api/types';
import type { Point } from '@/device/system/position.types';

export type PlaceNames = { city: string; county: string; country: string };

/** Names and point come from one and the same choice, and never change apart. */
export type ChosenPlace = PlaceNames & { point: Point };

type AnyNames = Partial<Pick<Place, keyof PlaceNames>> | null | undefined;

export const namesOf = (place: AnyNames): PlaceNames => ({
  city: place?.city ?? '',
  county: place?.county ?? '',
  country: place?.country ?? '',
});

export const hasAllNames = (place: AnyNames) => Object.values(namesOf(place)).every(Boolean);

/** "Potsdam, Brandenburg, Germany", or what there is of it. */
export const placeLine = (place: AnyNames) => Object.values(namesOf(place)).filter(Boolean).join(', ');

/** "Paris, , France": a missing part keeps its place. */
export const placeText = (place: AnyNames) => Object.values(namesOf(place)).join(', ');

/** Other members get a place to about 1 km. It never becomes 0, which would count as no position. */
const roughly = (degrees: number) => Math.round(degrees * 100) / 100 || 0.01;

export const isRough = ({ longitude, latitude }: Point) =>
  longitude === roughly(longitude) && latitude === roughly(latitude);

export const locationOf = ({ point, ...names }: ChosenPlace) => ({
  ...names,
  geo: { coordinates: [roughly(point.longitude), roughly(point.latitude)] },
});

export type PickedLocation = PlaceNames & { geo: { type: 'Point'; coordinates: number[] } };

/** The same for travel plans and meets, whose positions name their type. */
export function pickedLocationOf(place: ChosenPlace): PickedLocation {
  const { geo, ...names } = locationOf(place);
  return { ...names, geo: { type: 'Point', ...geo } };
}

export const sameNames = (a: PlaceNames, b: PlaceNames) =>
  a.city === b.city && a.county === b.county && a.country === b.country;
