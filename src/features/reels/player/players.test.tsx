import { isPublished } from '@server/world/media/reels';
import { memberNamed } from '@server/world/members';
import { answersDrawn, member, pass, press, renderApp, sent, signIn, standIn } from '@test/bed';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { closeModal } from '@/core/navigation/dialogs';
import { goBack, navigate } from '@/core/navigation/routes';
import { useFilter } from '@/core/stores/useFilter';
import { productAnalytics } from '@/device/telemetry/productAnalytics';

const HEIGHT = 844;

const track = jest.spyOn(productAnalytics, 'track');
const play = jest.spyOn(HTMLMediaElement.prototype, 'play');
const pause = jest.spyOn(HTMLMediaElement.prototype, 'pause');
beforeEach(() => jest.clearAllMocks());

const events = (name: string) =>
  track.mock.calls.filter(([event]) => event === name).map(([, details]) => details);
const asked = (operation: string) => sent(operation).map(({ variables }) => variables);
const answered = (operation: string, times = 1) => waitFor(() => expect(sent(operation)).toHaveLength(times));
const viewed = () => asked('viewReel').map(({ reelId }) => reelId);
const page = () => within(screen.getByTestId('reel-in-view'));
const button = (name: string) => page().queryByRole('button', { name });
const choose = async (option: string) => {
  await press('Options');
  await member.click(await screen.findByText(option));
};

function video() {
  const [only, ...others] = document.querySelectorAll('video');
  if (!only || others.length > 0) throw new Error('There is not exactly one video.');
  return only;
}

function reelOf(username: string) {
  const { _id } = memberNamed(standIn.world, username);
  const [reel] = standIn.world.reels
    .filter((one) => one.ownerId === _id && isPublished(one))
    .sort((a, b) => +b.created - +a.created);
  if (!reel) throw new Error(`${username} has no reel.`);
  return reel;
}

async function start(username = 'maya') {
  await signIn(username);
  renderApp();
  await screen.findByText('Log Out');
}

/** The player for you, in a world where nobody else has reels. */
async function startWithReelsOf(username: string) {
  const { ownerId } = reelOf(username);
  standIn.world.reels = standIn.world.reels.filter((reel) => reel.ownerId === ownerId);
  await start();
  navigate('ReelsForYou');
  await answered('viewReel');
  return ownerId;
}

/** Leaves a member with one reel, and opens it. */
async function openReelOf(owner: string, viewer = 'maya') {
  const reel = reelOf(owner);
  standIn.world.reels = standIn.world.reels.filter((one) => one === reel || one.ownerId !== reel.ownerId);
  await start(viewer);
  navigate('ReelsScreen', { userId: reel.ownerId, username: owner, feedType: 'USER', index: 0 });
  await screen.findByTestId('reel-in-view');
  return reel;
}

async function scrollTo(pages: number) {
  const pager = screen.getByTestId('reel-pager');
  Object.defineProperty(pager, 'offsetHeight', { value: HEIGHT, configurable: true });
  fireEvent.scroll(pager, { target: { scrollTop: pages * HEIGHT } });
  await pass(200);
}

