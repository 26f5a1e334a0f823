/*
 * Adds faults to the list that the server's traffic goes by, and clears them. Each control but the
 * last pushes one entry, whose `kind` decides whether the operation is refused or is carried out
 * and then answered late, thinly or not at all. Entries are added and never replaced, so several
 * can wait for the same operation.
 */
import { type ControlRow, operation, times } from '../fields';

export const faultControls = {
  fail: {
    title: 'Refuse an operation',
    hint: 'It is not carried out, and answers with a GraphQL error.',
    fields: [operation, { label: 'Message', type: 'string', example: 'Something went wrong.' }, times],
    // An omitted `times` stays undefined in the entry, which stands for a fault that lasts until
    // it is cleared.
    run: ({ traffic }, operation: string, message: string, times?: number) =>
      void traffic.faults.push({ kind: 'error', operation, message, times }),
  },
  failWithStatus: {
    title: 'Fail with an HTTP status',
    hint: 'It is not carried out. The app sees a failure of the transport.',
    fields: [
      operation,
      { label: 'Status', type: 'number', example: 500 },
      times,
      { label: 'Body', type: 'string', optional: true },
    ],
    run({ traffic }, operation: string, status: number, times?: number, text?: string) {
      // Refused before anything is added: 400 and 599 are allowed, 399 and 600 are not.
      if (status < 400 || status > 599) throw new Error('An error status lies between 400 and 599.');
      traffic.faults.push({ kind: 'status', operation, status, text, times });
    },
  },
  lag: {
    title: 'Delay an answer',
    hint: 'It is carried out at once. The answer comes late, or when the faults are cleared.',
    fields: [operation, { label: 'Milliseconds', type: 'number', example: 3000 }, times],
    // The milliseconds are the longest wait, as clearing the faults sends the answer sooner.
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
  thin: {
    title: 'Thin out an answer',
    hint: 'It is carried out. Every field that may be null is null, and every list is empty.',
    fields: [operation, times],
    run: ({ traffic }, operation: string, times?: number) =>
      void traffic.faults.push({ kind: 'thin', operation, times }),
  },
  clearFaults: {
    title: 'Clear the faults',
    hint: 'Operations work again, and delayed answers go out.',
    fields: [],
    // Goes through the traffic object and does not just empty the list, because answers already
    // being held must be released as well.
    run: ({ traffic }) => traffic.clearFaults(),
  },
} satisfies Record<string, ControlRow>;
