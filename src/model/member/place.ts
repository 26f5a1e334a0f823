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

export const locationOf = ({ point, ...names }: ChosenPlace) => ({
  ...names,
  geo: { coordinates: [point.longitude, point.latitude] },
});

export const sameNames = (a: PlaceNames, b: PlaceNames) =>
  a.city === b.city && a.county === b.county && a.country === b.country;
