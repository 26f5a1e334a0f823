/*
 * Puts a member at a chosen point of the snap flirt allowance or of a challenge's streak, so that
 * the next step can be tried without waiting for days. Both controls find the member and check the
 * counts before they change anything.
 */
import { DAY } from '../../world/clock';
import { refillSnapFlirts } from '../../world/engagement/snapFlirts';
import { type Streak, streaks } from '../../world/engagement/streaks';
import { memberNamed } from '../../world/members';
import { checkCounts, type ControlRow, username } from '../fields';

export const challengeControls = {
  setSnapFlirts: {
    title: 'Set snap flirts',
    hint: 'The next refill comes when it would have come.',
    fields: [username, { label: 'Snap flirts left', type: 'number', example: 0 }],
    run({ world }, username: string, left: number) {
      const member = memberNamed(world, username);
      checkCounts(left);
      // Or the member's next request would make up for a past refill over this count.
      refillSnapFlirts(world, member);
      member.snapFlirts = left;
    },
  },
  setStreak: {
    title: "Set a challenge's streak",
    hint: 'The seventh day of snap flirts gives a spotlight, the third of reels a promotion.',
    fields: [
      username,
      { label: 'Challenge', type: 'string', choices: Object.keys(streaks) },
      { label: 'Days counted', type: 'number', example: 6 },
      { label: 'The last of them, in days before today', type: 'number', example: 1 },
    ],
    run({ world }, username: string, streak: Streak, counted: number, daysAgo: number) {
      const member = memberNamed(world, username);
      // The table gives the names of the two member fields that hold this streak, its count and
      // its last day.
      const { days, date } = streaks[streak];
      checkCounts(counted, daysAgo);
      member[days] = counted;
      // With 6 days counted and the last of them 1 day ago, today can be the seventh. A count of 0
      // has no last day, so the date is removed.
      member[date] = counted > 0 ? world.clock.ago(daysAgo * DAY) : undefined;
    },
  },
} satisfies Record<string, ControlRow>;
