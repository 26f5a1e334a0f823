import type { LocationInput } from '../../generated/schema';
import { Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { townsAround, townsMatching } from '../../world/places/gazetteer';
import { countryAt } from '../../world/places/land';
import { isOnEarth } from '../../world/places/locations';
import type { Coordinates } from '../../world/places/towns';

const SUGGESTIONS = 8;
/** This close, a point belongs to a town whatever the coarse coastline says. */
const TOWN_RADIUS_KM = 25;
/** Further from any known town, only the country is named. */
const REGION_RADIUS_KM = 300;
const LONGEST_NAME = 100;

/** A place that is to be kept has a name, and its position, if any, is one point of the Earth. */
export function checkLocation({ city, county, country, geo }: LocationInput) {
  if (geo && ((geo.type ?? 'Point') !== 'Point' || !isOnEarth(geo.coordinates)))
    throw new Refusal('This is not a position.');
  const names = [city, county, country].map((name) => name?.trim() ?? '');
  if (!names.some(Boolean)) throw new Refusal('A place needs a name.');
  if (names.some((name) => name.length > LONGEST_NAME))
    throw new Refusal('The name of this place is too long.');
}

export const places: Resolvers = {
  Query: {
    reverseGeocode({ lat, lng }) {
      const point: Coordinates = [Number.parseFloat(lng), Number.parseFloat(lat)];
      if (!isOnEarth(point)) throw new Refusal('This is not a position.');
      const [town] = townsAround(point, TOWN_RADIUS_KM);
      if (town) return town;

      const country = countryAt(point);
      if (!country) return null;
      // By its position, since the gazetteer and the borders name many a country differently.
      const inCountry = townsAround(point, REGION_RADIUS_KM).find(
        (other) => other.country === country || countryAt(other.coordinates) === country,
      );
      return inCountry ?? { country };
    },

    placeAutocomplete({ text }) {
      return townsMatching(text)
        .slice(0, SUGGESTIONS)
        .map(({ coordinates, ...names }) => ({ ...names, geo: { coordinates } }));
    },
  },
};
