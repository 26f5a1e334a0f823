import { readActionUrl } from './readActionUrl';

test.each([
  ['/user-reels/42', { place: 'user-reels/', value: '42' }],
  ['user/maya', { place: 'user/', value: 'maya' }],
  ['/user/', { place: 'user/', value: '' }],
  ['/promote-reel/7', { place: 'promote-reel', value: '7' }],
  ['gifts', { place: 'gifts' }],
  ['/gifts', { place: 'gifts' }],
  ['/my-reels', { place: 'my-reels' }],
  ['/matches/new', { place: 'match' }],
  ['/snapflirt', { place: 'snapflirt' }],
])('%s leads to %j', (actionUrl, action) => expect(readActionUrl(actionUrl)).toMatchObject(action));

test.each([null, '', '/', '//gifts', '/user', 'https://example.com/gifts'])('%j leads nowhere', (actionUrl) =>
  expect(readActionUrl(actionUrl)).toBeUndefined(),
);
