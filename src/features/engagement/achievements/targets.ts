import type { AchievementId } from '@/api/enums';
import { openArea } from '@/core/navigation/areas';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';

const editProfile = () => openArea('menu', 'MyProfile');
const openGifts = () => navigate('GiftsScreen');

/** Leads to where each achievement is completed. */
export const targets: Partial<Record<AchievementId, () => void>> = {
  InterestsAdded: editProfile,
  PersonalityTraitsAdded: editProfile,
  LanguagesAdded: editProfile,
  ProfileAppearanceCompleted: editProfile,
  PersonalInfoCompleted: editProfile,
  VoicePromptsUploaded: editProfile,
  LocationSet: () => openModal('LocationModal'),
  ProfilePhotoApproved: () => openModal('PhotoModal', { type: 'profile' }),
  VerificationPhone: () => openModal('PhoneVerifyModal'),
  VerificationPhoto: () => navigate('PhotoVerifyScreen'),
  MatchVideoApproved: () => navigate('MatchVideoScreen'),
  Matched5: () => openArea('match'),
  SentAGift: openGifts,
  ReceivedAGift: openGifts,
  SocialFacebookConnected: () => navigate('IntegrationsScreen'),
  SocialSpotifyConnected: () => openModal('SpotifyAuthModal'),
  SocialTikTokConnected: () => openModal('TiktokAuthModal'),
  Invited10: () => navigate('InviteScreen'),
};
