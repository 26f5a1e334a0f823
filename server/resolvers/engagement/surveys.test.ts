import assert from 'node:assert/strict';
import { test } from 'node:test';
import { SUBMIT_SURVEY } from '../../../src/api/main/engagement';
import { serverForTests } from '../../testKit';

const server = serverForTests();
const TEXT = 'Laughing at the same things.';

const submit = (answers: string[][]) =>
  server.as('maya').ask(SUBMIT_SURVEY, {
    args: { surveyId: server.world.surveys[0]?._id ?? '', answers: answers.map((choices) => ({ choices })) },
  });

test('answers that do not fit are refused, and a survey pays once', async () => {
  for (const answers of [
    [['0'], ['1']],
    [['0'], ['1'], [TEXT], ['0']],
    [['0', '1'], ['1'], [TEXT]],
    [['3'], ['1'], [TEXT]],
    [['0'], [], [TEXT]],
    [['0'], ['1', '1'], [TEXT]],
    [['0'], ['1'], ['Too short.']],
  ]) {
    await assert.rejects(submit(answers), /do not fit/);
  }
  await submit([['0'], ['3', '0'], [TEXT]]);
  await assert.rejects(submit([['0'], ['1'], [TEXT]]), /already submitted/);
  assert.equal(server.member('maya').account.credits, 1050);
});
