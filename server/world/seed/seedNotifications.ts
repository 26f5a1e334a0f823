/*
 * Completes Maya's notifications with five announcements and a message notice. Two of the
 * announcements link to reels, so the reels must be seeded before this runs. The ages run from 2
 * to 75 hours, and the two newest stay unread while the others are viewed and read.
 */
import { HOUR } from '../clock';
import { type NewNotification, notify } from '../notifications/notifications';
import type { Seeding } from './seeding';

/** With those that the other areas leave, Maya has one of every type and one for every path. */
export function seedNotifications({ world, maya: { member, partners } }: Seeding) {
  const hoursAgo = (hours: number) => ({ created: world.clock.ago(hours * HOUR) });
  const readHoursAgo = (hours: number) => ({ ...hoursAgo(hours), viewed: true, read: true });
  const ownReel = world.reels.find(({ ownerId }) => ownerId === member._id);
  // The first partner who owns a reel; the announcement and the message notice both name this
  // member.
  const filmer = partners.find(({ _id }) => world.reels.some(({ ownerId }) => ownerId === _id));
  // Without both reels the links would have no id to point to, so seeding stops here.
  if (!ownReel || !filmer) throw new Error('Maya and one of her matches need a reel.');

  const announcements: Omit<NewNotification, 'type'>[] = [
    {
      userId: filmer._id,
      title: 'New reel',
      message: 'Somebody you matched with has added a reel.',
      actionUrl: `/user-reels/${filmer._id}`,
      ...hoursAgo(2),
    },
    {
      title: 'New people near you',
      message: 'See who has joined this week.',
      actionUrl: '/match',
      ...hoursAgo(7),
    },
    {
      title: 'Your reel is doing well',
      message: 'Promote it to reach even more people.',
      actionUrl: `/promote-reel/${ownReel._id}`,
      ...readHoursAgo(26),
    },
    {
      title: 'Your reel was approved',
      message: 'Everyone can watch it now.',
      actionUrl: '/my-reels',
      ...readHoursAgo(50),
    },
    {
      title: 'Feeling lucky?',
      message: 'Send a Snap Flirt and see where it lands.',
      actionUrl: 'snapflirt',
      ...readHoursAgo(75),
    },
  ];
  // The list leaves out the type because it is the same for all of them.
  for (const announcement of announcements) notify(world, member, { type: 'STANDARD', ...announcement });
  notify(world, member, {
    type: 'MESSAGE',
    userId: filmer._id,
    message: 'Sent you a message.',
    ...readHoursAgo(30),
  });
}
