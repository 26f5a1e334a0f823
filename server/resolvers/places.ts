/*
 * Names a position by a town or country, and suggests towns for typed text. A position is tried
 * against close towns first, then against the country it lies in, and only then against that
 * country's towns in a wider radius. Both queries work on the same list of towns and change
 * nothing.
 */
import { Refusal } from '../graphql/context';
import type { Resolvers } from '../graphql/resolverTypes';
import { highestFirst } from '../world/lists';
import { isOnEarth, kmBetween } from '../world/locations';
import { type Coordinates, type Town, towns } from '../world/towns';

const SUGGESTIONS = 8;
/** This close, a point belongs to a town whatever the coarse coastline says. */
const TOWN_RADIUS_KM = 25;
/** Further from any known town, only the country is named. */
const REGION_RADIUS_KM = 300;

/** "Malmö" is found by "malmo". */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').trim().toLowerCase();

/**
 * Negating the distance puts the nearest town first, so find returns that one, or undefined when
 * even it is too far away.
 */
const nearest = (among: Town[], point: Coordinates, withinKm: number) =>
  highestFirst(among, (town) => -kmBetween(town.coordinates, point)).find(
    (town) => kmBetween(town.coordinates, point) <= withinKm,
  );

export const places: Resolvers = {
  Query: {
    async reverseGeocode({ lat, lng }) {
      // Coordinates hold longitude before latitude, the reverse of the usual spoken order.
      const point: Coordinates = [Number.parseFloat(lng), Number.parseFloat(lat)];
      if (!isOnEarth(point)) throw new Refusal('This is not a position.');
      const town = nearest(towns, point, TOWN_RADIUS_KM);
      if (town) return town;

      // The land module is loaded on demand, so points close to a town are answered without it.
      const country = (await import('../world/land')).countryAt(point);
      if (!country) return null;
      // Searching within the country keeps a point near a border from being named after a town on
      // the other side.
      const inCountry = towns.filter((other) => other.country === country);
      return nearest(inCountry, point, REGION_RADIUS_KM) ?? { country };
    },

    placeAutocomplete({ text }) {
      const words = plain(text)
        .split(/[\s,]+/)
        .filter(Boolean);
      if (words.length === 0) return [];
      const found = towns.filter(({ city, county, country }) => {
        // The leading space lets a word match only at the start of a name: "new y" finds New York
        // through " new" and " y", while "ork" finds nothing there.
        const names = ` ${plain(`${city} ${county} ${country}`)}`;
        return words.every((word) => names.includes(` ${word}`));
      });
      // The whole typed text is compared with the town's own name. "ber" scores 1 for Berlin and 0
      // for a town matched by its county alone, which therefore comes later.
      return highestFirst(found, ({ city }) => Number(plain(city).startsWith(plain(text))))
        .slice(0, SUGGESTIONS)
        .map(({ coordinates, ...names }) => ({ ...names, geo: { coordinates } }));
    },
  },
};
