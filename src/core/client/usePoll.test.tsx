import { answersDrawn, pass, renderView, sent, signIn, standIn } from '@test/bed';
import { cleanup, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { CURRENT_APP_VERSION } from '@/api/main/me';
import { PHOTO } from '@/api/main/uploads';
import { usePoll } from './usePoll';

const EVERY = 50;
const asked = () => sent('photo').map(({ variables }) => variables.uploadId);

type Props = { upload?: () => string; times?: number; lastAt?: number; then?: () => void };

/** Asks for the photo "0", then, after each answer, for the next. */
function Poller({ upload, times, lastAt, then }: Props) {
  const [answers, setAnswers] = useState(0);
  usePoll(PHOTO, {
    variables: upload ? () => ({ uploadId: upload() }) : { uploadId: String(answers) },
    every: EVERY,
    times,
    until: () => answers === lastAt,
    then() {
      setAnswers(answers + 1);
      then?.();
    },
  });
  return null;
}

async function settlesAt(...questions: string[]) {
  await waitFor(() => expect(asked()).toEqual(questions));
  await answersDrawn();
  await pass(5 * EVERY);
  await answersDrawn();
  expect(asked()).toEqual(questions);
}

beforeEach(() => signIn());

test('it asks with fresh variables until an answer is the last', async () => {
  renderView(<Poller lastAt={2} />);
  await settlesAt('0', '1', '2');
});

test('it goes on after a failure, which counts as one of its times', async () => {
  standIn.control.fail('photo', 'Not now.', 2);
  renderView(<Poller times={5} />);
  await settlesAt('0', '0', '0', '1', '2');
});

test('it waits for a slow answer, and drops it when its owner has gone', async () => {
  const then = jest.fn();
  let questions = 0;
  standIn.control.lag('photo', 60_000);
  // Two questions that are alike would share one request.
  renderView(<Poller upload={() => String(questions++)} then={then} />);
  await waitFor(() => expect(asked()).toEqual(['0']));
  await pass(5 * EVERY);

  cleanup();
  standIn.control.clearFaults();
  await settlesAt('0');
  expect(then).not.toHaveBeenCalled();
});

test.each([true, false])('it can ask at once, with answers that are cached: %s', async (cached) => {
  const then = jest.fn();
  function Eager() {
    usePoll(CURRENT_APP_VERSION, { variables: {}, every: 60_000, atOnce: true, cached, then });
    return null;
  }
  const client = renderView(<Eager />);
  await waitFor(() => expect(then).toHaveBeenCalled());
  await pass(50_000);
  await answersDrawn();

  expect(sent('currentAppVersion')).toHaveLength(1);
  expect(client.readQuery({ query: CURRENT_APP_VERSION }) !== null).toBe(cached);
});
