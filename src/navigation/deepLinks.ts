import type { Routes, RouteName } from '@/core/navigation/routes';
import { launchLink } from '@/device/links/links';
import { appLogger } from '@/device/log';
import { tappedNotificationLink } from '@/device/notifications/notifications';
import { APP_SCHEME, settings } from '@/device/settings';

/** A path's ":" segment reaches the screen as its parameter `param`. */
type Link = {
  [Name in RouteName]: { path: string; name: Name; param?: keyof NonNullable<Routes[Name]> & string };
}[RouteName];

type LinkedRoute = { name: RouteName; params?: Record<string, string> };

const deepLinkConfig: { prefixes: string[]; links: Link[] } = {
  prefixes: [`https://${settings.MAIN_DOMAIN}/`, `${APP_SCHEME}://`, `https://${settings.SECOND_DOMAIN}/`],
  links: [
    { path: 'chat/:id', name: 'ChatScreen', param: 'userId' },
    { path: 'promo/:code', name: 'PromoCodeScreen', param: 'code' },
    { path: 'user/:id', name: 'NotifScreen' },
    { path: 'wheelspin', name: 'WheelSpinScreen' },
    { path: 'reels', name: 'ReelsScreen' },
    { path: 'my-reels', name: 'MyReelsScreen' },
    { path: 'snapflirt', name: 'SnapFlirtScreen' },
    { path: 'gifts', name: 'GiftsScreen' },
    { path: 'promote-reel/:id', name: 'PromoteReelScreen', param: 'reelId' },
  ],
};

const SEGMENT = /:\w+/;

/** The screen that a link opens. Its query is ignored: a link can't hand a screen anything else. */
export function routeOfLink(url: string): LinkedRoute | undefined {
  const prefix = deepLinkConfig.prefixes.find((candidate) => url.startsWith(candidate));
  if (!prefix) return;

  for (const { path, name, param } of deepLinkConfig.links) {
    const pattern = new RegExp(`^/?${path.replace(SEGMENT, '([^/?#]+)')}/?([?#]|$)`);
    const [matched, segment = ''] = pattern.exec(url.slice(prefix.length)) ?? [];
    if (matched) return param ? { name, params: { [param]: decoded(segment) } } : { name };
  }
}

function decoded(segment: string) {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/** The path of the link that would open this route again, if there is one. */
export function pathOfRoute({ name, params = {} }: { name: string; params?: object }) {
  const link = deepLinkConfig.links.find((candidate) => candidate.name === name);
  if (!link || !SEGMENT.test(link.path)) return link?.path;

  const value: unknown = link.param && Reflect.get(params, link.param);
  return value && typeof value === 'string'
    ? link.path.replace(SEGMENT, encodeURIComponent(value))
    : undefined;
}

/** The link that started the app, else that of the notification whose tap did. */
export function initialLink() {
  try {
    const url = launchLink() ?? tappedNotificationLink();
    const [, affiliateId] = url?.split(`${APP_SCHEME}://affiliate/`) ?? [];
    if (affiliateId) appLogger.debug('Affiliate id', affiliateId);
    return url;
  } catch (error) {
    appLogger.error('Could not read the link that started the app', error);
    return null;
  }
}
