/*
 * Words the age of a gift and the distance to its giver. The spaces of an age become non-breaking
 * ones, so "3d ago" stays together on a narrow face.
 */
import { type DateLike, timeSinceString } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { type Coordinates, getDistanceInKm } from '@/model/member/distances';
import { phrase, type Translate } from '@/model/translate';

/** In one piece, wherever its line breaks. */
export const agoText = (date: Maybe<DateLike>, t: Translate) =>
  phrase(t, '{{1}} ago', timeSinceString(date)).replaceAll(' ', '\u00a0');

/** Nothing unless both positions are known. */
export function distanceFromYou(own: Coordinates, other: Coordinates, t: Translate) {
  // Zero is tested before rounding: the same position gives "Very close!", but 0.3 km gives "0 km
  // from you".
  const km = getDistanceInKm(own, other);
  if (km === undefined) return undefined;
  return km === 0 ? t('Very close!') : `${Math.round(km)} ${t('km from you')}`;
}
