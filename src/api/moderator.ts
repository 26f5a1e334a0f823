import { inTurn } from '@/api/services';
import { moderator } from './define';

const member = '_id username platform country gender pushAvailable profilePhoto { ...PhotoFragment }';

const video = `
  _id url thumbnailUrl thumbnailBlurhash uploadId uploadComplete byUserId views description
  user { ${member} }`;

export const PROFILE_PHOTOS_FOR_REVIEW = moderator.query('profilePhotosForReview', member);
export const PUBLIC_PHOTOS_FOR_REVIEW = moderator.query(
  'publicPhotosForReview',
  `_id photo { ...PhotoFragment } user { ${member} }`,
);
export const PUBLIC_VIDEOS_FOR_REVIEW = moderator.query('publicVideosForReview', video);
export const REELS_FOR_REVIEW = moderator.query('reelsForReview', video);

export const APPROVE_PROFILE_PHOTO = moderator.mutation(
  'approveProfilePhoto($userId: String!, $value: Boolean!, $rejectReason: PhotoRejectReason)',
);
export const APPROVE_PHOTO = moderator.mutation(
  'approvePhoto($uploadId: String!, $value: Boolean!, $rejectReason: PhotoRejectReason)',
);
export const APPROVE_VIDEO = moderator.mutation('approveVideo($uploadId: String!, $value: Boolean!)');
export const APPROVE_REEL = moderator.mutation('approveReel($reelId: String!, $value: Boolean!)');
export const MARK_REEL_EXPLICIT = inTurn(
  moderator.mutation('markReelExplicit($reelId: String!, $value: Boolean!)'),
);
