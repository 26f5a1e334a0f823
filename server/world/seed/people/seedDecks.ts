/*
 * Arranges the front of both leads' decks by raising the popularity of chosen members. It picks
 * from a deck that already exists, so members, votes, videos and reels must be seeded first; if a
 * kind of card can't be found, seeding stops with an error.
 */
import { inAlbum } from '../../media/media';
import { publishedReelsOf } from '../../media/reels';
import type { Member, Profile } from '../../members';
import { voteOf } from '../../people/relations';
import { deckOf } from '../../people/votes';
import type { Lead, Seeding } from '../seeding';

const everyChip: Partial<Profile> = {
  relationshipStatus: 'SINGLE',
  etnicity: 'HISPANIC',
  eyeColor: 'HAZEL',
  hairColor: 'BROWN',
  tattoo: 'ONE',
};

/** Moves members to the front of the lead's deck until its first cards show all that a card can. */
function stackDeck({ world }: Seeding, { member: lead, admirers: [hotAdmirer, admirer] }: Lead) {
  const hasVideo = (member: Member) => inAlbum(world.videos, member, 'match').length > 0;
  const hasReel = (member: Member) => publishedReelsOf(world, member).length > 0;
  // Members who have voted on the lead are left out, so the three picks don't collide with
  // admirers who have.
  const strangers = deckOf(world, lead).filter((other) => !voteOf(world, other, lead));
  const withVideo = strangers.find(hasVideo);
  // The conditions exclude each other: a member with both video and reel counts as video, so the
  // three finds are different people.
  const withReel = strangers.find((other) => hasReel(other) && !hasVideo(other));
  const withPhoto = strangers.find((other) => !hasReel(other) && !hasVideo(other));
  if (!hotAdmirer || !admirer || !withVideo || !withReel || !withPhoto) {
    throw new Error(`The deck of ${lead.username} lacks a kind of card.`);
  }

  Object.assign(hotAdmirer.profile, everyChip);
  hotAdmirer.photoVerification = 'Approved';
  // The values set the order: video at 100, then reel and photo at 99, then the admirer at 98.
  withVideo.popularity = 100;
  withReel.popularity = withPhoto.popularity = 99;
  admirer.popularity = 98;
}

export function seedDecks(seeding: Seeding) {
  for (const lead of [seeding.maya, seeding.jonas]) stackDeck(seeding, lead);
}
