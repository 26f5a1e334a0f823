import { answersDrawn, standIn } from '@test/bed';
import { tapMap } from '@test/mapDouble';
import { deviceAnswers, points, searchAndPick } from '@test/places';
import { expectStepWords, joinAt, press, profileUpdates, reach, signupEvents } from '@test/signup';
import { screen } from '@testing-library/react';

const MISSING = 'Please fill in all required fields.';

beforeEach(() => joinAt('SignupLocationScreen'));

test('a searched place is shown, survives a refusal and a tap on open sea, and is saved', async () => {
  await searchAndPick('pots', 'Potsdam, Brandenburg Germany');
  await screen.findByText('Potsdam, Germany');
  expect(screen.queryByRole('textbox')).toBeNull();
  tapMap(points.openSea);
  await screen.findByText('Failed to get location from coordinates.');

  standIn.control.fail('updateProfile', 'Not now.', 1);
  await press('Continue');
  await screen.findByText('Not now.');
  await press('Continue');
  await expectStepWords('photos');
  expect(profileUpdates().at(-1)).toEqual({
    location: {
      city: 'Potsdam',
      county: 'Brandenburg',
      country: 'Germany',
      geo: { coordinates: [13.06, 52.39] },
    },
  });
  expect(signupEvents()).toEqual(['signup_location_completed']);
});

test("the device's place replaces the search; with only a country it is not enough", async () => {
  deviceAnswers(points.iceSheet);
  await press('Use my current location');
  await screen.findByText('Greenland');
  await press('Continue');
  await screen.findByText(MISSING);

  tapMap(points.hamburg);
  await screen.findByText('Hamburg, Germany');
  await press('Continue');
  await expectStepWords('photos');
});

test('"Change" forgets the place, and the answer to a tap before it', async () => {
  deviceAnswers(points.potsdam);
  await press('Use my current location');
  await screen.findByText('Potsdam, Germany');
  standIn.control.lag('reverseGeocode', 60_000);
  tapMap(points.hamburg);
  await press('Change');
  await screen.findByRole('textbox');
  standIn.control.clearFaults();
  await answersDrawn();

  await press('Continue');
  await screen.findByText(MISSING);
  expect(profileUpdates()).toEqual([]);
});

test('a refused permission brings the button back; "Go back" leads to the step before', async () => {
  deviceAnswers('denied');
  await press('Use my current location');
  await screen.findByText('Permission to access location was denied.');
  await screen.findByText('Use my current location');

  await press('Go back');
  await reach('SignupInterestedInScreen');
  await expectStepWords('interestedin');
});
