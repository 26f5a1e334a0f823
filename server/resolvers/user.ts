import type { VerificationType } from '../generated/schema';
import { type Context, Refusal } from '../graphql/context';
import type { Fields } from '../graphql/resolverTypes';
import { hasPush } from '../world/account/sessions';
import { DAY } from '../world/clock';
import { hasRewardedAdsLeft } from '../world/credits/ads';
import { inAlbum, maySee, ownedBy, type Photo, profilePhotoOf, type Video } from '../world/media/media';
import { publishedReelsOf } from '../world/media/reels';
import { isBoosting, isNew, isPopular, lastActiveOf, type Member } from '../world/members';
import { fitsFilter } from '../world/people/peopleFilter';
import { areFriends, haveMatched, relates, voteOf } from '../world/people/relations';
import { plansOf } from '../world/places/travel';

/** Guards a field that members may ask only about themselves. */
const onlyOwn =
  <Value>(read: (member: Member, context: Context) => Value) =>
  (member: Member, context: Context) => {
    if (member !== context.me) throw new Refusal('Members may ask this only about themselves.');
    return read(member, context);
  };

const own = <Name extends keyof Member>(name: Name) => onlyOwn((member) => member[name]);

const shown = <Item extends Photo | Video>(
  items: (Item | undefined)[],
  owner: Member,
  { world, me }: Context,
) => items.filter((item): item is Item => !!item && maySee(world, me, owner, item));

function verificationsOf({ integrations, verifiedPhone, photoVerification }: Member) {
  const proofs: [VerificationType, unknown][] = [
    ['Facebook', integrations.facebook],
    ['Google', integrations.google],
    ['Instagram', integrations.instagram],
    ['Phone', verifiedPhone],
    ['Photo', photoVerification === 'Approved'],
    ['Spotify', integrations.spotify],
    ['Tiktok', integrations.tiktok],
  ];
  return proofs.filter(([, proof]) => proof).map(([type]) => type);
}

/** Whoever hides their own state sees nobody's. */
const showsOnline = (member: Member, { me }: Context) =>
  [member, me].every(({ settings }) => settings.showOnlineStatus !== false);

/** A member as the asking member sees them. */
export const User: Fields<'User'> = {
  language: ({ settings }) => settings.language,
  showOnlineStatus: showsOnline,
  lastActive: (member, { world }) => lastActiveOf(world, member),
  onlineToday: (member, context) =>
    showsOnline(member, context) && lastActiveOf(context.world, member) > context.world.clock.ago(DAY),
  isPopular,
  isNew: (member, { world }) => isNew(world, member),
  verifiedPhoto: ({ photoVerification }) => photoVerification === 'Approved',
  verifications: verificationsOf,
  profile: (member, { me }) =>
    member.settings.hideLocation && member !== me ? { ...member.profile, location: null } : member.profile,

  likesMe: (member, { world, me }) => voteOf(world, member, me),
  isMatch: (member, { world, me }) => haveMatched(world, me, member),
  isFollowing: (member, { world, me }) => relates(world, me, 'follow', member),
  isBlocked: (member, { world, me }) => relates(world, me, 'block', member),
  isFavorite: (member, { world, me }) => relates(world, me, 'favorite', member),
  isFriend: (member, { world, me }) => areFriends(world, me, member),
  hasSentFriendRequest: (member, { world, me }) =>
    relates(world, me, 'friendRequest', member) && !areFriends(world, me, member),
  hasReceivedFriendRequest: (member, { world, me }) =>
    relates(world, member, 'friendRequest', me) && !areFriends(world, me, member),
  matchesFilter: (member, { world, me }) => fitsFilter(me, member.profile, world.clock.now()),

  profilePhoto: (member, context) => shown([profilePhotoOf(context.world, member)], member, context)[0],
  photos: (member, context) =>
    shown(ownedBy(context.world.photos, member), member, context).filter(
      ({ album }) => album !== 'verification',
    ),
  videos: (member, context) =>
    shown(ownedBy(context.world.videos, member), member, context).filter(({ album }) => album !== 'match'),
  matchVideo: (member, context) =>
    shown(inAlbum(context.world.videos, member, 'match'), member, context).at(-1),
  voicePrompts: (member, { world }) =>
    ownedBy(world.voicePrompts, member).filter((one) => one.uploadComplete),
  totalReels: (member, { world }) => publishedReelsOf(world, member).length,
  latestReel: (member, { world }) => publishedReelsOf(world, member)[0],
  travelPlans: (member, { world, me }) => plansOf(world, member, me),
  instagram: ({ integrations }) => integrations.instagram,
  tiktok: ({ integrations }) => integrations.tiktok,
  spotify: ({ integrations }) => integrations.spotify,

  pushAvailable: onlyOwn((member, { world }) => hasPush(world, member)),
  profilePhotoApproved: onlyOwn((member, { world }) => !!profilePhotoOf(world, member)?.approved),
  boosting: onlyOwn((member, { world }) => isBoosting(world, member)),
  readyToChatDate: onlyOwn(() => null),
  email: own('email'),
  phoneNumber: own('phoneNumber'),
  verifiedPhone: own('verifiedPhone'),
  deactivated: own('deactivated'),
  moderator: own('moderator'),
  profilePhotoUploadId: own('profilePhotoUploadId'),
  locationUpdateDate: own('locationUpdateDate'),
  invitedMemberCount: own('invitedMemberCount'),
  matchScore: own('matchScore'),
  account: own('account'),
  rewardedAdsAvailable: onlyOwn((member, { world }) => hasRewardedAdsLeft(world, member)),
  freeSpinDate: own('freeSpinDate'),
  numberOfVotes: own('numberOfVotes'),
  votesDate: own('votesDate'),
  snapFlirts: own('snapFlirts'),
  snapFlirtsDate: own('snapFlirtsDate'),
  hotLikes: own('hotLikes'),
  hotLikesDate: own('hotLikesDate'),
  boostExpiresDate: own('boostExpiresDate'),
  boostOfferExpireDate: own('boostOfferExpireDate'),
  spotlightOfferExpireDate: own('spotlightOfferExpireDate'),
  likeStreak: own('likeStreak'),
  snapFlirtStreakDays: own('snapFlirtStreakDays'),
  snapFlirtStreakDate: own('snapFlirtStreakDate'),
  reelStreakDays: own('reelStreakDays'),
  reelStreakDate: own('reelStreakDate'),
};
