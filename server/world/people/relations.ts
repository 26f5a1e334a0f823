/*
 * Keeps and queries what members did towards each other, in two flat lists of the world:
 * `relations` and `votes`. Each record has a direction, from one member to another, so mutual
 * states such as friendship and a match are not stored but worked out from two opposite records.
 * Changes go through `relate` and `unrelate`, which keep at most one record for a pair, direction
 * and kind.
 */
import { newestFirst } from '../lists';
import type { Member } from '../members';
import type { World } from '../world';

/** What one member did towards another. Two friend requests that cross are a friendship. */
export type Relation = {
  kind: 'follow' | 'favorite' | 'block' | 'friendRequest' | 'privateAccess' | 'visit';
  fromId: string;
  toId: string;
  created: Date;
};

/**
 * `voteOf` takes the first record for a pair and direction, so a new vote has to replace the old
 * one, not join it.
 */
export type Vote = { fromId: string; toId: string; vote: boolean; hot: boolean; date: Date };

type Kind = Relation['kind'];

const relationOf = (world: World, from: Member, kind: Kind, to: Member) =>
  world.relations.find((one) => one.fromId === from._id && one.toId === to._id && one.kind === kind);

export const relates = (world: World, from: Member, kind: Kind, to: Member) =>
  !!relationOf(world, from, kind, to);

export const relationsFrom = (world: World, { _id }: Member, kind: Kind) =>
  newestFirst(world.relations.filter((one) => one.fromId === _id && one.kind === kind));

export const relationsTo = (world: World, { _id }: Member, kind: Kind) =>
  newestFirst(world.relations.filter((one) => one.toId === _id && one.kind === kind));

/** Doing it twice is doing it once. */
export function relate(world: World, from: Member, kind: Kind, to: Member, created = world.clock.now()) {
  if (!relates(world, from, kind, to))
    world.relations.push({ kind, fromId: from._id, toId: to._id, created });
}

export function unrelate(world: World, from: Member, kind: Kind, to: Member) {
  const ending = relationOf(world, from, kind, to);
  // With nothing to end, `ending` is undefined and every record stays. The list is replaced by a
  // new one, so a reference to `world.relations` taken earlier misses the change.
  world.relations = world.relations.filter((one) => one !== ending);
}

/** It ends what the member had with the other, and lifting it brings none of that back. */
export function block(world: World, from: Member, to: Member) {
  for (const kind of ['follow', 'favorite', 'friendRequest'] as const) unrelate(world, from, kind, to);
  // The other's request goes too. If it stayed, a new request after the block is lifted would make
  // the two friends at once.
  unrelate(world, to, 'friendRequest', from);
  relate(world, from, 'block', to);
}

/** Only the latest visit counts. */
export function recordVisit(world: World, visitor: Member, host: Member) {
  // The old visit must go first, as `relate` would otherwise find it, add nothing and keep the old
  // date.
  unrelate(world, visitor, 'visit', host);
  relate(world, visitor, 'visit', host);
}

export const areFriends = (world: World, a: Member, b: Member) =>
  relates(world, a, 'friendRequest', b) && relates(world, b, 'friendRequest', a);

/**
 * A block in either direction is enough.
 */
export const blockStands = (world: World, a: Member, b: Member) =>
  relates(world, a, 'block', b) || relates(world, b, 'block', a);

export const voteOf = (world: World, from: Member, on: Member) =>
  world.votes.find(({ fromId, toId }) => fromId === from._id && toId === on._id);

/**
 * Both must have voted, and both with a yes; a missing vote is no match.
 */
export const haveMatched = (world: World, a: Member, b: Member) =>
  !!voteOf(world, a, b)?.vote && !!voteOf(world, b, a)?.vote;
