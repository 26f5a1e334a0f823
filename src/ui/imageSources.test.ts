import {
  getImageSource,
  getProfileImageSource,
  GROUP_IMAGE,
  PROFILE_IMAGE,
  ROSE_IMAGE,
} from './imageSources';

const uri = 'https://talvoren.example/photo.jpg';

test('the carried pictures can be told apart', () => {
  expect(PROFILE_IMAGE).not.toEqual(GROUP_IMAGE);
});

test.each([
  [uri, 'rose_icon.png', { uri }],
  ['', 'rose_icon.png', ROSE_IMAGE],
  [null, 'unknown.png', PROFILE_IMAGE],
  [null, 'constructor', PROFILE_IMAGE],
  ['', '', GROUP_IMAGE],
])('the source for the address %p and the file name %p', (address, fileName, source) => {
  expect(getImageSource(address, fileName)).toEqual(source);
});

test('a member without a photo gets the profile picture', () => {
  expect(getProfileImageSource('')).toBe(PROFILE_IMAGE);
  expect(getProfileImageSource(uri)).toEqual({ uri });
});
