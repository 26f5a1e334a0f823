/*
 * Writes who likes, follows, visits and blocks whom, once the members and their photos exist.
 * Votes come first: a match is two yes votes, an admirer's is one-sided, and a decliner votes no.
 * Each lead then gets a circle of relations cut from the same groups, with slices that overlap on
 * purpose of having mutual and one-sided cases side by side. Maya and Jonas are matched with each
 * other as well.
 */
import { DAY, HOUR } from '../../clock';
import { inAlbum } from '../../media/media';
import type { Member } from '../../members';
import { notify } from '../../notifications/notifications';
import { relate, type Relation } from '../../people/relations';
import type { Lead, Seeding } from '../seeding';

export function seedRelations(seeding: Seeding) {
  const { world, dice, maya, jonas, samples } = seeding;
  match(seeding, maya.member, jonas.member, 10 * DAY);

  for (const lead of [maya, jonas]) {
    seedVotes(seeding, lead);
    seedCircle(seeding, lead);
  }

  // The samples like each other too, so that there is a top of the most liked.
  for (const member of samples) {
    // Popularity sets how many fans are drawn: 97 gives three, 60 gives two, and below 25 gives
    // none. A member drawn as their own fan is skipped, which leaves one vote fewer.
    for (const fan of dice.some(samples, Math.floor(member.popularity / 25))) {
      if (fan !== member) vote(seeding, fan, member, true, 3 * DAY);
    }
  }

  for (const { member } of [maya, jonas]) {
    notify(world, member, {
      type: 'STANDARD',
      title: 'Welcome to Talvoren!',
      message: 'Add a few photos and say hello to someone new.',
      created: member.created,
      viewed: true,
      read: true,
    });
  }
}

function vote({ world }: Seeding, from: Member, on: Member, yes: boolean, ago: number, hot = false) {
  world.votes.push({ fromId: from._id, toId: on._id, vote: yes, hot, date: world.clock.ago(ago) });
}

/**
 * `a` votes an hour before `b`, so the match is complete at `ago`, the moment the match
 * notification is dated.
 */
function match(seeding: Seeding, a: Member, b: Member, ago: number) {
  vote(seeding, a, b, true, ago + HOUR);
  vote(seeding, b, a, true, ago);
}

function seedVotes(seeding: Seeding, { member, partners, newMatches, admirers, decliners }: Lead) {
  const { world } = seeding;
  partners.forEach((partner) => match(seeding, member, partner, 4 * DAY));
  admirers.forEach((admirer, index) => vote(seeding, admirer, member, true, (index + 1) * HOUR, index === 0));
  decliners.forEach((decliner) => vote(seeding, decliner, member, false, 2 * DAY));
  newMatches.forEach((other, index) => {
    // The five new matches are 1, 10, 19, 28 and 37 hours old. The two latest are unviewed, the
    // third is viewed but unread, and the last two are read.
    const ago = (1 + index * 9) * HOUR;
    match(seeding, member, other, ago);
    notify(world, member, {
      type: 'MATCH',
      userId: other._id,
      message: 'You have a new match!',
      actionUrl: `/user/${other.username}`,
      created: world.clock.ago(ago),
      viewed: index > 1,
      read: index > 2,
    });
  });
}

/**
 * `towards` writes relations that start at the lead, `from` those that end there. Where the slices
 * overlap the relation is mutual: partners 4 to 7 follow and are followed, and partners 1 to 3
 * have friend requests in both directions.
 */
function seedCircle({ world, dice }: Seeding, { member, partners, admirers, blocked }: Lead) {
  const lately = () => world.clock.ago(dice.between(1, 96) * HOUR);
  const towards = (kind: Relation['kind'], others: Member[]) =>
    others.forEach((other) => relate(world, member, kind, other, lately()));
  const from = (kind: Relation['kind'], others: Member[]) =>
    others.forEach((other) => relate(world, other, kind, member, lately()));

  towards('block', blocked);
  towards('follow', partners.slice(0, 8));
  from('follow', [...partners.slice(4, 10), ...admirers.slice(0, 6)]);
  from('visit', [...partners.slice(0, 4), ...admirers.slice(0, 14)]);
  towards('favorite', partners.slice(0, 3));
  towards('friendRequest', partners.slice(0, 4));
  from('friendRequest', partners.slice(1, 6));
  towards('privateAccess', partners.slice(0, 2));

  // Private photos depend on the albums drawn for each partner, so there may be no such partner.
  // The function then ends here, without the access or its notification.
  const confidant = partners.find((partner) => inAlbum(world.photos, partner, 'private').length > 0);
  if (!confidant) return;
  from('privateAccess', [confidant]);
  notify(world, member, {
    type: 'PRIVATE_PHOTOS_ACCESS',
    userId: confidant._id,
    message: 'Gave you access to private media.',
    created: world.clock.ago(5 * HOUR),
  });
}
