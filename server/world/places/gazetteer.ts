import { highestFirst } from '../lists';
import { once } from '../once';
import { kmBetween } from './locations';
import { type Coordinates, type Town, towns } from './towns';

type Row = [city: string, county: string, country: string, latitude: number, longitude: number];

/** This close to a town of the seeded world, an entry is that town under another spelling. */
const SAME_TOWN_KM = 10;

const others = () =>
  (require('../../../assets/map/towns.json') as Row[])
    .map(([city, county, country, lat, lng]): Town => ({ city, county, country, coordinates: [lng, lat] }))
    .filter((other) => !towns.some((town) => kmBetween(town.coordinates, other.coordinates) < SAME_TOWN_KM));

/** "Malmö" is found by "malmo". */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').trim().toLowerCase();
const wordsOf = (text: string) => plain(text).match(/[\p{L}\p{N}]+/gu) ?? [];

/** The towns of the seeded world, then every other that the app's map names, the largest first. */
const entries = once(() =>
  [...towns, ...others()].map((town) => ({
    town,
    words: wordsOf(`${town.city} ${town.county} ${town.country}`),
  })),
);

/** The nearest first. */
export function townsAround(point: Coordinates, withinKm: number) {
  const km = (town: Town) => kmBetween(town.coordinates, point);
  const near = entries()
    .map(({ town }) => town)
    .filter((town) => km(town) <= withinKm);
  return highestFirst(near, (town) => -km(town));
}

/** By the beginnings of the words in their names. A town of that very name comes first, then one that begins so. */
export function townsMatching(text: string) {
  const typed = wordsOf(text);
  if (typed.length === 0) return [];
  const found = entries().filter(({ words }) =>
    typed.every((start) => words.some((word) => word.startsWith(start))),
  );
  const likeness = (city: string) => Number(city === plain(text)) + Number(city.startsWith(plain(text)));
  return highestFirst(
    found.map(({ town }) => town),
    ({ city }) => likeness(plain(city)),
  );
}
