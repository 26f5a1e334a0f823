/*
 * Checks who reacts, what stops a reaction that is already planned, and what a reset does to the
 * setting. The tests share one server, so `sampleMember` turns reactions on before it picks
 * somebody. `answers` then moves the clock in two steps, 59 seconds and 1, which leaves a gap for
 * a hindrance between planning and reaction.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startStandIn } from '../standIn';
import { serverForTests } from '../testKit';
import type { Member } from './members';
import { relate } from './people/relations';
import { onlookers, reactLater } from './reactions';

const server = serverForTests();

const maya = () => server.member('maya');
/**
 * Maya serves as both owner and record, since `onlookers` needs no more of a record than its
 * `_id`.
 */
const onlookersOf = (count: number) => onlookers(server.world, maya(), maya(), count);

function sampleMember() {
  server.control.setReactions('on');
  const [member] = onlookersOf(1);
  assert.ok(member);
  return member;
}

/** Whether Maya has an answer after the time it takes, with `meanwhile` happening a second before. */
function answers(by: Member, meanwhile = () => {}) {
  let answered = false;
  reactLater(server.world, { by, to: maya(), seconds: 60 }, () => (answered = true));
  server.control.moveClock(59);
  assert.equal(answered, false);
  meanwhile();
  server.control.moveClock(1);
  return answered;
}

test('sample members and coaches react when their time has come, ready accounts never', () => {
  // `sampleMember` has to come first: it turns reactions on for the server, and the other two are
  // tested under that setting.
  const members = [sampleMember(), server.member('coachada'), server.member('jonas')];
  assert.deepEqual(
    members.map((member) => answers(member)),
    [true, true, false],
  );
});

const hindrances: Record<string, (by: Member) => void> = {
  'the control': () => server.control.setReactions('off'),
  'a block': (by) => relate(server.world, maya(), 'block', by),
  'a ban': (by) => server.control.ban(by.username),
};

for (const [name, hinder] of Object.entries(hindrances)) {
  test(`${name} stops a reaction that is on its way`, () => {
    const by = sampleMember();
    assert.equal(
      answers(by, () => hinder(by)),
      false,
    );
    // With a count above the size of the pool, `some` returns the whole pool, so a miss here means
    // excluded and not merely undrawn.
    assert.ok(!onlookersOf(1000).includes(by));
  });
}

test('a reset goes back to how the server was started', async (t) => {
  const by = sampleMember();
  server.control.reset();
  assert.equal(answers(server.member(by.username)), false);

  const lively = await startStandIn({ port: 0, samplesReact: true });
  t.after(lively.close);
  lively.control.setReactions('off');
  lively.reset();
  assert.ok(lively.world.samplesReact);
});
