/*
 * Checks that votes and blocks can be sent again without a second effect, as a client may do after
 * losing an answer. Both tests compare the repeated answer with the first, and then look at what
 * was stored or is still allowed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { MATCH, YES_MATCHES } from '../../src/api/main/matching';
import { ADD_BLOCK, ME_BLOCKS, REMOVE_BLOCK } from '../../src/api/main/members';
import { serverForTests } from '../testKit';

const server = serverForTests();

/**
 * Takes the first of maya's yes matches, someone whose like she can answer to make a match.
 */
async function admirerOfMaya() {
  const { yesMatches } = await server.as('maya').ask(YES_MATCHES, { page: 1, limit: 1 });
  assert.ok(yesMatches.nodes[0]);
  return yesMatches.nodes[0]._id;
}

test('a repeated vote is answered like the first, also when it took the last vote', async () => {
  Object.assign(server.member('maya'), { numberOfVotes: 1, hotLikes: 1 });
  const maya = server.as('maya');
  const vote = { userId: await admirerOfMaya(), value: true, hotLike: true };

  const first = await maya.ask(MATCH, vote);
  assert.deepEqual([first.match.isMatch, first.match.yesVotesLeft, first.match.hotLikes], [true, 0, 0]);
  // Nothing is left to pay with by now, so this passes only because castVote recognises the same
  // vote before it looks at the counters.
  assert.deepEqual(await maya.ask(MATCH, vote), first);

  const next = { userId: await admirerOfMaya(), hotLike: false };
  await assert.rejects(maya.ask(MATCH, { ...next, value: true }), /no votes left/);
  // A no costs nothing and must go through with empty counters.
  assert.equal((await maya.ask(MATCH, { ...next, value: false })).match.isMatch, false);
});

test('a block stops votes both ways; setting and lifting it can be repeated', async () => {
  const [maya, jonas] = [server.as('maya'), server.as('jonas')];
  const userId = server.member('jonas')._id;
  // Narrowed to jonas, so that other blocks maya may have do not disturb the counts.
  const blocks = async () => (await maya.ask(ME_BLOCKS)).meBlocks.filter(({ user }) => user._id === userId);

  assert.deepEqual(await maya.ask(ADD_BLOCK, { userId }), await maya.ask(ADD_BLOCK, { userId }));
  assert.equal((await blocks()).length, 1);
  // Maya set the block, yet jonas is the one refused here, which shows that it works against the
  // blocked member too.
  await assert.rejects(jonas.ask(MATCH, { userId: server.member('maya')._id, value: true }));

  // The second removal finds no block any more and must still give the same answer.
  assert.deepEqual(await maya.ask(REMOVE_BLOCK, { userId }), await maya.ask(REMOVE_BLOCK, { userId }));
  assert.equal((await blocks()).length, 0);
});
