/*
 * Decides which achievements a member has completed by testing the current data, not by recording
 * progress. Each entry of `rules` joins its texts and reward with a `Goal`, in many cases built by
 * a small factory such as `lists` or `links`. `achievementOf` looks up the entry, runs its goal
 * unless the reward was claimed, and returns the result; it pays nothing itself.
 */
import { type FieldGroup, fieldGroups } from '../../../src/model/member/profileFields';
import type { AchievementId } from '../../generated/schema';
import { hasApprovedProfilePhoto, inAlbum, isShowable, ownedBy } from '../media/media';
import { type Member, memberOf } from '../members';
import { haveMatched } from '../people/relations';
import { positionOf } from '../places/locations';
import type { World } from '../world';

/**
 * Both arguments are passed to each goal, so one that needs just the member can leave out the
 * world.
 */
type Goal = (member: Member, world: World) => boolean;
type Rule = [title: string, text: string, rewardCredits: number, isReached: Goal];

/**
 * Reaching `least` exactly is enough: `lists('interests', 3)` holds with 3 entries and fails with
 * 2.
 */
const lists =
  (list: 'interests' | 'personality' | 'languages', least: number): Goal =>
  ({ profile }) =>
    profile[list].length >= least;

// "Prefer not to say" is an answer too.
const answers =
  (group: FieldGroup): Goal =>
  ({ profile }) =>
    fieldGroups[group].every((field) => profile[field] !== undefined && profile[field] !== null);

/**
 * Follows the link as it stands, so an achievement not yet claimed is open again once the link is
 * gone.
 */
const links =
  (service: keyof Member['integrations']): Goal =>
  ({ integrations }) =>
    !!integrations[service];

/**
 * `toId` asks for a gift received and `fromId` for one sent. A gift counts whether or not it has
 * been claimed.
 */
const inGift =
  (side: 'fromId' | 'toId'): Goal =>
  ({ _id }, { gifts }) =>
    gifts.some((gift) => gift[side] === _id);

const hasLocation: Goal = ({ profile }) => !!positionOf(profile.location);
const hasPhoto: Goal = (member, world) => hasApprovedProfilePhoto(world, member);
const hasSelfie: Goal = ({ photoVerification }) => photoVerification === 'Approved';
const hasPhone: Goal = ({ verifiedPhone }) => verifiedPhone;
/**
 * One voice prompt is enough, with no look at its state, while the match video below must also
 * pass `isShowable`.
 */
const hasVoice: Goal = (member, { voicePrompts }) => ownedBy(voicePrompts, member).length > 0;
const hasMatchVideo: Goal = (member, { videos }) => inAlbum(videos, member, 'match').some(isShowable);
const hasTenInvites: Goal = ({ invitedMemberCount }) => invitedMemberCount >= 10;
/**
 * Goes through the votes that the member cast and keeps those whose target has matched with them,
 * so a vote from the other side alone counts for nothing.
 */
const hasFiveMatches: Goal = (member, world) =>
  world.votes.filter(
    ({ fromId, toId }) => fromId === member._id && haveMatched(world, member, memberOf(world, toId)),
  ).length >= 5;

// The app's own texts promise the rewards for the selfie and for ten invites.
// prettier-ignore
const rules: Record<AchievementId, Rule> = {
  InterestsAdded: ['Add interests', 'Add at least 3 interests to your profile.', 20, lists('interests', 3)],
  Invited10: ['Invite 10 people', 'Get 10 approved invites.', 1000, hasTenInvites],
  LanguagesAdded: ['Add languages', 'Add a language that you speak.', 10, lists('languages', 1)],
  LocationSet: ['Set your location', 'Show where people can meet you.', 10, hasLocation],
  MatchVideoApproved: ['Add a match video', 'Get your match video approved.', 100, hasMatchVideo],
  Matched5: ['Get 5 matches', 'Match with 5 people.', 50, hasFiveMatches],
  PersonalInfoCompleted: ['Tell about yourself', 'Fill in all your personal info.', 20, answers('personal')],
  PersonalityTraitsAdded: ['Show your personality', 'Add at least 3 personality traits.', 20, lists('personality', 3)],
  ProfileAppearanceCompleted: ['Describe your looks', 'Fill in all about your appearance.', 20, answers('appearance')],
  ProfilePhotoApproved: ['Show your face', 'Get your profile photo approved.', 50, hasPhoto],
  ReceivedAGift: ['Receive a gift', 'Get a gift from another member.', 20, inGift('toId')],
  SentAGift: ['Send a gift', 'Surprise another member with a gift.', 30, inGift('fromId')],
  SocialFacebookConnected: ['Connect Facebook', 'Link the account to your profile.', 30, links('facebook')],
  SocialInstagramConnected: ['Connect Instagram', 'Link the account to your profile.', 30, links('instagram')],
  SocialSpotifyConnected: ['Connect Spotify', 'Link the account to your profile.', 30, links('spotify')],
  SocialTikTokConnected: ['Connect TikTok', 'Link the account to your profile.', 30, links('tiktok')],
  VerificationPhone: ['Verify your phone', 'Confirm your number with a code.', 50, hasPhone],
  VerificationPhoto: ['Verify your photo', 'Get your photo verification approved.', 100, hasSelfie],
  VoicePromptsUploaded: ['Let them hear you', 'Record a voice prompt.', 30, hasVoice],
};

/** As the member's data have it now. One that has been paid for stays completed. */
export function achievementOf(world: World, member: Member, achievementId: AchievementId) {
  const [title, text, rewardCredits, isReached] = rules[achievementId];
  const rewardClaimedDate = member.claimedAchievements[achievementId];
  // The claim is tested first and settles the matter: when interests are cut from 3 to 2, an
  // unclaimed achievement is open again and a claimed one stays.
  const completed = !!rewardClaimedDate || isReached(member, world);
  return { achievementId, title, text, rewardCredits, completed, rewardClaimedDate };
}
