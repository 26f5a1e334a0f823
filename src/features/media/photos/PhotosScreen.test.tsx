import { inAlbum } from '@server/world/media/media';
import { memberNamed } from '@server/world/members';
import { member, pass, renderView, sent, signIn, standIn } from '@test/bed';
import { willPick } from '@test/picks';
import { screen, waitFor, within } from '@testing-library/react';
import { PhotosScreen } from './PhotosScreen';

jest.mock('@/device/media/mediaPicker');

const { control, world } = standIn;
const maya = () => memberNamed(world, 'maya');
const publicPhotos = () => inAlbum(world.photos, maya(), 'public');

const labels = () =>
  screen.queryAllByLabelText(/^(Profile photo|Photo)/).map((tile) => tile.getAttribute('aria-label'));
const seeTiles = (...expected: string[]) => waitFor(() => expect(labels()).toEqual(expected));
const gone = (text: string | RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

async function open(awaited: string | RegExp = /^These photos are only visible/) {
  await signIn();
  renderView(<PhotosScreen />);
  await screen.findByText(awaited);
}

async function choose(tile: string, option: string) {
  await member.click(await screen.findByLabelText(tile));
  await member.click(await screen.findByText(option));
  await gone('Photo options');
}

test.each([
  [5, 1],
  [7, 1],
  [3, 3],
])('%i photos are followed by %i empty tiles', async (photos, fillers) => {
  for (const photo of publicPhotos().slice(0, 1)) {
    while (publicPhotos().length < photos)
      world.photos.push({ ...photo, _id: world.newId(), uploadId: world.newId() });
  }
  await open();
  await waitFor(() => expect(labels()).toHaveLength(photos));
  expect(screen.getAllByText('Add photo')).toHaveLength(fillers);
});

test('a first photo is processed, shown, and becomes the profile photo that the coach needs', async () => {
  world.photos = [];
  maya().profilePhotoUploadId = undefined;
  await open();
  expect(screen.queryByText('AI photo coach')).toBeNull();
  const fillers = screen.getAllByText('Add photo');
  expect(fillers).toHaveLength(6);

  willPick('me.png');
  await member.click(fillers[0] ?? document.body);
  await member.click(await screen.findByText('Photo with camera'));
  await seeTiles('Profile photo, Processing...');
  const [lists, members] = [sent('mePhotos').length, sent('me').length];

  await pass(3000);
  await seeTiles('Profile photo');
  await waitFor(() => expect([sent('mePhotos').length, sent('me').length]).toEqual([lists + 1, members + 1]));
  screen.getByText('AI photo coach');
});

test.each(['me', 'mePhotos'])(
  'when %s fails it says so, can be closed, and asks again',
  async (operation) => {
    control.fail(operation, 'Not now.');
    await open('Not now.');
    screen.getByLabelText('Close');
    expect(screen.queryByText('Add photo')).toBeNull();

    control.clearFaults();
    await member.click(screen.getByText('Retry'));
    await seeTiles('Profile photo', 'Photo', 'Photo');
  },
);

describe('the options', () => {
  beforeEach(() => {
    control.reviewPhoto('maya', 2, 'rejected');
    control.reviewPhoto('maya', 3, 'unreviewed');
    return open();
  });

  test.each([
    ['Profile photo', ['View photo', 'Delete photo', 'Share photo']],
    ['Photo, Rejected', ['View photo', 'Delete photo', 'Share photo']],
    ['Photo', ['Set as profile photo', 'View photo', 'Delete photo', 'Share photo']],
  ])('of "%s" are %j', async (tile, options) => {
    await member.click(await screen.findByLabelText(tile));
    await screen.findByText('Photo options');
    expect(
      within(screen.getByRole('dialog'))
        .getAllByText(/ photo$/)
        .map((row) => row.textContent),
    ).toEqual(options);
  });

  test('set a profile photo, and delete it', async () => {
    await choose('Photo', 'Set as profile photo');
    await screen.findByText('Profile photo updated');
    await seeTiles('Photo', 'Photo, Rejected', 'Profile photo');
    await choose('Profile photo', 'Delete photo');
    await seeTiles('Profile photo', 'Photo, Rejected');
  });

  test('delete each photo once, also while the list is slow to follow', async () => {
    await screen.findByLabelText('Photo');
    control.lag('mePhotos', 60_000, 1);
    await choose('Photo', 'Delete photo');
    await choose('Photo', 'Delete photo');
    await choose('Photo, Rejected', 'Delete photo');
    await waitFor(() => expect(publicPhotos()).toHaveLength(1));
    control.clearFaults();

    await seeTiles('Profile photo');
    expect(sent('deletePhoto')).toHaveLength(2);
  });

  test('leave the photos standing when the list then fails', async () => {
    await screen.findByLabelText('Photo');
    control.fail('mePhotos', 'Not now.');
    await choose('Photo', 'Set as profile photo');
    await seeTiles('Photo', 'Photo, Rejected', 'Profile photo');
  });

  test.each([
    ['Set as profile photo', 'setProfileImage'],
    ['Delete photo', 'deletePhoto'],
  ])('tell when "%s" is refused', async (option, operation) => {
    control.fail(operation, 'Not now.');
    await choose('Photo', option);
    await screen.findByText('Not now.');
    await seeTiles('Profile photo', 'Photo, Rejected', 'Photo');
  });
});

describe('the coach', () => {
  test('asks at every tap, in the chosen tone, and tells of a failure', async () => {
    await open();
    await member.click(screen.getByText('Press to analyze'));
    await screen.findByText('AI mode: Flirty');

    await member.click(screen.getByLabelText('Settings'));
    await member.click(await screen.findByText('Flirty'));
    await member.click(await screen.findByText('Poetic'));
    await member.keyboard('{Escape}');
    await gone('AI foto coach');
    await member.click(screen.getByText('Press to analyze'));
    await screen.findByText(/morning on still water/);

    control.fail('analyzeProfileImage', 'Overloaded.');
    await member.click(screen.getByText('Press to analyze'));
    await screen.findByText('Error getting AI response');
    await gone(/morning on still water/);
    expect(sent('analyzeProfileImage').map(({ variables }) => variables.mode)).toEqual([
      'FLIRTY',
      'POETIC',
      'POETIC',
    ]);
  });

  test('goes when it is switched off', async () => {
    await open();
    await member.click(screen.getByLabelText('Settings'));
    await member.click(await screen.findByRole('switch'));
    await gone('Press to analyze');
  });
});
