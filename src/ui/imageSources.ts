import AMAZON_LOGO from '@assets/amazon-logo.png';
import DIAMOND_IMAGE from '@assets/diamond_icon.png';
import GROUP_IMAGE from '@assets/group-thumb.png';
import HEART_IMAGE from '@assets/heart_icon.png';
import JACKPOT_WIN_IMAGE from '@assets/jackpot-win.png';
import KNOB_IMAGE from '@assets/knob.png';
import LIPS_IMAGE from '@assets/lips_icon.png';
import PROFILE_IMAGE from '@assets/profile.png';
import ROSE_IMAGE from '@assets/rose_icon.png';

export {
  AMAZON_LOGO,
  DIAMOND_IMAGE,
  GROUP_IMAGE,
  HEART_IMAGE,
  JACKPOT_WIN_IMAGE,
  KNOB_IMAGE,
  LIPS_IMAGE,
  PROFILE_IMAGE,
  ROSE_IMAGE,
};

/** A remote picture, or one carried with the app. */
export type ImageSource = { uri: string } | number;

const carried = new Map([
  ['profile.png', PROFILE_IMAGE],
  ['group-thumb.png', GROUP_IMAGE],
  ['knob.png', KNOB_IMAGE],
  ['heart_icon.png', HEART_IMAGE],
  ['lips_icon.png', LIPS_IMAGE],
  ['rose_icon.png', ROSE_IMAGE],
  ['diamond_icon.png', DIAMOND_IMAGE],
  ['jackpot-win.png', JACKPOT_WIN_IMAGE],
  ['amazon-logo.png', AMAZON_LOGO],
]);

export const getDefaultImageSource = (fileName: string): ImageSource =>
  carried.get(fileName) ?? PROFILE_IMAGE;

/** The picture of a gift or a prize, by its file name. */
export const getAssetImageSource = getDefaultImageSource;

export function getImageSource(uri?: string | null, defaultAsset?: string | null): ImageSource {
  if (uri) return { uri };
  return defaultAsset ? getDefaultImageSource(defaultAsset) : GROUP_IMAGE;
}

export const getProfileImageSource = (uri?: string | null): ImageSource => (uri ? { uri } : PROFILE_IMAGE);
