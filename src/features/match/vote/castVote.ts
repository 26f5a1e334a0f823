import type { ApolloClient } from '@apollo/client';
import { IS_MATCH, MATCH } from '@/api/main/matching';
import { ME } from '@/api/main/me';
import { outlastRequests } from '@/core/client/sessionLink';
import { runAction } from '@/core/client/useAction';
import { currentMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { checkVotesNotification } from '@/core/reminders/scheduledNotifications';
import type { MatchedMember } from '@/features/match/MatchModal';
import { changeTally, heldCounts, storeAllowances, useTally } from './counts';
import { answered, ended, failed, sent, type Vote } from './tally';

function storeFurthest(client: ApolloClient) {
  const { furthest } = useTally.getState();
  if (furthest) storeAllowances(client, furthest);
}

/** An own record that is still on its way may have been read before the vote, and would bring its like back. */
async function settle(client: ApolloClient) {
  if (await outlastRequests(ME)) storeFurthest(client);
  changeTally(ended);
}

/**
 * The core of every vote: the counts fall at once, and a match opens its dialog. Gives the reply, or nothing
 * when the vote failed: then the member has been told and has the count back. Guards are the caller's.
 */
export async function castVote(client: ApolloClient, user: MatchedMember, vote: Vote) {
  changeTally((tally) => sent(tally, vote, heldCounts(currentMe(client))));
  const options = { recheck: [ME, IS_MATCH], logAs: 'match onError' };
  const answer = await runAction(client, MATCH, { userId: user._id, ...vote }, options);
  if (!answer) {
    changeTally((tally) => failed(tally, vote));
    return undefined;
  }

  const reply = answer.match;
  changeTally((tally) => answered(tally, reply));
  storeFurthest(client);
  void settle(client);
  if (reply.yesVotesLeft <= 0) void checkVotesNotification(reply.yesVotesLeft, currentMe(client)?.votesDate);
  if (reply.isMatch) openModal('MatchModal', { user });
  return reply;
}
