/*
 * Walks the optional sign-up steps as a member would: a test joins at a step, presses tiles and
 * buttons, then compares the profile updates, the recorded events and the steps passed. The chain
 * of single-choice questions is described by one table, from which its expected updates, events
 * and step order are all derived. The code scanner is replaced by a mock, so a scan is made by
 * calling the handler that the screen handed to it.
 */
import { member, sent, standIn } from '@test/bed';
import {
  expectStepWords,
  join,
  joinAt,
  offer,
  press,
  profileUpdates,
  reach,
  signupEvents,
} from '@test/signup';
import { screen, waitFor, within } from '@testing-library/react';
import { INVITE_LINK_PREFIX } from '@/core/addresses';
import { navigate } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { CodeScanner } from '@/device/media/CodeScanner';

// Jest hoists this call above the imports, so the CodeScanner imported above is already the mock.
// It draws nothing and claims to be ready at once.
jest.mock('@/device/media/CodeScanner', () => ({
  useScannerReady: () => true,
  CodeScanner: jest.fn(() => null),
}));

const SKIP = "Skip now, I'll do it later.";

/**
 * Each row holds the screen, the topic in its events, the tile to press, the profile field and the
 * value written. The rows must stand in the order of the chain, because the first test answers
 * them one after another without navigating. Topic and field can differ: the last row records
 * "signup_relation_completed" but writes relationshipStatus.
 */
const choices = [
  ['SignupAlcoholScreen', 'alcohol', 'Alcohol, sometimes', 'alcohol', 'YES_SOMETIMES'],
  ['SignupSmokingScreen', 'smoking', 'No smoking, never', 'smoking', 'NO'],
  ['SignupKidsScreen', 'kids', 'Yes kids, part time', 'kids', 'YES_PARTTIME'],
  ['SignupReligionScreen', 'religion', 'Other', 'religion', 'Other'],
  ['SignupEtnicityScreen', 'etnicity', 'Asian', 'etnicity', 'ASIAN'],
  ['SignupRelationScreen', 'relation', 'Single', 'relationshipStatus', 'SINGLE'],
] as const;
const topics = choices.map(([, topic]) => topic);

test('each question of the chain writes its own field, and the last leads to the location', async () => {
  await joinAt('SignupAlcoholScreen');
  for (const [, , tile] of choices) {
    await press(tile);
    // Leaving one of these questions unanswered is done by the skip link, so no tile may offer it
    // as well.
    expect(screen.queryByText('Prefer not to say')).toBeNull();
    await press('Continue');
  }
  // The test starts on the alcohol step, so the steps led to begin with the second topic, and
  // location follows the last.
  await expectStepWords(...topics.slice(1), 'location');
  // One update for each question, in order and with a single key: an answer that also wrote
  // another field would fail here.
  expect(profileUpdates()).toEqual(choices.map(([, , , field, value]) => ({ [field]: value })));
  expect(signupEvents()).toEqual(topics.map((topic) => `signup_${topic}_completed`));
});

test('a skip writes "no answer", whatever is chosen', async () => {
  await joinAt('SignupProfileScreen');
  await press('Complete profile now!');
  await screen.findByText('Tell us about yourself');
  await press(SKIP);
  // A tile is chosen before the skip to show that the choice is dropped: the interests are still
  // written as an empty list.
  await press('Music');
  await press(SKIP);
  await press('Alcohol, sometimes');
  await press(SKIP);

  await expectStepWords('body', 'interests', 'alcohol', 'smoking');
  expect(profileUpdates()).toEqual([{ length: 0, weight: 0 }, { interests: [] }, { alcohol: 'UNDISCLOSED' }]);
  // A skipped question records two events, since its skip runs through the same save as an answer.
  // The body step records only its skip.
  expect(signupEvents()).toEqual([
    'signup_profile_continue',
    'signup_body_skipped',
    'signup_interests_skipped',
    'signup_interests_completed',
    'signup_alcohol_skipped',
    'signup_alcohol_completed',
  ]);
});

