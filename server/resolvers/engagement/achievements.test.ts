/*
 * Tests how achievements are reached and rewarded, and when an invitation counts for the inviter.
 * Members are changed directly in the world's data, then the achievements query is asked, because
 * its result depends on that data and the tests expect invitations to be counted by then. The
 * invitation tests first spoil one condition at a time, then let everything be met.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { ACHIEVEMENTS, CLAIM_ACHIEVEMENT } from '../../../src/api/main/engagement';
import { AchievementId } from '../../generated/schema';
import { serverForTests } from '../../testKit';
import { profilePhotoOf } from '../../world/media/media';
import { addMember, type Member } from '../../world/members';
import { addInvitee } from '../../world/seed/people/addInvitee';

const server = serverForTests();

async function completedBy(username: string) {
  const { achievements } = await server.as(username).ask(ACHIEVEMENTS);
  return achievements.filter(({ completed }) => completed).map(({ achievementId }) => achievementId);
}

test('an empty account has reached nothing, and each achievement follows its own data', async () => {
  const ada = addMember(server.world, { username: 'ada', signupFinished: true });
  assert.equal((await server.as('ada').ask(ACHIEVEMENTS)).achievements.length, 19);
  // Just below each threshold: 9 of 10 invitations, a verification still pending and two
  // interests. The changes further down take each one step further.
  Object.assign(ada, { invitedMemberCount: 9, photoVerification: 'Pending' });
  ada.profile.interests = ['MUSIC', 'TRAVEL'];
  assert.deepEqual(await completedBy('ada'), []);

  Object.assign(ada, { invitedMemberCount: 10, photoVerification: 'Approved' });
  ada.profile.interests.push('COOKING');
  assert.deepEqual(await completedBy('ada'), ['InterestsAdded', 'Invited10', 'VerificationPhoto']);

  const mayas = await completedBy('maya');
  for (const id of ['Matched5', 'ReceivedAGift', 'SentAGift'] as const) assert.ok(mayas.includes(id), id);
});

test('a reward is paid once, as promised, and not before it is earned', async () => {
  const maya = server.member('maya');
  const claim = (achievementId: AchievementId) => server.as('maya').ask(CLAIM_ACHIEVEMENT, { achievementId });
  await assert.rejects(claim(AchievementId.Invited10), /not completed/);

  Object.assign(maya, { invitedMemberCount: 10, photoVerification: 'Approved' });
  await claim('Invited10');
  await claim('VerificationPhoto');
  await assert.rejects(claim('Invited10'), /already collected/);
  // From a balance of 1000, the two rewards together add 1100; the refused second claim adds
  // nothing.
  assert.equal(maya.account.credits, 2100);

  // An achievement whose reward was collected stays completed, even if its condition no longer
  // holds.
  maya.photoVerification = 'Rejected';
  assert.ok((await completedBy('maya')).includes('VerificationPhoto'));
});

const rejectPhoto = (member: Member) =>
  Object.assign(profilePhotoOf(server.world, member) ?? {}, { approved: false });

/**
 * Each entry breaks exactly one condition for a valid invitation, on the invitee or, in the last
 * case, on the inviter. The key becomes part of the test's name.
 */
const shortfalls: Record<string, (invitee: Member, inviter: Member) => unknown> = {
  'two interests': ({ profile }) => profile.interests.pop(),
  'no language': ({ profile }) => profile.languages.pop(),
  'a selfie under review': (invitee) => (invitee.photoVerification = 'Pending'),
  'a rejected photo': rejectPhoto,
  'an unfinished sign-up': (invitee) => (invitee.signupFinished = false),
  "the inviter's rejected photo": (_, inviter) => rejectPhoto(inviter),
};

for (const [name, spoil] of Object.entries(shortfalls)) {
  test(`an invitation does not count with ${name}`, async () => {
    const maya = server.member('maya');
    // The invitee is spoiled before maya is approved. Her approval is the last condition otherwise
    // missing, so a count of 0 can only come from the spoiled detail.
    spoil(addInvitee(server.world, maya), maya);
    maya.photoVerification = 'Approved';
    await completedBy('maya');
    assert.deepEqual([maya.invitedMemberCount, maya.account.credits], [0, 1000]);
  });
}

test('an invitation waits for the inviter, then counts, pays and notifies once', async () => {
  const maya = server.member('maya');
  const { username, counted } = server.control.addInvitee('maya');
  // Not counted yet, since maya's own verification is not approved, but the invitee already has
  // 100 credits.
  assert.deepEqual([counted, server.member(username).account.credits], [false, 100]);

  maya.photoVerification = 'Approved';
  // Two queries follow the approval, and the count must still be 1, with one payment of 100 and
  // one notice.
  await completedBy('jonas');
  await completedBy('maya');
  const notices = server.world.notifications.filter(({ title }) => title === 'Invite approved');
  assert.deepEqual([maya.invitedMemberCount, maya.account.credits], [1, 1100]);
  assert.deepEqual(
    notices.map(({ toId }) => toId),
    [maya._id],
  );
});
