import { Linking } from 'react-native';
import { isWebAddress } from './isWebAddress';

/** Hands a page to the system's browser, or to the app that takes its links. Any other kind of address fails. */
export async function openWebAddress(url: string) {
  if (!isWebAddress(url)) throw new Error('This link cannot be opened.');
  await Linking.openURL(url);
}
