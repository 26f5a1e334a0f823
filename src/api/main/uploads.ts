/*
 * Defines reading, uploading and deleting photos, videos, reels and voice prompts, along with
 * access to private photos. An upload mutation does not carry the file through this API's
 * selection; its answer gives an uploadId and the fields for posting the file. That uploadId is
 * also the key by which most items are later read or deleted.
 */
import { main } from '@/api/define';
import { tiktok, uploadPostInfo, voicePrompt } from '@/api/selections';
import { inTurn, once } from '@/api/services';

/**
 * Gives all uploads the same answer and the same once wrapper. The type parameter keeps the
 * signature as a literal type, so each upload retains its own argument type.
 */
const upload = <Signature extends string>(signature: Signature) =>
  once(main.mutation(signature, `uploadId uploadPostInfo { ${uploadPostInfo} }`));

export const PHOTO = main.query('photo($uploadId: String!)', '...PhotoFragment');
export const ME_PHOTOS = main.query('mePhotos', '...PhotoFragment');
export const UPLOAD_PHOTO = upload('uploadPhoto($args: PhotoUploadArgs!)');
/**
 * Refers to a photo by its uploadId, not its _id; PhotoFragment selects both.
 */
export const SET_PROFILE_IMAGE = inTurn(main.mutation('setProfileImage($uploadId: String!)'));
export const DELETE_PHOTO = main.mutation('deletePhoto($uploadId: String!)');

export const ME_PRIVATE_PHOTOS = main.query('mePrivatePhotos', '...PhotoFragment');
export const UPLOAD_PRIVATE_PHOTO = upload('uploadPrivatePhoto($args: PhotoUploadArgs!)');
export const DELETE_PRIVATE_PHOTO = main.mutation('deletePrivatePhoto($uploadId: String!)');

export const ME_PHOTO_VERIFICATION = main.query('mePhotoVerification', 'status photo { ...PhotoFragment }');
/**
 * Uses the same PhotoUploadArgs as the other photo uploads, so only the mutation name tells the
 * server what the picture is for.
 */
export const UPLOAD_PHOTO_VERIFICATION = upload('uploadPhotoVerification($args: PhotoUploadArgs!)');

export const VIDEO = main.query('video($uploadId: String!)', '...VideoFragment');
export const ME_VIDEOS = main.query('meVideos', '...VideoFragment');
export const UPLOAD_VIDEO = upload('uploadVideo($args: VideoUploadArgs!)');
export const DELETE_VIDEO = main.mutation('deleteVideo($uploadId: String!)');
/**
 * Reads the user field under its own operation name, so the videos and TikTok data load without
 * the large selection of the full member query.
 */
export const USER_VIDEOS = main.customQuery(`userVideos($username: String!) {
  user(username: $username) { _id videos { ...VideoFragment } tiktok { ${tiktok} } }
}`);

export const ME_PRIVATE_VIDEOS = main.query('mePrivateVideos', '...VideoFragment');
export const UPLOAD_PRIVATE_VIDEO = upload('uploadPrivateVideo($args: VideoUploadArgs!)');
export const DELETE_PRIVATE_VIDEO = main.mutation('deletePrivateVideo($uploadId: String!)');

export const ME_MATCH_VIDEO = main.query('meMatchVideo', '...VideoFragment');
export const UPLOAD_MATCH_VIDEO = upload('uploadMatchVideo($args: VideoUploadArgs!)');
/**
 * Takes no uploadId, unlike the other deletions, and ME_MATCH_VIDEO needs no variable either.
 */
export const DELETE_MATCH_VIDEO = main.mutation('deleteMatchVideo');

export const UPLOAD_REEL = upload('uploadReel($args: ReelUploadArgs!)');

/**
 * The selection is shared with the member page and the matching cards, so a prompt has the same
 * fields in all three.
 */
export const ME_VOICE_PROMPTS = main.query('meVoicePrompts', voicePrompt);
export const UPLOAD_VOICE_PROMPT = upload('uploadVoicePrompt($args: VoicePromptUploadArgs!)');
export const DELETE_VOICE_PROMPT = main.mutation('deleteVoicePrompt($uploadId: String!)');

export const PRIVATE_PHOTOS_ACCESS_USERS = main.query(
  'privatePhotosAccessUsers',
  'users { ...UserCardFragment }',
);
/**
 * The constants say PHOTOS but the server fields say Photo; the text in quotes has to keep the
 * schema's spelling.
 */
export const ADD_PRIVATE_PHOTOS_ACCESS = main.mutation('addPrivatePhotoAccess($userId: String!)');
export const REMOVE_PRIVATE_PHOTOS_ACCESS = main.mutation('removePrivatePhotoAccess($userId: String!)');
