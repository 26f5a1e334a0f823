/*
 * Tests the naming of points, the search for towns and the checks on a profile's place, all
 * through the app's own queries. The first two compare tables of inputs with expected names. The
 * last sends places that break one rule apiece and then makes sure that the profile is unchanged.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { UPDATE_PROFILE } from '../../../src/api/main/me';
import { PLACE_AUTOCOMPLETE, REVERSE_GEOCODE } from '../../../src/api/main/places';
import { serverForTests } from '../../testKit';

const server = serverForTests();

const placeAt = async (lat: string, lng: string) =>
  (await server.as('maya').ask(REVERSE_GEOCODE, { lat, lng })).reverseGeocode;

test('a point is named by its town, far from towns by its country, and at sea not at all', async () => {
  // Latitude comes first here, and null stands for a point without any place. Greenland shows a
  // country without a town, and Egvekinot lies beyond the 180th meridian, where longitudes turn
  // negative.
  const points: [lat: string, lng: string, place: string | null][] = [
    ['52.51', '13.39', 'Berlin, Germany'],
    ['55.68', '12.6', 'Copenhagen, Denmark'],
    ['48.58', '7.2', 'Strasbourg, France'],
    ['53.1', '8.8', 'Bremen, Germany'],
    ['-4.9', '15.8', 'Kasangulu, Congo (Kinshasa)'],
    ['41.5', '-89', 'Aurora, United States'],
    ['76', '-40', 'Greenland'],
    ['67', '-178', 'Egvekinot, Russia'],
    ['66', '-5', null],
    ['55.5', '4', null],
    ['-16.5', '-20', null],
    ['0', '0', null],
  ];
  for (const [lat, lng, expected] of points) {
    const place = await placeAt(lat, lng);
    // A null place stays null, and a missing city drops out of the text, so that a bare country
    // reads 'Greenland' without a comma.
    assert.equal(place && [place.city, place.country].filter(Boolean).join(', '), expected, `${lat} ${lng}`);
  }
  // The text 'north' parses to NaN, which has to be refused like a point off the Earth.
  await assert.rejects(placeAt('north', '13'), /not a position/);
});

test('a search finds towns by the beginnings of their words, their own name first', async () => {
  // The order of the cities matters. Accents may be left out, and a word may also begin the
  // country's name: 'ber germ' finds Berlin and Bernau. A text without any word finds nothing
  // instead of everything.
  const searches = {
    malmo: ['Malmö'],
    'kuala lum': ['Kuala Lumpur'],
    'lyon, fr': ['Lyon'],
    'ber germ': ['Berlin', 'Bernau'],
    'hanover germ': ['Hanover'],
    xyz: [],
    ' ': [],
    ',': [],
  };
  for (const [text, cities] of Object.entries(searches)) {
    const { placeAutocomplete } = await server.as('maya').ask(PLACE_AUTOCOMPLETE, { text });
    assert.deepEqual(
      placeAutocomplete.map(({ city }) => city),
      cities,
      text,
    );
  }
});

test('a profile keeps only a place that has a name, and a point of the Earth', async () => {
  // Coordinates hold the longitude first, unlike the table of points above.
  const geo = { coordinates: [13, 52] };
  // The last name has 101 characters, one more than the limit of 100.
  const refusals = [
    [{ city: 'Potsdam', geo: { coordinates: [13] } }, /not a position/],
    [{ city: 'Potsdam', geo: { ...geo, type: 'Polygon' } }, /not a position/],
    [{ city: ' ', country: '', geo }, /needs a name/],
    [{ city: 'a'.repeat(101), geo }, /too long/],
  ] satisfies [object, RegExp][];
  for (const [location, message] of refusals) {
    await assert.rejects(server.as('maya').ask(UPDATE_PROFILE, { profile: { location } }), message);
  }
  // The refused updates must not have written anything, so the seeded city is still there.
  assert.equal(server.member('maya').profile.location?.city, 'Berlin');
});