test('the body step needs both measures, and the interests step five interests', async () => {
  const newcomer = await joinAt('SignupBodyScreen');
  for (const name of ['Height', 'Weight']) {
    // Continue is pressed while a measure is still missing, and must leave the member on this
    // step: the field's label is looked up right after it.
    await press('Continue');
    await member.click(within(screen.getByLabelText(name)).getByText('Prefer not to say'));
    await press('Save');
    await offer(name === 'Height' ? '160 cm' : '70 kg');
  }
  await press('Continue');

  const tiles = await screen.findAllByRole('checkbox');
  expect(tiles).toHaveLength(48);
  // Continue is pressed after each tile. The first four presses must do nothing, and the fifth,
  // with five chosen, moves on.
  for (const tile of tiles.slice(0, 5)) {
    await member.click(tile);
    await press('Continue');
  }
  await reach('SignupAlcoholScreen');
  // One update from the body step and one from the interests, so none of the early presses wrote
  // anything.
  expect(profileUpdates()).toHaveLength(2);
  expect(newcomer.profile).toMatchObject({ length: 160, weight: 70 });
  expect(newcomer.profile.interests).toHaveLength(5);
});

test('the intentions step goes back without writing anything', async () => {
  await joinAt('SignupHereToScreen');
  // Something is chosen first, so that going back has an answer it could wrongly save.
  await press(/find friends/);
  await press('Go back');
  await reach('SignupGenderScreen');
  await expectStepWords('gender');
  expect(profileUpdates()).toEqual([]);
});

test('a sign-up by e-mail goes on as its own account, whatever was begun before', async () => {
  // The social sign-up comes first so that the e-mail one has an earlier kind to replace.
  // Finishing reads signupProcessType: if it were still "social", the member would be let into the
  // app instead of being sent to the login screen to verify the address.
  await join('social');
  navigate('SignupEmailScreen');
  await member.type(
    await screen.findByPlaceholderText('Type your email'),
    'ada@example.org{Enter}Abcdefgh12',
  );
  await press('Continue');
  await screen.findByText('Last step! Set your birth date.');
  await member.keyboard('19900517');
  await press('Continue');

  await screen.findByText('To complete your registration, please check your email and verify your account.');
  expect(standIn.world.members.at(-1)).toMatchObject({ email: 'ada@example.org', signupFinished: false });
  expect(sent('startSignupProcess')[0]?.variables.lang).toBe('en');
  expect(useAuthStore.getState().signupProcessType).toBe('email');
});

test('an invite code is kept when it is refused, and a skip sends none', async () => {
  await joinAt('SignupInviteScreen');
  await member.type(screen.getByPlaceholderText('Type invite code'), 'nobody');
  await press('Continue');
  await screen.findByText('This invite code is not valid.');
  expect(screen.getByPlaceholderText('Type invite code')).toHaveValue('nobody');

  await press('Skip this');
  await reach('SignupBasicScreen');
  // The single call is the refused code. The skip must not send the text that is still in the
  // field.
  expect(sent('signupSetInvitedBy')).toHaveLength(1);
  expect(signupEvents()).toEqual(['signup_invite_skipped']);
});

test('a scanned invite link replaces what was typed, and names who invited', async () => {
  const newcomer = await joinAt('SignupInviteScreen');
  const inviterId = standIn.world.members[0]?._id;
  await member.type(screen.getByPlaceholderText('Type invite code'), 'typo');
  await press('Scan QR Code');
  await waitFor(() => expect(CodeScanner).toHaveBeenCalled());
  // The handler is taken from the mock's latest render, so it is the current one. It is given the
  // whole link, while the field must end up with the id alone, in place of "typo".
  jest.mocked(CodeScanner).mock.lastCall?.[0].onCode(`${INVITE_LINK_PREFIX}${inviterId}`);
  await screen.findByDisplayValue(`${inviterId}`);

  await press('Continue');
  await reach('SignupBasicScreen');
  expect(newcomer.invitedById).toBe(inviterId);
  expect(signupEvents()).toEqual(['signup_invite_completed']);
});
