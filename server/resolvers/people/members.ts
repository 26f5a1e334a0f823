/*
 * Answers questions about members: one by username, a search, and the lists made from the asking
 * member's relations. It also holds the checks with which resolvers turn a user id into a member;
 * they build on each other, from `askedMember` through `otherMember` to `reachableMember`, and
 * each refuses more than the one before. Most relation lists go through `related`, which finds the
 * other end of each relation and drops whoever the asking member may not see.
 */
import { type Context, Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { withId } from '../../world/lists';
import { findByUsername, type Member, memberOf } from '../../world/members';
import {
  areFriends,
  blockStands,
  recordVisit,
  relates,
  type Relation,
  relationsFrom,
  relationsTo,
} from '../../world/people/relations';
import { candidates, findable, isPresent, visibleIds } from '../../world/people/visibility';
import { User } from '../user';

const SEARCH_RESULTS = 60;

/** The member whom an argument names. */
export function askedMember({ world }: Context, userId: string) {
  const member = withId(world.members, userId);
  if (!member) throw new Refusal('This member does not exist.');
  return member;
}

export function otherMember(context: Context, userId: string) {
  const other = askedMember(context, userId);
  // The comparison is by identity, so `context.me` has to be the very object that the world's list
  // holds.
  if (other === context.me) throw new Refusal('This is your own account.');
  return other;
}

/** Another member, to whom the asking one may give or send something. */
export function reachableMember(context: Context, userId: string) {
  const other = otherMember(context, userId);
  // Absence and a block give the same message as an unknown id, so the refusal does not tell which
  // of them applies.
  if (!isPresent(other) || blockStands(context.world, context.me, other))
    throw new Refusal('This member does not exist.');
  return other;
}

/** The other end of each of the asking member's relations, as far as it may be seen. */
export function related({ world, me }: Context, direction: 'outgoing' | 'incoming', kind: Relation['kind']) {
  const visible = visibleIds(world, me);
  return (direction === 'outgoing' ? relationsFrom : relationsTo)(world, me, kind)
    .map(({ fromId, toId, created }) => ({
      created,
      user: memberOf(world, fromId === me._id ? toId : fromId),
    }))
    .filter(({ user }) => visible.has(user._id));
}

/** The text that an escaped pattern stands for. No pattern is ever run here. */
const literal = (pattern: string | null | undefined) => pattern?.replace(/\\(.)/g, '$1');

/**
 * The names are joined before the search, so a text may run across them: "jonas w. b" is found in
 * "jonas Jonas W. Berg". Case and outer spaces don't count, and blank text matches everyone.
 */
const isCalled = ({ username, profile }: Member, text: string | null | undefined) =>
  [username, profile.firstName, profile.lastName]
    .join(' ')
    .toLowerCase()
    .includes(text?.trim().toLowerCase() ?? '');

export const members: Resolvers = {
  User,

  Query: {
    // Whom the asking member has blocked stays readable, so that the block can be lifted.
    user({ username }, { world, me }) {
      const member = findByUsername(world, username);
      // One's own profile is returned before the visit is recorded, so looking at oneself leaves
      // no entry.
      if (!member || member === me) return member;
      // This looks at one direction only: whoever has blocked the asking member is withheld, and
      // no visit is recorded for them.
      if (!isPresent(member) || relates(world, member, 'block', me)) return null;
      if (!me.settings.incognito) recordVisit(world, me, member);
      return member;
    },

    // The cut comes after the name filter, so the limit counts matches and not the members looked
    // through.
    searchUsers: ({ regex, useFilter }, { world, me }) => ({
      users: (useFilter ? candidates : findable)(world, me)
        .filter((member) => isCalled(member, literal(regex)))
        .slice(0, SEARCH_RESULTS),
    }),

    meFavorites: (_, context) => related(context, 'outgoing', 'favorite'),
    meFollowing: (_, context) => related(context, 'outgoing', 'follow'),
    // Reads the relations without the visibility filter of `related`, so a block stays listed
    // whether or not its member is visible.
    meBlocks: (_, { world, me }) =>
      relationsFrom(world, me, 'block').map(({ toId, created }) => ({
        created,
        user: memberOf(world, toId),
      })),

    meFriends(_, context) {
      // Friends are picked from the sent requests alone. A friendship has a request from each
      // side, so reading both lists would name each friend twice.
      const isFriend = ({ user }: { user: Member }) => areFriends(context.world, context.me, user);
      const sent = related(context, 'outgoing', 'friendRequest');
      return {
        friends: sent.filter(isFriend),
        friendRequestsSent: sent.filter((request) => !isFriend(request)),
        friendRequestsReceived: related(context, 'incoming', 'friendRequest').filter(
          (request) => !isFriend(request),
        ),
      };
    },

    followers({ search }, context) {
      // The total is counted before the search narrows the list.
      const all = related(context, 'incoming', 'follow');
      return { totalFollowers: all.length, followers: all.filter(({ user }) => isCalled(user, search)) };
    },

    profileVisitors: (_, context) =>
      related(context, 'incoming', 'visit').map(({ user, created }) => ({ user, when: created })),
  },
};
