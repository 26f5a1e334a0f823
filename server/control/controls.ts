import { resetStage } from '../stage';
import { googleAccounts } from '../world/accounts';
import { memberNamed } from '../world/members';
import { openSession } from '../world/sessions';
import { issueTicket } from '../world/tickets';
import { captchaStates, type World } from '../world/world';
import { type ControlRow, operation, times, username } from './fields';
import { uploadControls } from './uploadControls';

/** Each row is a method of `control`, a form on the control page and a path of its API. */
export const controls = {
  moveClock: {
    title: 'Move the clock',
    hint: 'Whatever comes due on the way happens. An hour is 3600 seconds, a day 86400.',
    fields: [{ label: 'Seconds', type: 'number', example: 3600 }],
    run: ({ world }, seconds: number) => world.clock.move(seconds * 1000),
  },
  fail: {
    title: 'Refuse an operation',
    hint: 'It is not carried out, and answers with a GraphQL error.',
    fields: [operation, { label: 'Message', type: 'string', example: 'Something went wrong.' }, times],
    run: ({ traffic }, operation: string, message: string, times?: number) =>
      void traffic.faults.push({ kind: 'error', operation, message, times }),
  },
  failWithStatus: {
    title: 'Fail with an HTTP status',
    hint: 'It is not carried out. The app sees a failure of the transport.',
    fields: [operation, { label: 'Status', type: 'number', example: 500 }, times],
    run({ traffic }, operation: string, status: number, times?: number) {
      if (status < 400 || status > 599) throw new Error('An error status lies between 400 and 599.');
      traffic.faults.push({ kind: 'status', operation, status, times });
    },
  },
  lag: {
    title: 'Delay an answer',
    hint: 'It is carried out at once. The answer comes late, or when the faults are cleared.',
    fields: [operation, { label: 'Milliseconds', type: 'number', example: 3000 }, times],
    run: ({ traffic }, operation: string, ms: number, times?: number) =>
      void traffic.faults.push({ kind: 'lag', operation, ms, times }),
  },
  loseAnswer: {
    title: 'Lose an answer',
    hint: 'It is carried out, then the connection breaks.',
    fields: [operation, times],
    run: ({ traffic }, operation: string, times?: number) =>
      void traffic.faults.push({ kind: 'lose', operation, times }),
  },
  clearFaults: {
    title: 'Clear the faults',
    hint: 'Operations work again, and delayed answers go out.',
    fields: [],
    run: ({ traffic }) => traffic.clearFaults(),
  },
  signIn: {
    title: 'Get a token',
    hint: 'Opens a session for any member, without a password.',
    fields: [username],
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
    run: ({ world }) => ({ captcha: issueTicket(world, 'captcha', 'v2'), captchaVersion: 'v2' }),
  },
  outsideToken: {
    title: 'Get a Google or Apple token',
    hint: 'What the provider hands out when the owner of that address agrees.',
    fields: [
      { label: 'Provider', type: 'string', choices: ['google', 'apple'] },
      { label: 'Address', type: 'string', example: googleAccounts.unknown },
    ],
    run: ({ world }, provider: 'google' | 'apple', email: string) =>
      issueTicket(world, `${provider}Token`, email),
  },
  endSessions: {
    title: 'End all sessions',
    hint: "The member's tokens are answered with HTTP 401.",
    fields: [username],
    run({ world }, username: string) {
      const { _id } = memberNamed(world, username);
      world.sessions = world.sessions.filter(({ memberId }) => memberId !== _id);
    },
  },
  ban: {
    title: 'Ban a member',
    hint: 'Requests and sign-ins are answered with the ban message.',
    fields: [username],
    run: ({ world }, username: string) => void (memberNamed(world, username).banned = true),
  },
  unban: {
    title: 'Lift a ban',
    hint: 'The member can sign in again.',
    fields: [username],
    run: ({ world }, username: string) => void (memberNamed(world, username).banned = false),
  },
  setAppVersion: {
    title: 'Publish an app version',
    hint: 'Older apps ask their members to update.',
    fields: [{ label: 'Version', type: 'string', example: '1.1.0' }],
    run: ({ world }, version: string) => void (world.appVersion = version),
  },
  ...uploadControls,
  reset: {
    title: 'Start afresh',
    hint: 'The seeded world and the real time. Everyone is signed out.',
    fields: [],
    run: (stage) => resetStage(stage),
  },
} satisfies Record<string, ControlRow>;
