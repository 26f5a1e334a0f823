import type { NotificationType } from '../generated/schema';
import { newestFirst } from './lists';
import type { Member } from './members';
import { visibleIds } from './visibility';
import type { World } from './world';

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

export function notify(world: World, to: Member, details: NewNotification) {
  const fresh = { _id: world.newId(), toId: to._id, created: world.clock.now(), viewed: false, read: false };
  world.notifications.push({ ...fresh, ...details });
}

export function notificationsOf(world: World, member: Member) {
  const visible = visibleIds(world, member);
  return newestFirst(
    world.notifications.filter(({ toId, userId }) => toId === member._id && (!userId || visible.has(userId))),
  );
}
