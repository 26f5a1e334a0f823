import type { World } from '../world';

type Mail = { kind: 'mail'; to: string; subject: string; text: string; link?: string };
type Sms = { kind: 'sms'; to: string; text: string; code?: string };

export type SentMessage = (Mail | Sms) & { sent: Date };

/** Nothing leaves the server: mails and text messages are read on the control page and by tests. */
export function send(world: World, message: Mail | Sms) {
  world.outbox.push({ ...message, sent: world.clock.now() });
}
