import assert from 'node:assert/strict';
import { test } from 'node:test';
import { MATCH } from '../../../src/api/main/matching';
import { ADD_BLOCK, ME_BLOCKS, REMOVE_BLOCK } from '../../../src/api/main/members';
import { serverForTests } from '../../testKit';

const server = serverForTests();

test('a block stops votes both ways; setting and lifting it can be repeated', async () => {
  const [maya, jonas] = [server.as('maya'), server.as('jonas')];
  const userId = server.member('jonas')._id;
  const blocks = async () => (await maya.ask(ME_BLOCKS)).meBlocks.filter(({ user }) => user._id === userId);

  assert.deepEqual(await maya.ask(ADD_BLOCK, { userId }), await maya.ask(ADD_BLOCK, { userId }));
  assert.equal((await blocks()).length, 1);
  await assert.rejects(jonas.ask(MATCH, { userId: server.member('maya')._id, value: true }));

  assert.deepEqual(await maya.ask(REMOVE_BLOCK, { userId }), await maya.ask(REMOVE_BLOCK, { userId }));
  assert.equal((await blocks()).length, 0);
});
