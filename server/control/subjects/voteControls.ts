import { memberNamed } from '../../world/members';
import { endVoteDays } from '../../world/people/voteDays';
import { deckOf, recordVote } from '../../world/people/votes';
import { checkCounts, type ControlRow, username } from '../fields';

export const voteControls = {
  setLikes: {
    title: 'Set likes and streak',
    hint: 'The deck shows them after "Refresh". What is left empty stays as it is.',
    fields: [
      username,
      { label: 'Likes left', type: 'number', example: 1 },
      { label: 'Hot likes left', type: 'number', optional: true },
      { label: 'Likes given today', type: 'number', optional: true },
      { label: 'Completed days of the streak', type: 'number', optional: true },
    ],
    run({ world }, username: string, likes: number, hotLikes?: number, today?: number, days?: number) {
      const member = memberNamed(world, username);
      checkCounts(likes, hotLikes, today, days);
      // Or the member's next request would end a past day over these counts.
      endVoteDays(world, member);
      const streak = member.likeStreak;
      member.numberOfVotes = likes;
      member.hotLikes = hotLikes ?? member.hotLikes;
      streak.likeStreakCount = today ?? streak.likeStreakCount;
      streak.likeStreakDays = days ?? streak.likeStreakDays;
      streak.likeStreakDaysMax = Math.max(streak.likeStreakDaysMax, streak.likeStreakDays);
    },
  },
  shortenDeck: {
    title: 'Leave only a few cards',
    hint: 'The member votes no on all behind them, so clearing the no votes brings those back.',
    fields: [username, { label: 'Cards', type: 'number', example: 3 }],
    run({ world }, username: string, cards: number) {
      const member = memberNamed(world, username);
      checkCounts(cards);
      for (const other of deckOf(world, member).slice(cards)) {
        recordVote(world, member, other, { vote: false, hot: false });
      }
    },
  },
} satisfies Record<string, ControlRow>;
