import { answersDrawn, member, pass, renderView, sent, signIn, standIn } from '@test/bed';
import { mapMoves, tapMap } from '@test/mapDouble';
import { deviceAnswers, points, searchAndPick } from '@test/places';
import { screen, waitFor } from '@testing-library/react';
import { USER } from '@/api/main/members';
import { createClient } from '@/core/client/createClient';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { useFilter } from '@/core/stores/useFilter';
import type { Point } from '@/device/system/position.types';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

const NO_PLACE = 'Failed to get location from coordinates.';
const BERLIN = 'Berlin, Berlin, Germany';
const POTSDAM = 'Potsdam, Brandenburg, Germany';
const HAMBURG = 'Hamburg, Hamburg, Germany';
const potsdam = { city: 'Potsdam', county: 'Brandenburg', country: 'Germany' };

const track = jest.spyOn(productAnalytics, 'track');
const events = () => track.mock.calls.map(([event]) => event);
const button = (name: string) => screen.getByRole('button', { name });
const saved = () => sent('updateProfile').map(({ variables }) => variables.profile);
const moveTo = (point: Point) => [{ ...point, latitudeDelta: 0.0922, longitudeDelta: 0.0421 }, 1000];
const findLocation = async () => member.click(await screen.findByLabelText('Find your location'));

beforeEach(async () => {
  track.mockClear();
  mapMoves.mockClear();
  await signIn();
  renderView(null);
});

async function openOwnLocation() {
  openModal('LocationModal');
  await screen.findByText(BERLIN);
}

async function tapAndSee(point: Point, text: string) {
  tapMap(point);
  await screen.findByText(text);
}

/** Lets the held answers go out and arrive. */
async function releaseAnswers() {
  standIn.control.clearFaults();
  await answersDrawn();
}

describe('the own location', () => {
  test('a tap on open sea is refused, and the last good place is what is saved', async () => {
    const stamp = useFilter.getState().filterDate;
    await openOwnLocation();
    expect(button('Save')).toBeDisabled();
    await tapAndSee(points.potsdam, POTSDAM);
    await tapAndSee(points.openSea, NO_PLACE);
    // It went to the stored place, and taps don't move it.
    expect(mapMoves).toHaveBeenCalledTimes(1);

    await member.dblClick(button('Save'));
    await screen.findByText('Location updated.');
    expect(saved()).toEqual([{ location: { ...potsdam, geo: { coordinates: [13.06, 52.4] } } }]);
    expect(isModalOpen('LocationModal')).toBe(false);
    expect(useFilter.getState().filterDate).not.toBe(stamp);
    expect(track.mock.calls).toEqual([
      ['find_location_with_geocode', {}],
      ['location_updated', { country: 'Germany', city: 'Potsdam' }],
    ]);

    await waitFor(() => expect(screen.queryByRole('dialog', { hidden: true })).toBeNull());
    openModal('LocationModal');
    await screen.findByText(POTSDAM);
  });

  test.each([
    ['a position', [13.3, 52.5], false],
    ['a position to the metre', [13.3, 52.51234], true],
    ['no position', [0, 0], true],
  ])('the same town again, when the profile has %s', async (_, coordinates, canSave) => {
    const geo = standIn.world.members.find(({ username }) => username === 'maya')?.profile.location?.geo;
    Object.assign(geo ?? {}, { coordinates });
    await openOwnLocation();
    await tapAndSee(points.potsdam, POTSDAM);
    await tapAndSee(points.berlin, BERLIN);
    expect(button('Save').hasAttribute('disabled')).toBe(!canSave);
  });

  test("other members get the device's position to about a kilometre, and on the equator too", async () => {
    deviceAnswers({ latitude: -0.0021573, longitude: 9.4536021 });
    await openOwnLocation();
    await findLocation();
    await screen.findByText(/Libreville/);
    await member.click(button('Save'));
    await screen.findByText('Location updated.');

    await signIn('jonas');
    const { data } = await createClient().query({ query: USER, variables: { username: 'maya' } });
    expect(data?.user?.profile?.location?.geo?.coordinates).toEqual([9.45, 0.01]);
  });

  test('a refused save keeps the dialog and the choice, and can be repeated', async () => {
    await openOwnLocation();
    await tapAndSee(points.potsdam, POTSDAM);
    standIn.control.fail('updateProfile', 'Not now.', 1);
    await member.click(button('Save'));
    await screen.findByText('Not now.');
    expect(events()).not.toContain('location_updated');

    await member.click(button('Save'));
    await screen.findByText('Location updated.');
  });

  test.each([
    [points.hamburg, HAMBURG, ['find_location_with_geocode']],
    [points.openSea, NO_PLACE, ['find_location_with_geocode_error']],
    ['denied', 'Permission to access location was denied.', ['find_location_permission_denied']],
    ['unavailable', BERLIN, []],
  ] as const)('the device answers %j', async (answer, text, expectedEvents) => {
    deviceAnswers(answer);
    await openOwnLocation();
    await findLocation();
    await screen.findByText(text);
    await screen.findByText('Find your location');

    expect(events()).toEqual(expectedEvents);
    expect(mapMoves.mock.calls.slice(1)).toEqual(typeof answer === 'string' ? [] : [moveTo(answer)]);
    expect(button('Save').hasAttribute('disabled')).toBe(text !== HAMBURG);
  });
});

