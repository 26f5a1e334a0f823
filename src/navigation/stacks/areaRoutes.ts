import type { Area } from '@/core/navigation/areas';
import type { RouteTable } from './routeTable';

const menuRoutes = {
  Menu: { header: 'area', title: 'Menu' },
  MyProfile: { header: 'back', title: 'Edit my profile' },
  GenerateAIDescription: { header: 'back', title: 'AI Coach' },
  Settings: { header: 'back', title: 'Settings' },
  LanguageSettings: { header: 'back', title: 'Language' },
  UISettings: { header: 'back', title: 'User Interface' },
  AudioSettings: { header: 'back', title: 'Audio' },
  PrivacySettings: { header: 'back', title: 'Privacy' },
  NotifSettings: { header: 'back', title: 'Push notifications' },
  AppNotifSettings: { header: 'back', title: 'App notifications' },
  AuthDevices: { header: 'back', title: 'Devices' },
  PeopleScreen: { header: 'back', title: 'Friends & People' },
  BlockedUsersScreen: { header: 'back', title: 'Blocked Users' },
  FriendsScreen: { header: 'back', title: 'Friends' },
  SentFriendsScreen: { header: 'back', title: 'Sent Friend Requests' },
  ReceivedFriendsScreen: { header: 'back', title: 'Received Friend Requests' },
  FavoritesScreen: { header: 'back', title: 'Your Favorites' },
  FollowingScreen: { header: 'back', title: 'People That You Follow' },
  FollowersScreen: { header: 'back', title: 'Your Followers' },
  SupportScreen: { header: 'back', title: 'Help & Support' },
  SpotifyScreen: { header: 'back', title: 'Spotify Integration' },
} satisfies RouteTable;

/** The stack of each area; its first screen opens. */
export const areaRoutes = {
  home: { ReelsHome: { header: 'logo' } },
  discover: { Discover: { header: 'area', title: 'Discover' } },
  match: { Match: { header: 'hidden' } },
  nearby: { Nearby: { header: 'area', title: 'Nearby', peopleButtons: true } },
  chats: { Chats: { header: 'area', title: 'Chats' } },
  menu: menuRoutes,
} satisfies Record<Area, RouteTable>;
