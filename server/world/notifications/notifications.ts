import type { NotificationType } from '../../generated/schema';
import german from '../../lang/de.json';
import { newestFirst, withId } from '../lists';
import type { Member } from '../members';
import { visibleIds } from '../people/visibility';
import type { World } from '../world';
import { push, type PushSwitch } from './push';

export type Notification = {
  _id: string;
  toId: string;
  /** The member that it is about. */
  userId?: string;
  type: NotificationType;
  created: Date;
  title?: string;
  message: string;
  actionUrl?: string;
  messageReaction?: { messageId: string; reaction: string };
  /** It has stood in the opened list. */
  viewed: boolean;
  /** It has been tapped. */
  read: boolean;
};

export type NewNotification = Partial<Notification> & Pick<Notification, 'type' | 'message'>;

const germanTexts = new Map(Object.entries(german));

/** A phone shows a push as it comes, while the app itself translates what it lists. */
const worded = (text: string, { settings }: Member) =>
  (settings.language === 'de' && germanTexts.get(text)) || text;

/** Puts it into the member's list, and pushes it unless the member has turned that switch off. */
export function notify(world: World, to: Member, details: NewNotification, pushSwitch?: PushSwitch) {
  const fresh = { _id: world.newId(), toId: to._id, created: world.clock.now(), viewed: false, read: false };
  world.notifications.push({ ...fresh, ...details });

  const about = withId(world.members, details.userId);
  const title = details.title ? worded(details.title, to) : (about?.profile.firstName ?? about?.username);
  const body = worded(details.message, to);
  // The app opens its list of notifications for this link.
  push(world, to, { type: details.type, title, body, path: `user/${to._id}`, pushSwitch });
}

export function notificationsOf(world: World, member: Member) {
  const visible = visibleIds(world, member);
  return newestFirst(
    world.notifications.filter(({ toId, userId }) => toId === member._id && (!userId || visible.has(userId))),
  );
}
