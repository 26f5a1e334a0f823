/*
 * Checks through the API how positions are named and how towns are found by text. Both tests run a
 * table of inputs as one member and pass the input as the assertion message, so a failure tells
 * which row broke.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { PLACE_AUTOCOMPLETE, REVERSE_GEOCODE } from '../../src/api/main/places';
import { serverForTests } from '../testKit';

const server = serverForTests();

const placeAt = async (lat: string, lng: string) =>
  (await server.as('maya').ask(REVERSE_GEOCODE, { lat, lng })).reverseGeocode;

test('a point is named by its town, far from towns by its country, and at sea not at all', async () => {
  const points: [lat: string, lng: string, place: string | null][] = [
    ['52.51', '13.39', 'Berlin, Germany'],
    ['55.68', '12.6', 'Copenhagen, Denmark'],
    ['48.58', '7.2', 'France'],
    ['41.5', '-89', 'Chicago, United States'],
    ['66', '100', 'Russia'],
    ['67', '-178', 'Russia'],
    ['66', '-5', null],
    ['55.5', '4', null],
    ['-16.5', '-20', null],
    ['0', '0', null],
  ];
  for (const [lat, lng, expected] of points) {
    const place = await placeAt(lat, lng);
    // A null place stays null and is compared as such. A place without a town loses the empty part
    // before joining, which gives "France" and not ", France".
    assert.equal(place && [place.city, place.country].filter(Boolean).join(', '), expected, `${lat} ${lng}`);
  }
  // Text that does not start with a number parses to NaN, which must be refused and not named.
  await assert.rejects(placeAt('north', '13'), /not a position/);
});

test('a search finds towns by the beginnings of their words, their own name first', async () => {
  const searches = {
    malmo: ['Malmö'],
    'new y': ['New York'],
    'lyon, fr': ['Lyon'],
    ber: ['Berlin', 'Bernau'],
    xyz: [],
    ' ': [],
    ',': [],
  };
  // The order counts as well: Berlin has to come before Bernau. A lone space or comma holds no
  // word and must find nothing, not the whole list.
  for (const [text, cities] of Object.entries(searches)) {
    const { placeAutocomplete } = await server.as('maya').ask(PLACE_AUTOCOMPLETE, { text });
    assert.deepEqual(
      placeAutocomplete.map(({ city }) => city),
      cities,
      text,
    );
  }
});
