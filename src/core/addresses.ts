import type { Service } from '@/api/services';
import { settings } from '@/device/settings';
import { standInDomain } from '@/device/standIn';
import { isLocalDomain } from '@/model/isLocalDomain';

/** Plain HTTP is for this device and its private network only. */
export function originOf(domain: string) {
  // Not even a scheme: "https:///api" would be read as the host "api".
  if (!domain) return '';
  return `${isLocalDomain(domain) ? 'http' : 'https'}://${domain}`;
}

/** Empty in a phone's release build without the setting: every request then fails. */
export const API_DOMAIN = settings.API_DOMAIN || standInDomain;

/** On the product's main domain each service has a host of its own; elsewhere they differ by path. */
export function endpointOf(service: Service, domain = API_DOMAIN) {
  if (domain !== settings.MAIN_DOMAIN) return `${originOf(domain)}/${service}`;
  return `https://${service === 'api' ? 'api-main' : service}.${domain}/graphql`;
}

/** The product's web pages. Without configured services the stand-in server has them. */
export const WEB_ORIGIN = originOf((!settings.API_DOMAIN && standInDomain) || settings.MAIN_DOMAIN);

const productPaths = {
  'Privacy Policy': '/app/privacy',
  Terms: '/app/terms',
  Cookies: '/app/cookies',
  Ghosting: '/app/ghosting',
};

/** The address of one of those pages, by its title, in the colours of a theme. */
export const productPage = (title: keyof typeof productPaths, themeName: string) =>
  `${WEB_ORIGIN}${productPaths[title]}?theme=${themeName}`;

/** Where the outside services are played that the build has no key for. */
export const STAND_IN_ORIGIN = originOf(API_DOMAIN);
/** An invite link is this, followed by the id or the username of the member who invites. */
export const INVITE_LINK_PREFIX = `https://${settings.MAIN_DOMAIN}/login?invite=`;
/** This and a member's id is the site's page that leads into a chat with them. */
export const CHAT_LINK_PREFIX = `https://${settings.MAIN_DOMAIN}/deep-link/chat/`;
export const TRANSLATION_ORIGIN = originOf(settings.TRANSLATION_DOMAIN || API_DOMAIN);
export const TALVOREN_ICON_URL = `${WEB_ORIGIN}/icon256.png`;
