import Constants from 'expo-constants';
import * as links from '@/device/links/links';
import * as notifications from '@/device/notifications/notifications';
import { initialLink, pathOfRoute, routeOfLink } from './deepLinks';

jest.mock('@/device/links/links');
jest.mock('@/device/notifications/notifications');

const prefixes = ['talvoren://', 'https://talvoren.example/', 'https://app.talvoren.example/'];

describe.each([
  ['chat/ABC', 'ChatScreen', { userId: 'ABC' }],
  ['promo/SUMMER', 'PromoCodeScreen', { code: 'SUMMER' }],
  ['user/123', 'NotifScreen', undefined],
  ['wheelspin', 'WheelSpinScreen', undefined],
  ['reels', 'ReelsScreen', undefined],
  ['my-reels', 'MyReelsScreen', undefined],
  ['snapflirt', 'SnapFlirtScreen', undefined],
  ['gifts', 'GiftsScreen', undefined],
  ['promote-reel/R1', 'PromoteReelScreen', { reelId: 'R1' }],
])('the link %s', (path, name, params) => {
  test(`opens ${name} under every prefix`, () => {
    for (const prefix of prefixes) expect(routeOfLink(prefix + path)).toEqual({ name, params });
  });

  test('is handed to the app by Android', () => {
    const filters = Constants.expoConfig?.android?.intentFilters?.flatMap(({ data }) => data ?? []) ?? [];
    const hosts = filters.filter(({ pathPrefix }) => pathPrefix && `/${path}`.startsWith(pathPrefix));
    expect(hosts.map(({ host }) => `https://${host}/`)).toEqual(prefixes.slice(1));
  });
});

test.each([
  ['promo/SUMMER/', 'SUMMER'],
  ['promo/SUMMER?code=OTHER&token=secret#top', 'SUMMER'],
  ['promo/A%20%2FB', 'A /B'],
  ['promo/100%', '100%'],
])('%s gives the code %s and nothing else', (path, code) => {
  expect(routeOfLink(`talvoren://${path}`)?.params).toEqual({ code });
});

test.each([
  'talvoren://',
  'talvoren://affiliate/xyz',
  'talvoren://chat',
  'talvoren://chat/',
  'talvoren://chat/a/b',
  'talvoren://giftshop',
  'talvoren://x/gifts',
  'https://talvoren.example.evil.test/gifts',
  'http://talvoren.example/gifts',
])('%s opens nothing', (url) => {
  expect(routeOfLink(url)).toBeUndefined();
});

test.each([
  ['PromoCodeScreen', { code: 'A /B' }, 'promo/A%20%2FB'],
  ['PromoCodeScreen', undefined, undefined],
  ['ChatScreen', { chatId: 'C1' }, undefined],
  ['ReelsScreen', { reel: { _id: 'R1' }, userId: 'U1' }, 'reels'],
  ['NotifScreen', undefined, undefined],
  ['StreamIoLiveScreen', { token: 'secret' }, undefined],
])('%s with %j has the path %s', (name, params, path) => {
  expect(pathOfRoute({ name, params })).toBe(path);
});

test('the app starts by its launch link, else by the tapped notification, and also when asking fails', () => {
  jest.mocked(notifications.tappedNotificationLink).mockReturnValue('talvoren://gifts');
  jest
    .mocked(links.launchLink)
    .mockReturnValueOnce('talvoren://reels')
    .mockReturnValueOnce(null)
    .mockImplementationOnce(() => {
      throw new Error('no activity');
    });
  expect([initialLink(), initialLink(), initialLink()]).toEqual([
    'talvoren://reels',
    'talvoren://gifts',
    null,
  ]);
});
