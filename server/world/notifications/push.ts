import type { NotificationSettingsInput, NotificationType } from '../../generated/schema';
import { relayPush } from '../../outside/pushRelay';
import { sessionsOf } from '../account/sessions';
import type { Member } from '../members';
import type { World } from '../world';

export type PushSwitch = keyof NotificationSettingsInput;

type Details = {
  /** The app counts a MESSAGE towards the chats, anything else towards the notifications. */
  type: NotificationType;
  title?: string;
  body: string;
  /** The path of the app's link that a tap opens, such as "chat/123". */
  path: string;
  /** The receiver's switch that can hold it back. */
  pushSwitch?: PushSwitch;
};

/** Pushes to every device on which the member is signed in and has push. */
export function push(world: World, to: Member, { type, title, body, path, pushSwitch }: Details) {
  if (pushSwitch && !to.settings.notifications[pushSwitch]?.push) return;
  for (const { expoPushToken } of sessionsOf(world, to)) {
    if (!expoPushToken) continue;
    relayPush(expoPushToken, { title: title || 'Talvoren', body, data: { type, url: `talvoren://${path}` } });
  }
}
