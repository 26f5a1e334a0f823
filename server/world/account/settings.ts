import type { AccountSettings, NewMessageSetting, NotificationSettings } from '../../generated/schema';

/** The app reckons with missing groups; this server always has them. */
export type Settings = Omit<AccountSettings, 'notifications' | 'messages'> & {
  notifications: NotificationSettings;
  messages: { allowNewFrom: NewMessageSetting[] };
};

const byPush = () => ({ push: true, email: false, sms: false });
const silent = () => ({ push: false, email: false, sms: false });

export const defaultSettings = (): Settings => ({
  language: 'en',
  notifications: {
    newMessages: byPush(),
    comments: byPush(),
    replies: byPush(),
    invites: byPush(),
    friendRequests: byPush(),
    newPosts: byPush(),
    matches: byPush(),
    dailySpinReminder: byPush(),
    updatesFollowing: byPush(),
    updatesFriends: byPush(),
    updatesGroups: byPush(),
    updatesMatches: byPush(),
    signupNotifications: silent(),
    updatesOnline: silent(),
  },
  messages: { allowNewFrom: ['PUBLIC'] },
  showOnlineStatus: true,
  allowGroupInvites: true,
  allowFriendRequests: true,
  allowBlindDateInvites: true,
  incognito: false,
  filterReels: false,
  hideLocation: false,
});
