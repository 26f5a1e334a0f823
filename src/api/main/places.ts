/*
 * Turns coordinates, passed as strings, into place names, and typed text into places with
 * coordinates.
 */
import { main } from '@/api/define';

export const REVERSE_GEOCODE = main.query(
  'reverseGeocode($lat: String!, $lng: String!)',
  'city county country',
);
export const PLACE_AUTOCOMPLETE = main.query(
  'placeAutocomplete($text: String!)',
  'city county country geo { coordinates }',
);
