/*
 * Defines reading groups and group ads, advertising a group, and requesting the upload of its
 * image.
 */
import { main } from '@/api/define';
import { picture, uploadPostInfo } from '@/api/selections';
import { once } from '@/api/services';

/**
 * Gives GET_GROUP and GROUP_ADS the same fields, so either answer can feed the same view.
 */
const group = `...GroupCommonData photo { ${picture} }`;

export const GET_GROUP = main.query('getGroup($groupId: String!)', group);
export const GROUP_ADS = main.query('groupAds', group);
export const ADD_GROUP_AD = once(main.mutation('addGroupAd($groupId: String!)'));

export const UPLOAD_GROUP_IMAGE = once(
  main.mutation(
    'uploadGroupImage($groupId: String!, $args: FileUploadArgs!)',
    `uploadId uploadPostInfo { ${uploadPostInfo} }`,
  ),
);
