/*
 * Checks what a block does to votes and to the relations between two members, and that setting or
 * lifting it twice is harmless. Requests go through the server as either member, while `relate`
 * writes the starting relations straight into the world.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { MATCH } from '../../../src/api/main/matching';
import {
  ADD_BLOCK,
  ME_BLOCKS,
  ME_FAVORITES,
  ME_FOLLOWING,
  ME_FRIENDS,
  REMOVE_BLOCK,
} from '../../../src/api/main/members';
import { serverForTests } from '../../testKit';
import { relate } from '../../world/people/relations';

const server = serverForTests();

test('a block stops votes both ways; setting and lifting it can be repeated', async () => {
  const [maya, jonas] = [server.as('maya'), server.as('jonas')];
  const userId = server.member('jonas')._id;
  // Narrowed to Jonas, so that other blocks in Maya's list don't disturb the count.
  const blocks = async () => (await maya.ask(ME_BLOCKS)).meBlocks.filter(({ user }) => user._id === userId);

  assert.deepEqual(await maya.ask(ADD_BLOCK, { userId }), await maya.ask(ADD_BLOCK, { userId }));
  assert.equal((await blocks()).length, 1);
  // Maya set the block, yet it also stops the vote of Jonas, whom she blocked.
  await assert.rejects(jonas.ask(MATCH, { userId: server.member('maya')._id, value: true }));

  assert.deepEqual(await maya.ask(REMOVE_BLOCK, { userId }), await maya.ask(REMOVE_BLOCK, { userId }));
  assert.equal((await blocks()).length, 0);
});

test('a block ends friendship, follow and favourite for good', async () => {
  const { ask } = server.as('maya');
  const [maya, jonas] = [server.member('maya'), server.member('jonas')];
  const listed = async () => {
    const { friends, friendRequestsReceived } = (await ask(ME_FRIENDS)).meFriends;
    const { meFavorites } = await ask(ME_FAVORITES);
    const { meFollowing } = await ask(ME_FOLLOWING);
    // Gives one yes or no per list, in the order friends, received requests, favourites, follows.
    return [friends, friendRequestsReceived, meFavorites, meFollowing].map((list) =>
      list.some(({ user }) => user._id === jonas._id),
    );
  };
  relate(server.world, jonas, 'friendRequest', maya);
  for (const kind of ['friendRequest', 'favorite', 'follow'] as const)
    relate(server.world, maya, kind, jonas);
  // Jonas's request is answered, so he counts as a friend and no longer as a request received.
  assert.deepEqual(await listed(), [true, false, true, true]);

  await ask(ADD_BLOCK, { userId: jonas._id });
  // The block is lifted before looking, so the empty lists show that the relations are gone and
  // not just hidden.
  await ask(REMOVE_BLOCK, { userId: jonas._id });
  assert.deepEqual(await listed(), [false, false, false, false]);
});
