import type { ComponentType } from 'react';
import ArrowRightStartOnRectangleIcon from 'react-native-heroicons/outline/ArrowRightStartOnRectangleIcon';
import CameraIcon from 'react-native-heroicons/outline/CameraIcon';
import ChatBubbleLeftEllipsisIcon from 'react-native-heroicons/outline/ChatBubbleLeftEllipsisIcon';
import CheckBadgeIcon from 'react-native-heroicons/outline/CheckBadgeIcon';
import CheckCircleIcon from 'react-native-heroicons/outline/CheckCircleIcon';
import EnvelopeIcon from 'react-native-heroicons/outline/EnvelopeIcon';
import EyeSlashIcon from 'react-native-heroicons/outline/EyeSlashIcon';
import GiftIcon from 'react-native-heroicons/outline/GiftIcon';
import MicrophoneIcon from 'react-native-heroicons/outline/MicrophoneIcon';
import PaperAirplaneIcon from 'react-native-heroicons/outline/PaperAirplaneIcon';
import QrCodeIcon from 'react-native-heroicons/outline/QrCodeIcon';
import QuestionMarkCircleIcon from 'react-native-heroicons/outline/QuestionMarkCircleIcon';
import UserGroupIcon from 'react-native-heroicons/outline/UserGroupIcon';
import { type Way, wayTo } from '@/core/navigation/routes';
import { audioClick3 } from '@/core/sounds';
import { hapticImpactLight } from '@/device/system/haptics';
import type { TextKey } from '@/model/translate';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { CoinsIcon, ReelsIcon } from '@/ui/icons/linkIcons';
import type { Link } from '@/ui/lists/LinkList';
import { MatchScoreFigure, PopularityFigure } from './figures';

export type MenuPress = { to: Way; event: string; feedback?: (() => void)[] };

/** A link, or a tile that shows one of the member's figures in place of an icon. */
export type MenuEntry = MenuPress & (Link | { title: TextKey; Figure: ComponentType });

const click = [audioClick3];
const haptic = [hapticImpactLight];

export const headerButtons: (MenuPress & { type: HeaderIconType })[] = [
  { type: HeaderIconType.Filter, to: wayTo('FilterScreen'), event: 'menu_press_filter', feedback: haptic },
  {
    type: HeaderIconType.User,
    to: wayTo('MyAccountScreen'),
    event: 'menu_press_myaccount',
    feedback: haptic,
  },
  { type: HeaderIconType.Settings, to: wayTo('Settings'), event: 'menu_press_settings', feedback: haptic },
];

export const editProfile: MenuPress = {
  to: wayTo('MyProfile'),
  event: 'menu_press_edit_profile',
  feedback: haptic,
};

/** Each line is a row, or a pair of tiles. */
export const menuLines = (username: string): MenuEntry[][] => [
  [
    { title: 'Gifts', Icon: GiftIcon, to: wayTo('GiftsScreen'), event: 'menu_press_gifts', feedback: click },
    {
      title: 'Free',
      Icon: CoinsIcon,
      to: wayTo('FreeCreditsScreen'),
      event: 'menu_press_free_credits',
      feedback: [...click, ...haptic],
    },
  ],
  [
    {
      title: 'Your popularity',
      Figure: PopularityFigure,
      to: wayTo('PopularityScreen'),
      event: 'menu_press_popularity',
    },
    {
      title: 'Match Score',
      Figure: MatchScoreFigure,
      to: wayTo('MatchScoreScreen'),
      event: 'menu_press_match_score',
    },
  ],
  [
    {
      title: 'My Photos',
      Icon: CameraIcon,
      to: wayTo('PhotosScreen'),
      event: 'menu_press_photos',
      feedback: click,
    },
    {
      title: 'My Private Photos',
      Icon: EyeSlashIcon,
      to: wayTo('PrivatePhotosScreen'),
      event: 'menu_press_private_photos',
      feedback: click,
    },
  ],
  [
    {
      title: 'My Videos',
      Icon: ReelsIcon,
      to: wayTo('MyReelsScreen'),
      event: 'menu_press_videos',
      feedback: click,
    },
    {
      title: 'My Private Videos',
      Icon: EyeSlashIcon,
      to: wayTo('PrivateVideosScreen'),
      event: 'menu_press_private_videos',
      feedback: click,
    },
  ],
  [
    {
      title: 'My Voice Recordings',
      Icon: MicrophoneIcon,
      to: wayTo('MyProfile'),
      event: 'menu_press_voice_recordings',
    },
  ],
  [
    {
      title: 'People',
      Icon: UserGroupIcon,
      to: wayTo('PeopleScreen'),
      event: 'menu_press_people',
      feedback: click,
    },
  ],
  [
    {
      title: 'Achievements',
      Icon: CheckCircleIcon,
      to: wayTo('AchievementsScreen'),
      event: 'menu_press_achievements',
      feedback: haptic,
    },
  ],
  [
    {
      title: 'Travel Plans',
      Icon: PaperAirplaneIcon,
      to: wayTo('TravelPlanScreen'),
      event: 'menu_press_travel_plans',
      feedback: haptic,
    },
  ],
  [
    {
      title: 'Verify Your Profile',
      Icon: CheckBadgeIcon,
      to: wayTo('VerifyScreen'),
      event: 'menu_press_verify',
    },
  ],
  [
    {
      title: 'LIVE stream comments',
      Icon: ChatBubbleLeftEllipsisIcon,
      to: wayTo('LiveCommentsScreen'),
      event: 'menu_press_live_comments',
    },
  ],
  [
    {
      title: 'Your QR Code',
      Icon: QrCodeIcon,
      to: wayTo('UserQRCode', { username }),
      event: 'menu_press_qr_code',
    },
  ],
  [
    {
      title: 'Help & Support',
      Icon: QuestionMarkCircleIcon,
      to: wayTo('SupportScreen'),
      event: 'menu_press_support',
      feedback: click,
    },
    {
      title: 'Contact support',
      Icon: EnvelopeIcon,
      to: wayTo('FeedbackScreen'),
      event: 'menu_press_feedback',
      feedback: click,
    },
  ],
];

export const logoutEntry = (performLogout: () => void): MenuEntry => ({
  title: 'Log Out',
  Icon: ArrowRightStartOnRectangleIcon,
  to: performLogout,
  event: 'menu_press_logout',
});

export const moderatorLinks = (showMediationDebugger: () => void): { title: TextKey; to: Way }[] => [
  { title: 'Applovin MAX Mediation Debugger', to: showMediationDebugger },
  { title: 'Moderator Menu', to: wayTo('ModMenuScreen') },
];
