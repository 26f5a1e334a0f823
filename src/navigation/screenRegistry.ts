import type { Area } from '@/core/navigation/areas';
import type { Routes } from '@/core/navigation/routes';
import type { GuideStep } from '@/features/auth/onboarding/guideSteps';
import { type Row, viewsOf } from './rows';
import type { areaRoutes } from './stacks/areaRoutes';
import type { loginRoutes } from './stacks/loginRoutes';
import type { rootRoutes } from './stacks/rootRoutes';

type InAnArea = { [Name in Area]: keyof (typeof areaRoutes)[Name] }[Area];
type InAStack = keyof typeof rootRoutes | keyof typeof loginRoutes | InAnArea | GuideStep;
type Rows = {
  [Name in keyof Routes]: Name extends InAStack ? Row<Name, Routes[Name]> : 'needs a row in a stack';
};

/**
 * One row a screen: the file that exports it under its route's name, with or without "Screen" at the end.
 * In the order of their paths. Its header and title stand in the table of its stack.
 */
const rows: Rows = {
  Login: () => import('@/features/auth/login/LoginScreen'),
  OnboardingLetsGo: () => import('@/features/auth/onboarding/steps/OnboardingLetsGo'),
  OnboardingLikeStreak: () => import('@/features/auth/onboarding/steps/OnboardingLikeStreak'),
  OnboardingMatching: () => import('@/features/auth/onboarding/steps/OnboardingMatching'),
  OnboardingNotifications: () => import('@/features/auth/onboarding/steps/OnboardingNotifications'),
  OnboardingSnapFlirt: () => import('@/features/auth/onboarding/steps/OnboardingSnapFlirt'),
  OnboardingVideos: () => import('@/features/auth/onboarding/steps/OnboardingVideos'),
  OnboardingWelcome: () => import('@/features/auth/onboarding/steps/OnboardingWelcome'),
  SignupAlcoholScreen: () => import('@/features/auth/signup/questions/questionScreens'),
  SignupEtnicityScreen: () => import('@/features/auth/signup/questions/questionScreens'),
  SignupHereToScreen: () => import('@/features/auth/signup/questions/questionScreens'),
  SignupInterestsScreen: () => import('@/features/auth/signup/questions/questionScreens'),
  SignupKidsScreen: () => import('@/features/auth/signup/questions/questionScreens'),
  SignupRelationScreen: () => import('@/features/auth/signup/questions/questionScreens'),
  SignupReligionScreen: () => import('@/features/auth/signup/questions/questionScreens'),
  SignupSmokingScreen: () => import('@/features/auth/signup/questions/questionScreens'),
  SignupAuthScreen: () => import('@/features/auth/signup/SignupAuthScreen'),
  SignupBasicScreen: () => import('@/features/auth/signup/SignupBasicScreen'),
  SignupBodyScreen: () => import('@/features/auth/signup/SignupBodyScreen'),
  SignupEmailScreen: () => import('@/features/auth/signup/SignupEmailScreen'),
  SignupGenderScreen: () => import('@/features/auth/signup/SignupGenderScreen'),
  SignupInterestedInScreen: () => import('@/features/auth/signup/SignupInterestedInScreen'),
  SignupInviteScreen: () => import('@/features/auth/signup/SignupInviteScreen'),
  SignupLocationScreen: () => import('@/features/auth/signup/SignupLocationScreen'),
  SignupPhotosScreen: () => import('@/features/auth/signup/SignupPhotosScreen'),
  SignupProfileScreen: () => import('@/features/auth/signup/SignupProfileScreen'),
  SignupSuccessScreen: () => import('@/features/auth/signup/SignupSuccessScreen'),

  ChatScreen: () => import('@/features/chat/ChatScreen'),
  Chats: async () => ({ Chats: (await import('@/features/chat/list/ChatList')).ChatList }),
  ShareInChatScreen: () => import('@/features/chat/share/ShareInChatScreen'),

  FreeCreditsScreen: () => import('@/features/credits/free/FreeCreditsScreen'),
  GiftsScreen: () => import('@/features/credits/gifts/GiftsScreen'),
  SendGiftScreen: () => import('@/features/credits/gifts/SendGiftScreen'),
  BoostOfferScreen: () => import('@/features/credits/offers/offerScreens'),
  SpotlightOfferScreen: () => import('@/features/credits/offers/offerScreens'),
  PopularityScreen: () => import('@/features/credits/PopularityScreen'),
  SpotlightsScreen: () => import('@/features/credits/spotlights/SpotlightsScreen'),
  TokensScreen: () => import('@/features/credits/TokensScreen'),
  WheelSpinScreen: () => import('@/features/credits/wheel/WheelSpinScreen'),

  DiscoverMembersScreen: () => import('@/features/discover/DiscoverMembersScreen'),
  FilterScreen: () => import('@/features/discover/filter/FilterScreen'),
  Discover: () => import('@/features/discover/home/DiscoverScreen'),
  VipLoungeScreen: () => import('@/features/discover/lounge/VipLoungeScreen'),
  ListPeopleScreen: () => import('@/features/discover/people/ListPeopleScreen'),
  Nearby: () => import('@/features/discover/people/NearbyScreen'),
  NearbyScreen: () => import('@/features/discover/people/NearbyScreen'),
  PeopleScreen: () => import('@/features/discover/relations/PeopleScreen'),
  PhotoAccessScreen: () => import('@/features/discover/relations/PhotoAccessScreen'),
  BlockedUsersScreen: () => import('@/features/discover/relations/relationScreens'),
  FavoritesScreen: () => import('@/features/discover/relations/relationScreens'),
  FollowersScreen: () => import('@/features/discover/relations/relationScreens'),
  FollowingScreen: () => import('@/features/discover/relations/relationScreens'),
  FriendsScreen: () => import('@/features/discover/relations/relationScreens'),
  ReceivedFriendsScreen: () => import('@/features/discover/relations/relationScreens'),
  SentFriendsScreen: () => import('@/features/discover/relations/relationScreens'),
  VisitorsScreen: () => import('@/features/discover/relations/relationScreens'),
  SearchScreen: () => import('@/features/discover/search/SearchScreen'),
  DiscoverZodiacScreen: () => import('@/features/discover/zodiac/DiscoverZodiacScreen'),

  AchievementsScreen: () => import('@/features/engagement/achievements/AchievementsScreen'),
  ReelChallengeScreen: () => import('@/features/engagement/challenges/challengeScreens'),
  SnapFlirtChallenge: () => import('@/features/engagement/challenges/challengeScreens'),
  InviteContacts: () => import('@/features/engagement/invites/InviteContacts'),
  InviteScreen: () => import('@/features/engagement/invites/InviteScreen'),
  PromoCodeScreen: () => import('@/features/engagement/promo/PromoCodeScreen'),
  InviteQRCode: () => import('@/features/engagement/qr/InviteQRCode'),
  UserQRCode: () => import('@/features/engagement/qr/UserQRCode'),
  SnapFlirtScreen: () => import('@/features/engagement/snapFlirt/SnapFlirtScreen'),
  SurveyScreen: () => import('@/features/engagement/surveys/SurveyScreen'),
  SurveysScreen: () => import('@/features/engagement/surveys/SurveysScreen'),

  LiveCommentsScreen: () => import('@/features/live/audience/audienceScreens'),
  LiveViewersScreen: () => import('@/features/live/audience/audienceScreens'),
  StreamIoVideoScreen: () => import('@/features/live/call/StreamIoVideoScreen'),
  StreamIoLiveScreen: () => import('@/features/live/screen/StreamIoLiveScreen'),

  Match: () => import('@/features/match/MatchScreen'),
  MatchScoreScreen: () => import('@/features/match/score/MatchScoreScreen'),
  CreateVideoScreen: () => import('@/features/match/video/CreateVideoScreen'),
  MatchVideoScreen: () => import('@/features/match/video/MatchVideoScreen'),

  PhotoUploadScreen: () => import('@/features/media/filters/PhotoUploadScreen'),
  PhotosScreen: () => import('@/features/media/photos/PhotosScreen'),
  PrivateMediaScreen: () => import('@/features/media/private/PrivateMediaScreen'),
  PrivatePhotosScreen: () => import('@/features/media/private/PrivatePhotosScreen'),
  PhotoVerifyScreen: () => import('@/features/media/verification/selfie/PhotoVerifyScreen'),
  VerifyScreen: () => import('@/features/media/verification/VerifyScreen'),
  PrivateVideosScreen: () => import('@/features/media/videos/ownVideoScreens'),
  VideosScreen: () => import('@/features/media/videos/ownVideoScreens'),
  UserVideos: () => import('@/features/media/videos/UserVideos'),

  ReportScreen: () => import('@/features/moderation/report/ReportScreen'),
  ModMenuScreen: () => import('@/features/moderation/review/ModMenuScreen'),
  ModProfilePhotos: () => import('@/features/moderation/review/queueScreens'),
  ModPublicPhotos: () => import('@/features/moderation/review/queueScreens'),
  ModPublicVideos: () => import('@/features/moderation/review/queueScreens'),
  ModReelVideos: () => import('@/features/moderation/review/queueScreens'),

  NotifScreen: () => import('@/features/notifications/list/NotifScreen'),
  NotifRequestScreen: () => import('@/features/notifications/push/NotifRequestScreen'),

  GenerateAIDescription: () => import('@/features/profile/editor/GenerateAIDescription'),
  MyProfile: () => import('@/features/profile/editor/MyProfileScreen'),
  TextEditScreen: () => import('@/features/profile/editor/TextEditScreen'),

  DiscoverReelsScreen: () => import('@/features/reels/grid/DiscoverReelsScreen'),
  MyReelsScreen: () => import('@/features/reels/grid/MyReelsScreen'),
  ReelsHome: () => import('@/features/reels/home/ReelsHomeScreen'),
  ReelsForYou: () => import('@/features/reels/player/playerScreens'),
  ReelsScreen: () => import('@/features/reels/player/playerScreens'),
  PromoteReelScreen: () => import('@/features/reels/promote/PromoteReelScreen'),
  AddReelScreen: () => import('@/features/reels/publish/AddReelScreen'),

  AudioSettings: () => import('@/features/settings/AudioSettings'),
  AuthDevices: () => import('@/features/settings/AuthDevices'),
  IntegrationsScreen: () => import('@/features/settings/integrations/IntegrationsScreen'),
  SpotifyScreen: () => import('@/features/settings/integrations/SpotifyScreen'),
  LanguageSettings: async () => ({
    LanguageSettings: (await import('@/features/settings/LangSettings')).LangSettings,
  }),
  Menu: () => import('@/features/settings/menu/MenuScreen'),
  MyAccountScreen: () => import('@/features/settings/myAccount/MyAccountScreen'),
  AppNotifSettings: () => import('@/features/settings/notifications/AppNotifSettings'),
  NotifSettings: () => import('@/features/settings/notifications/NotifSettings'),
  PrivacySettings: () => import('@/features/settings/privacy/PrivacySettings'),
  Settings: () => import('@/features/settings/SettingsScreen'),
  FeedbackScreen: () => import('@/features/settings/support/FeedbackScreen'),
  SupportScreen: () => import('@/features/settings/support/SupportScreen'),
  UISettings: () => import('@/features/settings/UISettings'),

  AddMeetScreen: () => import('@/features/travel/meets/AddMeetScreen'),
  MeetScreen: () => import('@/features/travel/meets/MeetScreen'),
  LocalMembersScreen: () => import('@/features/travel/members/memberScreens'),
  VisitingMembersScreen: () => import('@/features/travel/members/memberScreens'),
  DestinationScreen: () => import('@/features/travel/plans/DestinationScreen'),
  EditDestinationScreen: () => import('@/features/travel/plans/EditDestinationScreen'),
  TravelPlanScreen: () => import('@/features/travel/plans/TravelPlanScreen'),

  OnboardingStackScreen: () => import('./stacks/OnboardingStackScreen'),
  WebScreen: () => import('./WebScreen'),
};

const screens = new Map(viewsOf(rows));

export const screenOf = (name: string) => screens.get(name);
