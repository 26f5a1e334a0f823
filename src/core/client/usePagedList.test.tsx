import { renderView, sent, signIn, standIn } from '@test/bed';
import { act, waitFor } from '@testing-library/react';
import { useEffect, useState } from 'react';
import { ARCHIVE_CHAT, CHATS } from '@/api/main/chats';
import { NEARBY_PEOPLE } from '@/api/main/people';
import { PAGED_REELS, REELS_FOR_YOU } from '@/api/main/reels';
import { MY_DESTINATIONS } from '@/api/main/travel';
import { refetchLive } from './refetch';
import { type PagedList, usePagedList } from './usePagedList';

/** Draws a list's hook, and waits for its first page. `flip` changes what the hook is given. */
async function open<Data>(useList: (flipped: boolean) => PagedList<Data>) {
  const drawn: PagedList<Data>[] = [];
  let flip = () => {};
  function Owner() {
    const [flipped, setFlipped] = useState(false);
    const list = useList(flipped);
    useEffect(() => {
      drawn.push(list);
      flip = () => setFlipped(true);
    });
    return null;
  }
  const client = renderView(<Owner />);
  function now() {
    const list = drawn.at(-1);
    if (!list) throw new Error('Nothing is drawn.');
    return list;
  }
  const settled = () => waitFor(() => expect(now()).toMatchObject({ loading: false, loadingMore: false }));
  await settled();
  return { client, drawn, now, settled, more: () => act(() => now().loadMore()), flip: () => act(flip) };
}

const useNearby = () => usePagedList(NEARBY_PEOPLE, {}, { limit: 4 });
const pagesAsked = () => sent('nearbyPeople').map(({ variables }) => variables.page);
const ids = (items: { _id: string }[]) => items.map(({ _id }) => _id);

beforeEach(() => signIn());

test('pages follow each other, one request at a time', async () => {
  const { now } = await open(useNearby);
  const { items, firstPage, firstPageAt, loadMore } = now();
  expect(await act(() => Promise.all([loadMore(), loadMore()]))).toEqual([true, false]);

  expect(pagesAsked()).toEqual([1, 2]);
  expect(now().items).toHaveLength(8);
  expect(now().items.slice(0, 4)).toEqual(items);
  expect(firstPage).toHaveProperty('maxDistanceInMeters');
  expect(now()).toMatchObject({ firstPage, firstPageAt });
});

test('it finds a page that lies deeper, with another id field, and stops at the end', async () => {
  const { now, more } = await open(function useChats() {
    return usePagedList(CHATS, { showArchived: false }, { limit: 5 });
  });
  while (await more());
  expect(new Set(now().items.map(({ chatId }) => chatId)).size).toBe(now().firstPage?.paging.total);
  expect(sent('chats')).toHaveLength(now().firstPage?.paging.totalPages ?? 0);
});

test('it sends the other shape of paging variables', async () => {
  await open(function usePlans() {
    return usePagedList(MY_DESTINATIONS, {});
  });
  expect(sent('destinations')[0]?.variables).toEqual({
    paging: { type: 'page', pageArgs: { page: 1, limit: 20 } },
  });
});

test('an item that comes again is held once, and the paging goes on', async () => {
  const { now, more } = await open(function useOverlapping() {
    return usePagedList(NEARBY_PEOPLE, {}, { limit: 4, further: () => ({ limit: 2 }) });
  });
  await more();
  expect(now().items).toHaveLength(4);
  await more();
  expect(pagesAsked()).toEqual([1, 2, 3]);
  expect(new Set(ids(now().items)).size).toBe(6);
});

test('batches go on from what is held, until one brings nothing', async () => {
  const { now, more } = await open(function useForYou() {
    return usePagedList(
      REELS_FOR_YOU,
      { args: { skipReelIds: [] } },
      { further: (held) => ({ args: { skipReelIds: ids(held) } }) },
    );
  });
  const batch = now().items.length;
  while (await more());
  expect(now().items.length).toBeGreaterThan(batch);
  expect(sent('reelsForYou').at(-1)?.variables).toEqual({ args: { skipReelIds: ids(now().items) } });
});

test('items of any page follow the cache, and nothing is asked for it', async () => {
  const { client, now, more } = await open(useNearby);
  await more();
  const [first, second, ...rest] = now().items;
  const inCache = (_id = '') => ({ id: client.cache.identify({ __typename: 'User', _id }) });
  act(() => {
    client.cache.evict(inCache(first?._id));
    client.cache.evict({ ...inCache(second?._id), fieldName: 'mood' });
    client.cache.modify({ ...inCache(rest.at(-1)?._id), fields: { username: () => 'renamed' } });
  });

  await waitFor(() => expect(now().items.at(-1)?.username).toBe('renamed'));
  expect(now().items).toHaveLength(7);
  expect(now().items[0]).toBe(second);
  expect(now().items[1]).toBe(rest[0]);
  expect(pagesAsked()).toEqual([1, 2]);
});

