import { sent, standIn } from '@test/bed';
import {
  expectStepWords,
  joinAt,
  offer,
  press,
  profileUpdates,
  reach,
  signupEvents,
  stack,
} from '@test/signup';
import { screen, waitFor } from '@testing-library/react';
import { readToken } from '@/core/client/session';
import { isModalOpen } from '@/core/navigation/dialogs';
import { goBack } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { useUiStore } from '@/core/stores/useUiStore';

const offers = (role: string) => screen.getAllByRole(role).map(({ textContent }) => textContent);

async function confirmGender(name: string) {
  await press(name);
  await press('Continue');
  await screen.findByText(`Your gender: ${name}`);
  await press('This is correct');
}

test('the gender is asked for, confirmed, and saved with neutral answers to the rest', async () => {
  await joinAt('SignupGenderScreen');
  expect(offers('radio')).toEqual(['Man', 'Non-binary', 'Transgender', 'Woman']);
  await press('Continue');
  await screen.findByText('Please fill in all required fields.');

  await press('Man');
  await press('Continue');
  await press('Cancel');
  expect(await offer('Man')).toBeChecked();

  await confirmGender('Woman');
  await reach('SignupInterestedInScreen');
  await expectStepWords('interestedin');
  expect(profileUpdates()).toEqual([
    expect.objectContaining({ gender: 'WOMAN', hereTo: 'CHAT', interests: [], smoking: 'UNDISCLOSED' }),
  ]);
  expect(signupEvents()).toEqual(['signup_gender_completed']);
});

test('a refused answer keeps the step and the choice; a failed step report stops nobody', async () => {
  await joinAt('SignupGenderScreen');
  standIn.control.fail('updateProfile', 'Not now.', 1);
  await confirmGender('Woman');
  await screen.findByText('Not now.');
  expect(await offer('Woman')).toBeChecked();
  expect([sent('setSignupStep'), signupEvents()]).toEqual([[], []]);

  standIn.control.fail('setSignupStep', 'No report.', 1);
  await confirmGender('Woman');
  await screen.findByText('Who do you want to meet?');
  await expectStepWords('interestedin');
  expect(screen.queryByText('No report.')).toBeNull();
});

test('going back and leaving return to the screens that are there', async () => {
  await joinAt('SignupGenderScreen');
  await confirmGender('Woman');
  await press('Go back');
  await reach('SignupGenderScreen');
  expect(stack()).toEqual(['Login', 'SignupGenderScreen']);
  expect(await offer('Woman')).toBeChecked();
  await expectStepWords('interestedin', 'gender');

  await press('Close');
  await press('Exit');
  await waitFor(() => expect(stack()).toEqual(['Login']));
  expect(signupEvents()).toContain('signup_exit');
  expect(await readToken()).toBeTruthy();
  expect(useAuthStore.getState().authenticated).toBe(false);
});

test('whom to meet is sent once, in the order of choosing', async () => {
  await joinAt('SignupInterestedInScreen');
  await press('Select all');
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(4);
  await press('Clear all');
  for (const name of ['Women', 'Transgenders', 'Men', 'Transgenders']) await press(name);

  standIn.control.lag('updateProfile', 60_000, 1);
  await press('Continue');
  await press('Continue');
  await waitFor(() => expect(profileUpdates()).toHaveLength(1));
  standIn.control.clearFaults();
  await expectStepWords('location');
  expect(profileUpdates()).toEqual([{ lookingFor: ['WOMAN', 'MAN'] }]);
});

test('an answer that arrives after the member has left opens nothing', async () => {
  await joinAt('SignupGenderScreen');
  standIn.control.lag('updateProfile', 60_000, 1);
  await confirmGender('Man');
  await waitFor(() => expect(profileUpdates()).toHaveLength(1));
  goBack();
  await reach('Login');
  standIn.control.clearFaults();
  await waitFor(() => expect(signupEvents()).toEqual(['signup_gender_completed']));
  expect(stack()).toEqual(['Login']);
});

test('a sign-up whose session has ended returns to the login screen', async () => {
  const newcomer = await joinAt('SignupInterestedInScreen');
  standIn.control.ban(newcomer.username);
  await press('Women');
  await press('Continue');
  await waitFor(() => expect(stack()).toEqual(['Login']));
  expect(screen.getByText(/^Your account has been banned/)).toBeVisible();
});

test('a device without a preferred theme is offered one', async () => {
  await joinAt('SignupGenderScreen');
  expect(isModalOpen('ThemeModal')).toBe(false);
  useUiStore.getState().setPreferredTheme(undefined);
  await waitFor(() => expect(isModalOpen('ThemeModal')).toBe(true));
});
