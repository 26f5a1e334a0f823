/*
 * Sets what a member can spend or win: credits, popularity, a timed offer and the answer of the
 * next wheel spin. Each control finds the member by username and writes straight to its fields, so
 * nothing is booked as a purchase or a prize.
 */
import { SECOND } from '../../world/clock';
import { type Offer, offerEnds } from '../../world/credits/credits';
import { type SpinAnswer, spinAnswers } from '../../world/credits/wheel';
import { memberNamed } from '../../world/members';
import { type ControlRow, username } from '../fields';

export const creditControls = {
  setCredits: {
    title: 'Set credits and popularity',
    hint: 'The app sees them when it next reads the member.',
    fields: [
      username,
      { label: 'Credits', type: 'number', example: 299 },
      { label: 'Popularity, 0 to 100 (empty: as it is)', type: 'number', optional: true },
    ],
    run({ world }, username: string, credits: number, popularity?: number) {
      const member = memberNamed(world, username);
      // An omitted popularity is checked as 0, which passes. Both values are checked before either
      // is written, so a refused call leaves the member as it was.
      if (![credits, popularity ?? 0].every((value) => Number.isInteger(value) && value >= 0)) {
        throw new Error('Credits and popularity are whole numbers, from 0.');
      }
      member.account.credits = credits;
      // Without a given popularity the old one is written back; a given 0 is kept.
      member.popularity = popularity ?? member.popularity;
    },
  },
  startOffer: {
    title: 'Start an offer',
    hint: 'While it runs, one boost or spotlight costs 150 credits in place of 300.',
    fields: [
      username,
      { label: 'Offer', type: 'string', choices: Object.keys(offerEnds) },
      { label: 'Seconds', type: 'number', example: 20 },
    ],
    run({ world }, username: string, offer: Offer, seconds: number) {
      // `offerEnds` names the member field that holds this offer's end. With 20 seconds the end
      // lies 20 seconds ahead on the world's clock, so moving that clock uses the time up too.
      memberNamed(world, username)[offerEnds[offer]] = world.clock.ahead(seconds * SECOND);
    },
  },
  setNextSpin: {
    title: "Give the day's spin back",
    hint: 'And decide what the wheel answers next. The app sees the spin after a pull.',
    fields: [username, { label: 'Answer', type: 'string', choices: spinAnswers }],
    run({ world }, username: string, answer: SpinAnswer) {
      const member = memberNamed(world, username);
      // With no date of a last free spin, the day's spin counts as unused.
      member.freeSpinDate = undefined;
      member.nextSpin = answer;
    },
  },
} satisfies Record<string, ControlRow>;
