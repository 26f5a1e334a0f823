import { answersDrawn, sent, signIn } from '@test/bed';
import { CHATS } from '@/api/main/chats';
import { SPOTLIGHTS } from '@/api/main/credits';
import { CURRENT_APP_VERSION, ME } from '@/api/main/me';
import { createClient } from '@/core/client/createClient';
import { meVariables } from '@/core/members/useMe';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useFilter } from '@/core/stores/useFilter';
import { useUiStore } from '@/core/stores/useUiStore';
import { setAppIconBadge } from '@/device/notifications/notifications';
import { createAreaRefreshes } from './areaRefreshes';

jest.mock('@/device/notifications/notifications');
afterEach(() => jest.restoreAllMocks());

const fields = ['spotlights', 'currentAppVersion', 'chats', 'me'];
const stamps = ['lastVideoFeedRefresh', 'lastChatListRefresh'] as const;

/** A client as it is after a visit to every area. */
async function clientWithLiveQueries() {
  await signIn();
  const client = createClient();
  const queries = [
    client.watchQuery({ query: SPOTLIGHTS, variables: { amount: 7, country: 'Sweden' } }),
    client.watchQuery({ query: CURRENT_APP_VERSION, variables: { appPlatform: 'android' } }),
    client.watchQuery({ query: CHATS, variables: { page: 1, limit: 20, showArchived: false } }),
    client.watchQuery({ query: ME, variables: meVariables }),
  ];
  for (const query of queries) query.subscribe({});
  await answersDrawn();
  return client;
}

test.each([
  ['tabs', 'home', 0, ['spotlights', 'currentAppVersion'], ['lastVideoFeedRefresh']],
  ['drawer', 'home', 0, ['spotlights', 'currentAppVersion'], ['lastVideoFeedRefresh']],
  ['tabs', 'discover', 0, [], []],
  ['tabs', 'chats', 0, ['spotlights'], ['lastChatListRefresh']],
  ['tabs', 'chats', 1, ['spotlights', 'chats'], []],
  ['drawer', 'chats', 0, ['spotlights', 'chats'], []],
  ['tabs', 'menu', 0, ['me'], []],
] as const)('%s: a press on %s with badge %i asks for %j and stamps %j', async (...row) => {
  const [type, area, chatBadge, asked, stamped] = row;
  const client = await clientWithLiveQueries();
  useAuthStore.setState({ chatBadge });

  createAreaRefreshes(client, type)[area]?.();
  await answersDrawn();

  expect(fields.filter((field) => sent(field).length > 1)).toEqual(asked);
  expect(stamps.filter((stamp) => useUiStore.getState()[stamp])).toEqual(stamped);
});

test('a press on the chats clears their badge, and leaves the notifications on the app icon', () => {
  useAuthStore.setState({ chatBadge: 5, notifBadge: 2 });
  createAreaRefreshes(createClient(), 'drawer').chats?.();
  expect(useAuthStore.getState().chatBadge).toBe(0);
  expect(setAppIconBadge).toHaveBeenLastCalledWith(2);
});

test('a press on the match area stamps the filter at most once in 30 seconds', () => {
  const { match } = createAreaRefreshes(createClient(), 'tabs');
  const stampsAt = (seconds: number) => {
    useFilter.getState().setFilterDate(null);
    jest.spyOn(Date, 'now').mockReturnValue(seconds * 1000);
    match?.();
    return useFilter.getState().filterDate !== null;
  };
  expect([0, 10, 29, 30, 31].filter(stampsAt)).toEqual([0, 30]);
});
