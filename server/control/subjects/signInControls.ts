/*
 * Controls how members get in and are kept out: sessions, captcha, tokens of outside providers and
 * bans. Some controls hand back a value that the caller needs for a sign-in, and the others change
 * the world and return no value of their own.
 */
import { googleAccounts } from '../../world/account/accounts';
import { endSessions, openSession } from '../../world/account/sessions';
import { issueTicket } from '../../world/account/tickets';
import { memberNamed } from '../../world/members';
import { captchaStates, type World } from '../../world/world';
import { type ControlRow, username } from '../fields';

export const signInControls = {
  signIn: {
    title: 'Get a token',
    hint: 'Opens a session for any member, without a password.',
    fields: [username],
    // The session is recorded as an email sign-in, though no password is checked. What
    // `openSession` returns is the control's result.
    run: ({ world }, username: string) =>
      openSession(world, memberNamed(world, username), { loginType: 'email' }),
  },
  setCaptcha: {
    title: 'Make the captcha fail',
    hint: 'When the invisible check of a sign-in fails, the app shows the visible one.',
    fields: [{ label: 'Captcha', type: 'string', choices: captchaStates }],
    run: ({ world }, state: World['captcha']) => void (world.captcha = state),
  },
  solveCaptcha: {
    title: 'Solve the captcha',
    hint: 'Gives what one call of "login" needs beside name and password.',
    fields: [],
    // The ticket is issued for 'v2' and the same version is returned beside it, so the two fit
    // together. A test can spread the result straight into the arguments of a login.
    run: ({ world }) => ({ captcha: issueTicket(world, 'captcha', 'v2'), captchaVersion: 'v2' }),
  },
  outsideToken: {
    title: 'Get a Google or Apple token',
    hint: 'What the provider hands out when the owner of that address agrees.',
    fields: [
      { label: 'Provider', type: 'string', choices: ['google', 'apple'] },
      { label: 'Address', type: 'string', example: googleAccounts.unknown },
    ],
    // The provider makes up the kind of the ticket: 'google' gives 'googleToken' and 'apple' gives
    // 'appleToken'. The address is what the ticket stands for, and it is not looked up among the
    // members here.
    run: ({ world }, provider: 'google' | 'apple', email: string) =>
      issueTicket(world, `${provider}Token`, email),
  },
  endSessions: {
    title: 'End all sessions',
    hint: "The member's tokens are answered with HTTP 401.",
    fields: [username],
    run: ({ world }, username: string) => endSessions(world, memberNamed(world, username)),
  },
  ban: {
    title: 'Ban a member',
    hint: 'Requests and sign-ins are answered with the ban message.',
    fields: [username],
    // Sets only the mark on the member. The sessions are not ended here; that is what
    // `endSessions` does.
    run: ({ world }, username: string) => void (memberNamed(world, username).banned = true),
  },
  unban: {
    title: 'Lift a ban',
    hint: 'The member can sign in again.',
    fields: [username],
    run: ({ world }, username: string) => void (memberNamed(world, username).banned = false),
  },
} satisfies Record<string, ControlRow>;