describe('a place for somebody else', () => {
  const onSave = jest.fn();

  beforeEach(async () => {
    onSave.mockClear();
    openModal('PickLocationModal', { onSave, placeHolderText: 'Where to?' });
    await screen.findByPlaceholderText('Where to?');
  });

  async function expectHandedOn(city: string, coordinates: number[]) {
    await member.click(button('Save'));
    expect(onSave.mock.calls).toEqual([
      [expect.objectContaining({ city, geo: { type: 'Point', coordinates } })],
    ]);
  }

  test('a search result is handed on, and nothing is written or recorded', async () => {
    expect(button('Save')).toBeDisabled();
    await searchAndPick('pots', 'Potsdam, Brandenburg Germany');
    expect(mapMoves.mock.calls).toEqual([moveTo({ latitude: 52.3906, longitude: 13.0645 })]);
    await expectHandedOn('Potsdam', [13.06, 52.39]);
    expect([isModalOpen('PickLocationModal'), saved(), events()]).toEqual([false, [], []]);
  });

  test('a failed search is told, and the same text is asked for again', async () => {
    standIn.control.fail('placeAutocomplete', 'Down.', 1);
    await member.type(screen.getByRole('textbox'), 'pots');
    await pass(2000);
    await screen.findByText('An error occured searching for places matching the text.');
    await searchAndPick('{Backspace}s', 'Potsdam, Brandenburg Germany');
  });

  test('of two taps the later wins, though its answer comes first', async () => {
    standIn.control.lag('reverseGeocode', 60_000, 1);
    tapMap(points.hamburg);
    await waitFor(() => expect(sent('reverseGeocode')).toHaveLength(1));
    await tapAndSee(points.potsdam, POTSDAM);
    await releaseAnswers();
    await expectHandedOn('Potsdam', [13.06, 52.4]);
  });

  test('a search result wins over the position that was asked for before it', async () => {
    deviceAnswers(points.hamburg);
    standIn.control.lag('reverseGeocode', 60_000);
    await findLocation();
    await searchAndPick('pots', 'Potsdam, Brandenburg Germany');
    await releaseAnswers();
    await screen.findByText('Find your location');
    await expectHandedOn('Potsdam', [13.06, 52.39]);
  });

  test('a position that comes after a tap moves nothing', async () => {
    let answer: (point: Point) => void = () => {};
    deviceAnswers(new Promise((resolve) => (answer = resolve)));
    await findLocation();
    await tapAndSee(points.potsdam, POTSDAM);
    answer(points.hamburg);
    await screen.findByText('Find your location');
    expect(mapMoves).not.toHaveBeenCalled();
    await expectHandedOn('Potsdam', [13.06, 52.4]);
  });

  test('while a tap waits for its name, Save hands on the place before it, whole', async () => {
    await tapAndSee(points.potsdam, POTSDAM);
    standIn.control.lag('reverseGeocode', 60_000);
    tapMap(points.hamburg);
    await expectHandedOn('Potsdam', [13.06, 52.4]);
  });

  test('Cancel hands nothing on', async () => {
    await tapAndSee(points.iceSheet, 'Greenland');
    expect(button('Save')).toBeEnabled();
    await member.click(button('Cancel'));
    expect([isModalOpen('PickLocationModal'), onSave.mock.calls]).toEqual([false, []]);
  });
});

test('the map dialog centres on its point', async () => {
  const stockholm = { latitude: 59.33, longitude: 18.07 };
  openModal('MapModal', stockholm);
  await waitFor(() => expect(mapMoves.mock.calls).toEqual([moveTo(stockholm)]));
});
