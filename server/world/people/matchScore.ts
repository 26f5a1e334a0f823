import type { Member } from '../members';

const FRESH_SCORE = 5;
const BEST_SCORE = 10;

export function scoreVote(on: Member, isYes: boolean) {
  on.matchScore = Math.min(Math.max(on.matchScore + (isYes ? 1 : -1), 0), BEST_SCORE);
}

/** The score is the profile photo's, so another photo starts afresh. */
export function setProfilePhoto(member: Member, uploadId: string | undefined) {
  if (uploadId !== member.profilePhotoUploadId) member.matchScore = FRESH_SCORE;
  member.profilePhotoUploadId = uploadId;
}
