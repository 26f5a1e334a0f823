/*
 * Sends a notification with chosen words to one member, through the same `notify` function of the
 * world that the import names.
 */
import { memberNamed } from '../../world/members';
import { notify } from '../../world/notifications/notifications';
import { type ControlRow, username } from '../fields';

export const notificationControls = {
  notify: {
    title: 'Send a notification',
    hint: "It stands in the member's list, and is pushed to their open browsers that allow notifications.",
    fields: [
      username,
      { label: 'Title', type: 'string', example: 'Good news' },
      { label: 'Message', type: 'string', example: 'A gift is waiting for you.' },
      { label: 'Path that a tap follows', type: 'string', optional: true, example: '/gifts' },
    ],
    // Without `actionUrl` the notification carries no path to follow. The type is fixed to
    // 'STANDARD', so other types cannot be sent from here.
    run: ({ world }, username: string, title: string, message: string, actionUrl?: string) =>
      notify(world, memberNamed(world, username), { type: 'STANDARD', title, message, actionUrl }),
  },
} satisfies Record<string, ControlRow>;
