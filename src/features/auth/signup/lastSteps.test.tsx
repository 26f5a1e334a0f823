import { issueTicket } from '@server/world/account/tickets';
import { member, sent, standIn } from '@test/bed';
import { expectStepWords, joinAt, press, reach, signupEvents, stack } from '@test/signup';
import { screen, waitFor } from '@testing-library/react';
import { format } from 'date-fns/format';
import { subYears } from 'date-fns/subYears';
import { type SignupProcessType, useAuthStore } from '@/core/stores/useAuthStore';
import { promptGoogle } from '@/device/signIn/googleSignIn';

jest.mock('@/device/signIn/googleSignIn');

describe('the account step', () => {
  const PASSWORD_ERROR = 'Password: At least 10 characters, 1 digit and 1 uppercase character.';
  const emailField = () => screen.findByPlaceholderText('Type your email');
  const passwordField = () => screen.getByPlaceholderText('Type a desired password');
  const setButton = () => screen.getByRole('button', { name: 'Set this E-mail' });

  test('says what is wrong with the fields, and keeps them while the method is changed', async () => {
    await joinAt('SignupAuthScreen');
    await press('Continue with E-mail');
    await member.type(await emailField(), 'ada@example');
    await screen.findByText('Invalid email address');
    await member.keyboard('.org{Enter}');
    expect(screen.queryByRole('alert')).toBeNull();
    expect(passwordField()).toHaveFocus();
    expect(setButton()).toHaveAttribute('aria-disabled', 'true');

    await member.tab();
    await screen.findByText(PASSWORD_ERROR);
    await member.type(passwordField(), 'Abcdefgh1{Enter}');
    await press('Change authentication method');
    await press('Continue with E-mail');
    expect(await emailField()).toHaveValue('ada@example.org');
    expect(screen.getByText(PASSWORD_ERROR)).toBeVisible();

    expect(passwordField()).toHaveAttribute('type', 'password');
    await press('Show password');
    expect(passwordField()).not.toHaveAttribute('type', 'password');
    expect(sent('setEmailAuth')).toEqual([]);
  });

  test('sets an address that is free, and leaves it to be verified', async () => {
    const newcomer = await joinAt('SignupAuthScreen');
    await press('Continue with E-mail');
    await member.type(await emailField(), 'maya@talvoren.example{Enter}Abcdefgh12{Enter}');
    await screen.findByText('This email address is already in use.');

    await member.clear(await emailField());
    await member.keyboard('ada@example.org');
    await member.click(setButton());
    await reach('SignupBasicScreen');
    await expectStepWords('basicinfo');
    expect(newcomer).toMatchObject({ email: 'ada@example.org', emailVerified: false });
    expect(useAuthStore.getState().signupProcessType).toBe('join');
    expect(signupEvents()).toEqual(['signup_auth_email_tapped', 'signup_auth_email_set']);
  });

  test('links a Google account, and can be tried again after each failure', async () => {
    await joinAt('SignupAuthScreen');
    const as = (email: string) =>
      ({ type: 'success', accessToken: issueTicket(standIn.world, 'googleToken', email) }) as const;
    const failures = [
      [{ type: 'dismiss' }, 'Google login failed'],
      [{ type: 'error', description: 'Denied' }, 'Google login failed:Denied'],
      [as('maya@talvoren.example'), 'This Google account is already in use.'],
    ] as const;
    for (const [answer, toast] of failures) {
      jest.mocked(promptGoogle).mockResolvedValueOnce(answer);
      await press('Continue with Google');
      await screen.findByText(toast);
    }
    expect(useAuthStore.getState().signupProcessType).toBe('join');

    jest.mocked(promptGoogle).mockResolvedValueOnce(as('ada@example.org'));
    await press('Continue with Google');
    await reach('SignupBasicScreen');
    expect(useAuthStore.getState().signupProcessType).toBe('social');
  });
});

describe('the birth-date step', () => {
  const boxes = () => screen.getAllByPlaceholderText<HTMLInputElement>(/^[YMD]$/);
  const typed = () =>
    boxes()
      .map(({ value }) => value || '_')
      .join('');

  test('refuses impossible digits, and steps back with Backspace', async () => {
    await joinAt('SignupBasicScreen');
    await member.keyboard('3189490x21');
    expect(typed()).toBe('19901___');
    await member.keyboard('{Backspace}');
    expect(typed()).toBe('1990____');
    await member.keyboard('{Backspace}');
    expect(typed()).toBe('199_____');

    await member.click(screen.getByLabelText('Year 1'));
    await member.keyboard('1');
    expect(screen.getByLabelText('Year 2')).toHaveFocus();
  });

  test('sends only a real date of a grown-up, as its local midnight', async () => {
    const newcomer = await joinAt('SignupBasicScreen');
    await member.keyboard('20010229');
    await screen.findByText('Invalid date.');
    await member.keyboard('{Backspace}');
    expect(screen.getByText('Invalid date.')).toBeVisible();
    await press('Continue');
    await screen.findByText('Please fill in all required fields.');

    await member.type(screen.getByLabelText('Day 2'), '8');
    await screen.findByText(/^Your age is \d+ years\.$/);
    await press('Continue');
    await reach('SignupSuccessScreen');
    await expectStepWords('success');
    expect(newcomer.profile.birthDate?.getTime()).toBe(new Date(2001, 1, 28).getTime());
    expect(sent('signupSetBirthDate')).toHaveLength(1);
  });

  test('turns away who is 18 tomorrow', async () => {
    await joinAt('SignupBasicScreen');
    const birthday = subYears(Date.now(), 18);
    birthday.setDate(birthday.getDate() + 1);
    await member.keyboard(format(birthday, 'yyyyMMdd'));
    await screen.findByText('You must be at least 18 years to sign up.');
    await press('Continue');
    await screen.findByText('Please fill in all required fields.');
  });
});

describe('the success step', () => {
  async function arrive(type: SignupProcessType) {
    const newcomer = await joinAt('SignupSuccessScreen', type);
    newcomer.email = 'ada@example.org';
    newcomer.profile.birthDate = new Date(1990, 0, 1);
    return newcomer;
  }

  test('returns a join to the login screen, signed out', async () => {
    const newcomer = await arrive('join');
    await press('Continue');
    await screen.findByText('Please check your email to verify your account before you try to login.');
    expect(stack()).toEqual(['Login']);
    expect(newcomer).toMatchObject({ signupStep: 'completed', signupFinished: true });
    expect(useAuthStore.getState().authenticated).toBe(false);
    expect(signupEvents()).toEqual(['signup_success']);
  });

  test.each([
    ['setSignupStep', 0],
    ['finishSignup', 1],
    ['me', 1],
  ])('says so when %s fails, and lets a social sign-up in at the next press', async (operation, finishes) => {
    await arrive('social');
    standIn.control.fail(operation, 'Not now.', 1);
    await press('Continue');
    await screen.findByText('Not now.');
    expect(sent('finishSignup')).toHaveLength(finishes);
    expect(useAuthStore.getState().authenticated).toBe(false);

    await press('Continue');
    await waitFor(() => expect(useAuthStore.getState().authenticated).toBe(true));
  });
});