describe('the players', () => {
  test('a feed counts each reel once, and asks for its next page two reels before the end', async () => {
    await start();
    navigate('ReelsScreen', { feedType: 'MOST_LIKED', index: 0 });
    await screen.findByText('Most liked');
    await answered('viewReel');
    await scrollTo(0.5);
    expect(viewed()).toHaveLength(1);

    for (const place of [1, 0, 1]) await scrollTo(place);
    await waitFor(() => expect(events('video_viewed')).toEqual([{ id: viewed()[1] }]));
    expect(viewed()).toHaveLength(2);
    expect(sent('pagedReels')).toHaveLength(1);

    await scrollTo(2);
    await waitFor(() => expect(events('reels_screen_fetch_more')).toHaveLength(1));
    const common = { feedType: 'MOST_LIKED', limit: 5, safeSearch: true };
    expect(asked('pagedReels')).toEqual([
      { ...common, page: 1, index: 0 },
      { ...common, page: 2 },
    ]);
  });

  test('the stream skips what it holds, and a count that failed is sent again', async () => {
    await start();
    standIn.control.fail('viewReel', 'Not now.', 1);
    navigate('ReelsForYou');
    await answered('viewReel');
    await scrollTo(2);
    await answered('reelsForYou', 2);
    expect(asked('reelsForYou')).toMatchObject([
      { args: { skipReelIds: [] } },
      { args: { skipReelIds: expect.objectContaining({ length: 5, 0: viewed()[0] }) } },
    ]);

    await scrollTo(0);
    await answered('viewReel', 3);
    expect(viewed()[2]).toBe(viewed()[0]);
    expect(screen.queryByText('Not now.')).toBeNull();
  });

  test('a muted player stays so when safe search starts it afresh', async () => {
    await start();
    navigate('ReelsForYou');
    await answered('viewReel');
    await press('Sound off');
    act(() => useFilter.getState().setSafeSearch(false));
    await answered('reelsForYou', 2);
    await waitFor(() => expect(button('Sound on')).not.toBeNull());
  });

  test("the owner's reels take the player's place, and begin with the reel that was shown", async () => {
    const ownerId = await startWithReelsOf('valentin');
    await press('Video reels');
    await screen.findByRole('heading', { name: 'valentin' });
    await answered('viewReel', 2);
    expect(viewed()[1]).toBe(viewed()[0]);
    expect(asked('pagedReels')).toMatchObject([
      { skipReelId: viewed()[0], userId: ownerId, feedType: 'USER' },
    ]);
    expect(screen.queryByText('For you')).toBeNull();
    expect(button('Video reels')).toBeNull();
  });

  test('a failed load can be tried again, and only an answer says that there is nothing', async () => {
    standIn.world.reels = [];
    await start();
    standIn.control.fail('reelsForYou', 'Not now.', 1);
    navigate('ReelsForYou');
    await screen.findByText('Not now.');
    expect(screen.queryByText(/^No videos/)).toBeNull();
    await member.click(screen.getByText('Retry'));
    await screen.findByText('No videos found matching your filters');
  });

  test('after a failed load the opening reel plays, and the page below it tries again', async () => {
    await startWithReelsOf('valentin');
    standIn.control.fail('pagedReels', 'Not now.', 1);
    await press('Video reels');
    await answered('viewReel', 2);
    await waitFor(() => expect(play.mock.contexts).toContain(video()));

    await scrollTo(1);
    expect(screen.queryByTestId('reel-in-view')).toBeNull();
    await press('Retry');
    await screen.findByTestId('reel-in-view');
    await answered('viewReel', 3);
    expect(screen.queryByText('Not now.')).toBeNull();
  });

  test('under another screen a reel is paused, and one that is loaded there starts only on return', async () => {
    await openReelOf('jonas');
    await waitFor(() => expect(play.mock.contexts).toContain(video()));
    pause.mockClear();
    navigate('TokensScreen');
    await waitFor(() => expect(pause.mock.contexts).toContain(video()));
    play.mockClear();
    goBack();
    await screen.findByRole('heading', { name: 'jonas' });
    navigate('TokensScreen');
    await waitFor(() => expect(screen.queryByRole('heading', { name: 'jonas' })).toBeNull());

    const before = video();
    useFilter.getState().setSafeSearch(false);
    await waitFor(() => expect(video()).not.toBe(before));
    await answersDrawn();
    expect(play).not.toHaveBeenCalled();
    goBack();
    await waitFor(() => expect(play.mock.contexts).toContain(video()));
  });

  test("a reel rests under a member's card, and goes on when that is closed", async () => {
    await openReelOf('jonas');
    const reel = video();
    await waitFor(() => expect(play.mock.contexts).toContain(reel));
    fireEvent.playing(reel);
    pause.mockClear();
    await press('Show profile');
    await waitFor(() => expect(pause.mock.contexts).toContain(reel));

    play.mockClear();
    closeModal('UserModal');
    await pass(500);
    expect(play.mock.contexts).toContain(reel);
  });

  test('the next reel loads at rest, and is tried again in view where that has failed', async () => {
    const videos = () => [...document.querySelectorAll('video')];
    const inView = () => screen.getByTestId('reel-in-view').querySelector('video');
    await start();
    navigate('ReelsScreen', { feedType: 'MOST_LIKED', index: 0 });
    await waitFor(() => expect(play.mock.contexts).toContain(inView()));
    const ahead = videos().find((it) => it !== inView());
    expect(play.mock.contexts).not.toContain(ahead);

    fireEvent.error(ahead ?? document);
    await scrollTo(1);
    expect(inView()).not.toBe(ahead);
    expect(play.mock.contexts.at(-1)).toBe(inView());

    await pass(500);
    const loading = videos().find((it) => it !== inView());
    await scrollTo(2);
    expect(inView()).toBe(loading);
    expect(play.mock.contexts.at(-1)).toBe(loading);
  });

  test('a reel that is being processed has no video', async () => {
    await start();
    const reel = reelOf('maya');
    standIn.world.reels = [{ ...reel, uploadComplete: false }];
    navigate('ReelsScreen', { feedType: 'USER' });
    await screen.findByText('Processing video...');
    expect(screen.getByText("User's videos")).toBeInTheDocument();
    expect(document.querySelector('video')).toBeNull();
  });
});