test.each([
  ['retry', [1, 2, 2], 8],
  ['reload', [1, 2, 1], 4],
] as const)('a failed page stops the list until a %s', async (cure, pages, length) => {
  const { now, more, settled } = await open(useNearby);
  standIn.control.fail('nearbyPeople', 'Not now.', 1);
  await more();
  expect(await more()).toBe(false);
  expect(now().error).toMatchObject({ message: 'Not now.' });

  await act(async () => now()[cure]());
  await settled();
  expect(pagesAsked()).toEqual(pages);
  expect(now().items).toHaveLength(length);
  expect(await more()).toBe(true);
});

test('a failed reload keeps the items, and its retry asks for page 1', async () => {
  const { now, more, settled } = await open(useNearby);
  await more();
  standIn.control.fail('nearbyPeople', 'Not now.', 1);
  await act(() => expect(now().reload()).rejects.toThrow('Not now.'));
  expect(now().items).toHaveLength(8);

  act(now().retry);
  await settled();
  expect(pagesAsked()).toEqual([1, 2, 1, 1]);
  expect(now().items).toHaveLength(4);
});

test('a page of an earlier load is dropped', async () => {
  const { now, more } = await open(useNearby);
  await more();
  standIn.control.lag('nearbyPeople', 60_000, 1);
  const late = now().loadMore();
  await waitFor(() => expect(pagesAsked()).toEqual([1, 2, 3]));
  await act(now().reload);
  standIn.control.clearFaults();

  expect(await late).toBe(false);
  expect(now().items).toHaveLength(4);
  await more();
  expect(pagesAsked()).toEqual([1, 2, 3, 1, 2]);
});

test.each([
  [true, [1, 2, 1, 2]],
  [false, [1, 2]],
])('with live %s, a refetch by others makes it ask for pages %j', async (live, pages) => {
  const { client, now, more } = await open(function useReels() {
    return usePagedList(PAGED_REELS, {}, { limit: 3, live });
  });
  await more();
  await act(() => refetchLive(client, [PAGED_REELS]));
  expect(sent('pagedReels').map(({ variables }) => variables.page)).toEqual(pages);
  expect(now().items).toHaveLength(6);
});

test('a refetch by others swaps all held pages at once, and what has gone leaves', async () => {
  const { client, drawn, now, more } = await open(function useChats() {
    return usePagedList(CHATS, { showArchived: false }, { limit: 5 });
  });
  await more();
  const [first, second, ...others] = now().items.map(({ chatId }) => chatId);
  await client.mutate({ mutation: ARCHIVE_CHAT, variables: { chatId: String(second) } });
  const before = drawn.length;
  await act(() => refetchLive(client, [CHATS]));

  expect(
    now()
      .items.map(({ chatId }) => chatId)
      .slice(0, 9),
  ).toEqual([first, ...others]);
  expect(drawn.slice(before).map(({ items }) => items.length)).not.toContain(5);

  // One that fails midway leaves the list as it is, and is asked for again whole.
  standIn.control.lag('chats', 60_000, 1);
  const refetched = refetchLive(client, [CHATS]);
  await waitFor(() => expect(sent('chats')).toHaveLength(5));
  standIn.control.clearFaults();
  standIn.control.fail('chats', 'Not now.', 1);
  await act(() => refetched);
  expect(now()).toMatchObject({ loading: false, error: { message: 'Not now.' } });
  expect(now().items).toHaveLength(10);
  act(now().retry);
  await waitFor(() => expect(now()).toMatchObject({ loading: false, error: undefined }));
  expect(now().items).toHaveLength(10);
});

test('other variables start afresh, and never show the old items', async () => {
  const { drawn, now, more, flip, settled } = await open(function useReels(flipped) {
    return usePagedList(PAGED_REELS, { safeSearch: flipped }, { limit: 3 });
  });
  await more();
  const before = drawn.length;
  flip();
  expect(drawn[before]).toMatchObject({ items: [], loading: true });
  await settled();
  expect(now().items).toHaveLength(3);
  expect(sent('pagedReels').at(-1)?.variables).toEqual({ safeSearch: true, page: 1, limit: 3 });
});

test('a skipped list asks nothing until it is wanted', async () => {
  const { now, flip } = await open(function useLater(flipped) {
    return usePagedList(NEARBY_PEOPLE, {}, { skip: !flipped });
  });
  await act(now().reload);
  flip();
  await waitFor(() => expect(now().items).toHaveLength(20));
  expect(pagesAsked()).toEqual([1]);
});
