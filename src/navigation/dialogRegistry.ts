import type { DialogName, Dialogs } from '@/core/navigation/dialogs';
import type { DialogRow } from '@/ui/dialogs/DialogStack';
import { rise, type Transition } from '@/ui/dialogs/transitions';
import { type Row, viewsOf } from './rows';

/** One row a dialog: the file that exports it under its name. In the order of their paths. */
const rows: { [Name in keyof Dialogs]: Row<Name, Dialogs[Name]> } = {
  AcceptTermsModal: () => import('@/features/auth/login/AcceptTermsModal'),
  ForgotPasswordModal: () => import('@/features/auth/login/ForgotPasswordModal'),
  LoginModal: () => import('@/features/auth/login/LoginModal'),
  PolicyModal: () => import('@/features/auth/login/PolicyModal'),

  MessageAttachmentModal: () => import('@/features/chat/attachments/MessageAttachmentModal'),
  AiChatCoachModal: () => import('@/features/chat/coach/AiChatCoachModal'),
  EndChatMessageModal: () => import('@/features/chat/ghosting/EndChatMessageModal'),
  EndChatModal: () => import('@/features/chat/ghosting/EndChatModal'),
  GroupAboutModal: () => import('@/features/chat/groups/GroupAboutModal'),
  GroupAdModal: () => import('@/features/chat/groups/GroupAdModal'),
  GroupPhotoModal: () => import('@/features/chat/groups/GroupPhotoModal'),
  GroupRulesModal: () => import('@/features/chat/groups/GroupRulesModal'),
  PostOptionsModal: () => import('@/features/chat/groups/PostOptionsModal'),
  ConfirmPrivateMediaAccessModal: () => import('@/features/chat/shareCodes/ConfirmPrivateMediaAccessModal'),

  BoostModal: () => import('@/features/credits/dialogs/BoostModal'),
  SpotlightModal: () => import('@/features/credits/dialogs/SpotlightModal'),
  HotLikesModal: () => import('@/features/credits/dialogs/stockDialogs'),
  SnapFlirtModal: () => import('@/features/credits/dialogs/stockDialogs'),
  VotesModal: () => import('@/features/credits/dialogs/VotesModal'),
  GiftModal: () => import('@/features/credits/gifts/GiftModal'),
  LiveGiftModal: () => import('@/features/credits/gifts/LiveGiftModal'),

  AnalyzeZodiacModal: () => import('@/features/discover/zodiac/AnalyzeZodiacModal'),

  InviteModal: () => import('@/features/engagement/invites/InviteModal'),

  PickerLangModal: () => import('@/features/languages/PickerLangModal'),

  LiveCommentModal: () => import('@/features/live/LiveCommentModal'),

  MatchModal: () => import('@/features/match/MatchModal'),
  LikeStreakModal: () => import('@/features/match/streak/LikeStreakModal'),

  AudioModal: () => import('@/features/media/audio/AudioModal'),
  AiPhotoCoachModal: () => import('@/features/media/coach/AiPhotoCoachModal'),
  PhotoModal: () => import('@/features/media/photos/PhotoModal'),
  CameraModal: () => import('@/features/media/pickers/CameraModal'),
  CropModal: () => import('@/features/media/pickers/CropModal'),
  CountryModal: () => import('@/features/media/verification/phone/CountryModal'),
  PhoneVerifyModal: () => import('@/features/media/verification/phone/PhoneVerifyModal'),
  SMSCodeModal: () => import('@/features/media/verification/phone/SMSCodeModal'),
  VideoModal: () => import('@/features/media/videos/VideoModal'),
  VideoUploadModal: () => import('@/features/media/videos/VideoUploadModal'),
  VideoURLModal: () => import('@/features/media/videos/VideoURLModal'),
  VoicePromptModal: () => import('@/features/media/voice/VoicePromptModal'),

  UserModal: () => import('@/features/profile/card/UserModal'),
  NameModal: () => import('@/features/profile/editor/NameModal'),
  LocationModal: () => import('@/features/profile/location/LocationModal'),
  MapModal: () => import('@/features/profile/location/MapModal'),
  PickLocationModal: () => import('@/features/profile/location/PickLocationModal'),

  ReelCommentsModal: () => import('@/features/reels/comments/ReelCommentsModal'),
  CommentModal: () => import('@/features/reels/comments/writingModals'),
  ReplyModal: () => import('@/features/reels/comments/writingModals'),
  ReelUploadModal: () => import('@/features/reels/publish/ReelUploadModal'),

  InstagramAuthModal: () => import('@/features/settings/integrations/authModals'),
  SpotifyAuthModal: () => import('@/features/settings/integrations/authModals'),
  TiktokAuthModal: () => import('@/features/settings/integrations/authModals'),
  DeleteSurveyModal: () => import('@/features/settings/leaving/DeleteSurveyModal'),
  MessagePrivacyModal: () => import('@/features/settings/privacy/MessagePrivacyModal'),
  ThemeModal: () => import('@/features/settings/ThemeModal'),

  ConfirmModal: () => import('@/ui/dialogs/ConfirmModal'),
  ContentModal: () => import('@/ui/dialogs/ContentModal'),
  OptionsModal: () => import('@/ui/dialogs/OptionsModal'),
  PickerDateModal: () => import('@/ui/dialogs/pickers/PickerDateModal'),
  PickerNumberModal: () => import('@/ui/dialogs/pickers/PickerNumberModal'),
  PickerStringModal: () => import('@/ui/dialogs/pickers/PickerStringModal'),
  QRScanModal: () => import('@/ui/dialogs/pickers/QRScanModal'),
  ReactionModal: () => import('@/ui/dialogs/ReactionModal'),
  VersionUpdateModal: () => import('@/ui/dialogs/version/VersionUpdateModal'),
  ImageViewModal: () => import('@/ui/dialogs/viewers/ImageViewModal'),
  ImageViewUploadModal: () => import('@/ui/dialogs/viewers/ImageViewUploadModal'),
  WebViewModal: () => import('@/ui/dialogs/WebViewModal'),
};

/** The dialogs that don't swing in. */
const transitions: Record<string, Transition> = { UserModal: rise } satisfies {
  [Name in DialogName]?: Transition;
};

export const dialogRegistry: Record<string, DialogRow<object>> = Object.fromEntries(
  viewsOf(rows).map(([name, view]) => [name, { view, transition: transitions[name] }]),
);
