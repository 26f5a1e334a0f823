/*
 * Answers the queries for lists of people, nearly all of them built by `list` from a small rule. A
 * request takes the candidates for the asking member, keeps those whom `only` accepts, puts the
 * highest `rank` first, and cuts out the page asked for. The coaches and the live streams don't
 * use `list`: the first skip the people filter, and the second take a plain limit instead of
 * pages.
 */
import type { PagingArgs } from '../../generated/schema';
import type { Context } from '../../graphql/context';
import { pageOf } from '../../graphql/paging';
import type { Resolvers } from '../../graphql/resolverTypes';
import { highestFirst } from '../../world/lists';
import { inAlbum, isShowable, ownedBy, type Photo, type Video } from '../../world/media/media';
import { isNew, lastActiveOf, type Member } from '../../world/members';
import { distanceLimitKm, fitsFilter } from '../../world/people/peopleFilter';
import { voteOf } from '../../world/people/relations';
import { candidates, findable } from '../../world/people/visibility';
import { kmApart } from '../../world/places/locations';
import { plansOf } from '../../world/places/travel';

/**
 * What sets one list apart from the others: who belongs on it, and in which order. Both parts may
 * be left out, so an empty rule lists all candidates by popularity.
 */
type Rule<Args> = {
  only?(member: Member, context: Context, args: Args): boolean;
  /** The highest comes first. The most popular, unless said. */
  rank?(member: Member, context: Context): number | Date;
};

/** A paged list of those who fit the asking member's people filter and the rule. */
const list =
  <Args extends { paging: PagingArgs }>({
    only = () => true,
    rank = ({ popularity }) => popularity,
  }: Rule<Args>) =>
  (args: Args, context: Context) => {
    // Filtering and ranking cover all candidates on each request, before the page is cut, so the
    // order holds across pages.
    const chosen = candidates(context.world, context.me).filter((member) => only(member, context, args));
    const ranked = highestFirst(chosen, (member) => rank(member, context));
    // A member without a distance limit gets 0, which therefore means "no limit" and not
    // "nowhere"; a limit of 40 km becomes 40,000.
    return { ...pageOf(ranked, args.paging), maxDistanceInMeters: (distanceLimitKm(context.me) ?? 0) * 1000 };
  };

/**
 * One showable item is enough; an album whose items all fail `isShowable` counts as none.
 */
const hasAlbum = (items: (Photo | Video)[], member: Member, album: 'private' | 'match') =>
  inAlbum(items, member, album).some(isShowable);

/**
 * Counts the overlap: if one member has interests A, B and C and the other B, C and D, the result
 * is 2. `topPicks` uses it both to choose and to rank.
 */
const sharedInterests = ({ profile }: Member, { me }: Context) =>
  profile.interests.filter((interest) => me.profile.interests.includes(interest)).length;

export const people: Resolvers = {
  Query: {
    nearbyPeople: list({
      // A place in this list tells how near someone is, so those who hide their location are left
      // out.
      only: ({ settings }) => !settings.hideLocation,
      // The highest rank comes first, so the distance is negated: 3 km gives -3, which goes before
      // -12.
      rank: ({ profile }, { me }) => -kmApart(me.profile.location, profile.location),
    }),
    topPicks: list({
      only: (member, context) => sharedInterests(member, context) > 0,
      rank: sharedInterests,
    }),
    topRated: list({
      // Only yes votes that the member received count; a no vote neither adds nor subtracts.
      rank: ({ _id }, { world }) => world.votes.filter(({ toId, vote }) => vote && toId === _id).length,
    }),
    newPeopleVip: list({ only: (member, { world }) => isNew(world, member), rank: ({ created }) => created }),
    popularPeopleVip: list({}),
    activePeopleVip: list({ rank: (member, { world }) => lastActiveOf(world, member) }),
    chattyMembersVip: list({
      // Keeps out those who have sent nothing; the ranking alone would just put them last with a
      // count of 0.
      only: ({ _id }, { world }) => world.messages.some(({ fromId }) => fromId === _id),
      rank: ({ _id }, { world }) => world.messages.filter(({ fromId }) => fromId === _id).length,
    }),
    matchingMembersVip: list({
      // Applies the asking member's own profile as a second test, on top of the filter that the
      // candidates already passed.
      only: (member, { world, me }) => fitsFilter(member, me.profile, world.clock.now()),
    }),
    negativeVotePeople: list({ only: (member, { world, me }) => voteOf(world, member, me)?.vote === false }),
    membersWithVoiceRecordings: list({
      // A recording whose upload has not finished does not count.
      only: (member, { world }) => ownedBy(world.voicePrompts, member).some((one) => one.uploadComplete),
    }),
    membersWithTravelPlans: list({ only: (member, { world, me }) => plansOf(world, member, me).length > 0 }),
    membersWithPrivatePhotos: list({
      only: (member, { world }) => hasAlbum(world.photos, member, 'private'),
    }),
    membersWithPrivateVideos: list({
      only: (member, { world }) => hasAlbum(world.videos, member, 'private'),
    }),
    membersWithMatchVideo: list({ only: (member, { world }) => hasAlbum(world.videos, member, 'match') }),
    membersWithVerifiedPhoto: list({ only: ({ photoVerification }) => photoVerification === 'Approved' }),
    peopleSeeking: list({ only: ({ profile }, _, { hereTo }) => profile.hereTo === hereTo }),
    peopleWithInterest: list({
      only: ({ profile }, _, { interest }) => profile.interests.includes(interest),
    }),
    peopleWithZodiac: list({ only: ({ profile }, _, { zodiac }) => profile.zodiac === zodiac }),

    // Coaches are for everyone, whatever the filter.
    getAiCoaches: ({ paging }, { world, me }) =>
      pageOf(
        findable(world, me).filter(({ aiCoach }) => aiCoach),
        paging,
      ),

    // These come unranked, in the order of the candidates. A negative limit is raised to 0,
    // because `slice(0, -1)` would return all but the last.
    getLiveStreamingUsers: ({ limit }, { world, me }) =>
      candidates(world, me)
        .filter(({ sendingLive }) => sendingLive)
        .slice(0, Math.max(limit, 0)),
  },
};
