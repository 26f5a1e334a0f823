import { allowBanners, sent, standIn } from '@test/bed';
import { press, record, startInMenu } from '@test/people';
import { act, screen, waitFor } from '@testing-library/react';
import { Interest } from '@/api/enums';
import { PEOPLE_WITH_INTEREST } from '@/api/main/people';
import { openMatches } from '@/core/members/openLists';
import { isModalOpen } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { stampFilter } from '@/core/stores/useFilter';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

const track = jest.spyOn(productAnalytics, 'track');

async function openNearby(username?: string) {
  await startInMenu(username);
  act(() => navigate('NearbyScreen'));
}

test('nearby ends with the limit of its latest first page, and names none once that is lifted', async () => {
  Object.assign(record('maya').filter, { distance: 25, zodiac: ['Leo'] });
  await openNearby();
  await screen.findByText('No more people to show within the max distance');
  screen.getByText('25 km');

  record('maya').filter.distance = 500;
  act(stampFilter);
  await screen.findByText('No more people to show');
  expect(sent('nearbyPeople').map(({ variables }) => variables)).toEqual(
    Array(2).fill({ page: 1, limit: 75 }),
  );
});

test('a failed list says so, not that it has ended, and can be asked again', async () => {
  standIn.control.fail('nearbyPeople', 'Not now.', 1);
  await openNearby();
  await screen.findByText('Not now.');
  expect(screen.queryByText(/No more people|No nearby people/)).toBeNull();
  await press('Retry');
  await screen.findAllByText(/^\d+ km$/);
});

test('a card shows its first tag, its distance and no dot for who hides it; a tap opens the member', async () => {
  const jonas = record('jonas');
  Object.assign(jonas.profile, { firstName: 'Jonas-Alexander', location: record('maya').profile.location });
  Object.assign(jonas, { popularity: 99, settings: { ...jonas.settings, showOnlineStatus: false } });
  await openNearby();
  const card = await screen.findByRole('button', { name: /Jonas-Alexand\.\.\./ });
  expect(card).toHaveTextContent(/^Jonas-Alexand\.\.\.Very close!Match!$/);
  expect(card.querySelector('[aria-label=Online]')).toBeNull();

  await press(/Jonas-Alexand/);
  await waitFor(() => expect(isModalOpen('UserModal')).toBe(true));
  expect(track.mock.calls.map(([event]) => event)).toContain('nearby_people_user_pressed');
});

test('nearby asks for a location, and any other list for a photo', async () => {
  record('nora').profilePhotoUploadId = undefined;
  await openNearby('nora');
  await screen.findByRole('button', { name: 'Set location' });
  act(() => openMatches());
  await screen.findByRole('button', { name: 'Upload a photo' });
  await waitFor(() => expect(sent('unhandledMatches')).toHaveLength(1));
});

async function joinParty(interests: Interest[]) {
  record('maya').profile.interests = interests;
  await startInMenu();
  act(() =>
    navigate('ListPeopleScreen', {
      title: 'Party Lovers',
      gqlQuery: PEOPLE_WITH_INTEREST,
      queryName: 'peopleWithInterest',
      interest: 'PARTY',
      listHeaderType: 'Interest',
    }),
  );
  await press('Join Party Lovers');
}

test('an interest list invites who lacks the interest, until it has been joined', async () => {
  await joinParty([]);
  await waitFor(() => expect(screen.queryByText("You don't share this interest")).toBeNull());
  expect(record('maya').profile.interests).toEqual(['PARTY']);
});

test('an eleventh interest is refused', async () => {
  const others = Object.values(Interest).filter((interest) => interest !== 'PARTY');
  await joinParty(others.slice(0, 10));
  await screen.findByText('Max 10 interests allowed.');
  expect(sent('updateProfile')).toEqual([]);
});

test('the list of voices leads to the editor, from outside the menu', async () => {
  await startInMenu();
  act(() =>
    navigate('ListPeopleScreen', {
      title: 'Voices',
      gqlQuery: PEOPLE_WITH_INTEREST,
      queryName: 'peopleWithInterest',
      interest: 'PARTY',
      listHeaderType: 'Voice',
    }),
  );
  await press('Add your voice');
  expect(await screen.findByText('Choose a question and record your answer')).toBeVisible();
});

test('the list of matches explains itself in a banner', async () => {
  await startInMenu();
  allowBanners();
  act(() => openMatches());
  await screen.findByText('💘 Your recent matches');
});
