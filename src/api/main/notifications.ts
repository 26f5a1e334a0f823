/*
 * Defines reading notifications and marking them as read or viewed, which are two separate states
 * on each one.
 */
import { main } from '@/api/define';

/**
 * $fromDate is optional. Selecting totalUnviewed beside the nodes gives the count without a second
 * request.
 */
export const NOTIFICATIONS = main.query(
  'notifications($fromDate: DateTime)',
  `totalUnviewed
  nodes {
    __typename _id read viewed created type message title actionUrl
    user { ...UserListFragment }
    messageReaction { messageId reaction }
  }`,
);

export const READ_NOTIFICATION = main.mutation('readNotification($notificationId: String!)');
export const READ_ALL_NOTIFICATIONS = main.mutation('readAllNotifications');
export const VIEW_ALL_NOTIFICATIONS = main.mutation('viewAllNotifications');