describe('the side controls', () => {
  test.each([
    ['Like', 'Unlike', 'reactToReel', 'likedByIds'],
    ['Bookmark', 'Remove bookmark', 'addSavedReel', 'savedByIds'],
  ] as const)(
    '%s shows at once, is sent once, and is taken back when refused',
    async (label, undo, operation, ids) => {
      reelOf('jonas')[ids] = [];
      const reel = await openReelOf('jonas');
      standIn.control.lag(operation, 60_000);
      await press(label);
      await waitFor(() => expect(button(undo)).toHaveTextContent('1'));
      await press(undo);
      await answered(operation);
      standIn.control.clearFaults();
      await waitFor(() => expect(reel[ids]).toHaveLength(1));
      await waitFor(() =>
        expect(track).toHaveBeenCalledWith(
          expect.stringMatching(/^video_(like|saved)_tapped/),
          expect.anything(),
        ),
      );

      await press(undo);
      await waitFor(() => expect(reel[ids]).toHaveLength(0));
      await waitFor(() =>
        expect(track.mock.calls.filter(([event]) => /^video_.*_tapped/.test(event))).toHaveLength(2),
      );
      standIn.control.fail(operation, 'Not now.');
      await press(label);
      await screen.findByText('Not now.');
      await waitFor(() => expect(button(label)).toHaveTextContent('0'));
    },
  );

  test('following changes only with the answer', async () => {
    standIn.world.relations = [];
    await openReelOf('jonas');
    standIn.control.fail('addFollow', 'Not now.', 1);
    await press('Follow');
    await screen.findByText('Not now.');
    await press('Follow');
    await press('Unfollow');
    await waitFor(() => expect(events('video_follow_tapped')).toEqual([{ value: true }, { value: false }]));
  });

  test('an own reel has no like, save, follow or vote, and deleting it closes the player', async () => {
    const reel = await openReelOf('maya');
    for (const name of ['Like', 'Unlike', 'Bookmark', 'Follow', 'Yes', 'Mark as explicit'])
      expect(button(name)).toBeNull();
    await choose('Delete reel');
    await screen.findByText('Reel deleted!');
    await waitFor(() => expect(screen.queryByTestId('reel-pager')).toBeNull());
    expect(standIn.world.reels).not.toContain(reel);
  });

  test('a moderator marks a reel as explicit, and back', async () => {
    const reel = await openReelOf('jonas', 'morgan');
    await press('Mark as explicit');
    await screen.findByText('Reel marked as explicit');
    expect(reel.explicit).toBe(true);
    await press('Mark as non-explicit');
    await screen.findByText('Reel marked as non-explicit');
  });
});

test('the vote bar votes on the owner, and the options hide it', async () => {
  const { ownerId } = reelOf('valentin');
  const maya = memberNamed(standIn.world, 'maya');
  standIn.world.votes = [{ fromId: ownerId, toId: maya._id, vote: true, hot: false, date: new Date() }];
  await openReelOf('valentin');
  await page().findByText('Likes you!');
  await press('No');
  await waitFor(() => expect(button('Hot Like')).toBeNull());
  expect(button('No')).toHaveAttribute('aria-disabled', 'true');
  expect(standIn.world.votes.at(-1)).toMatchObject({ toId: ownerId, vote: false });

  await choose('Hide match controls');
  await waitFor(() => expect(page().queryByLabelText('No')).toBeNull());
});
