import { highestFirst } from '../lists';
import { hasApprovedProfilePhoto } from '../media/media';
import { isBoosting, type Member } from '../members';
import { notify } from '../notifications/notifications';
import { reactLater } from '../reactions';
import type { World } from '../world';
import { scoreVote } from './matchScore';
import { haveMatched, type Vote, voteOf } from './relations';
import { candidates } from './visibility';

const BOOST_RANK = 1000;
const LIKE_BACK_SECONDS = 20;
const WELCOMING_CARDS = [2, 6];

export type Choice = Pick<Vote, 'vote' | 'hot'>;

/** Those whom the member has yet to vote on: who gave a hot like, the latest first; then the boosted; then by popularity. */
export function deckOf(world: World, member: Member) {
  const unvoted = candidates(world, member).filter(
    (other) => hasApprovedProfilePhoto(world, other) && !voteOf(world, member, other),
  );
  const byStanding = highestFirst(
    unvoted,
    (other) => other.popularity + (isBoosting(world, other) ? BOOST_RANK : 0),
  );
  return highestFirst(byStanding, (other) => {
    const theirs = voteOf(world, other, member);
    return theirs?.hot ? theirs.date : 0;
  });
}

/** Puts a vote in the place of the earlier one, with all that follows for the two. It costs nothing here. */
export function recordVote(world: World, from: Member, on: Member, choice: Choice) {
  const hadMatched = haveMatched(world, from, on);
  const earlier = voteOf(world, from, on);
  const cast = { fromId: from._id, toId: on._id, ...choice, date: world.clock.now() };
  world.votes = [...world.votes.filter((one) => one !== earlier), cast];
  if (earlier?.vote !== choice.vote) scoreVote(on, choice.vote);

  if (choice.hot) notify(world, on, { type: 'STANDARD', message: 'Sent you a Hot Like!', ...about(from) });
  if (!hadMatched && haveMatched(world, from, on)) {
    notifyOfMatch(world, on, from);
    notifyOfMatch(world, from, on);
  }
  if (choice.vote && likesBack(on)) likeBackLater(world, on, from);
}

/** Some of a newcomer's first cards like them at once, so that the deck soon gives a match. */
export function welcomeToDeck(world: World, member: Member) {
  if (!world.samplesReact || world.votes.some(({ toId }) => toId === member._id)) return;
  const deck = deckOf(world, member).filter(({ sample }) => sample);
  for (const admirer of deck.filter((_, place) => WELCOMING_CARDS.includes(place)))
    recordVote(world, admirer, member, { vote: true, hot: false });
}

const about = ({ _id, username }: Member) => ({ userId: _id, actionUrl: `/user/${username}` });

function notifyOfMatch(world: World, member: Member, other: Member) {
  notify(world, member, { type: 'MATCH', message: 'You have a new match!', ...about(other) }, 'matches');
}

/** About one in three, and always the same ones. */
const likesBack = ({ _id }: Member) => parseInt(_id, 16) % 3 === 0;

function likeBackLater(world: World, by: Member, to: Member) {
  reactLater(world, { by, to, seconds: LIKE_BACK_SECONDS }, () => {
    if (voteOf(world, to, by)?.vote && !voteOf(world, by, to))
      recordVote(world, by, to, { vote: true, hot: false });
  });
}
