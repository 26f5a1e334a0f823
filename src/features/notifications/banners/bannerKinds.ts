import type { ApolloClient } from '@apollo/client';
import { openLikes, openMatches } from '@/core/members/openLists';
import { openArea } from '@/core/navigation/areas';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { track } from '@/core/telemetry/useAmplitude';
import { giveRating } from '@/core/useReview';
import { hapticImpactLight } from '@/device/system/haptics';
import { AppNotifType } from './appNotif';
import { askAboutOnboarding } from './questions';
import type { AppNotifSwitch } from './useAppNotifStore';

type BannerKind = {
  /** What a tap is recorded as. */
  event: string;
  /** Where a tap leads. */
  action?: (tap: { client: ApolloClient; memberId: string }) => unknown;
  /** With it, the close button asks whether to turn this switch off. */
  turnedOffBy?: AppNotifSwitch;
};

export function trackTap(event: string) {
  track(event);
  hapticImpactLight();
}

/** A kind without a row is a plain banner, which can only be closed. */
export const bannerKinds: Partial<Record<AppNotifType, BannerKind>> = {
  [AppNotifType.DailyReward]: {
    event: 'daily_reward_notification_tapped',
    action: () => navigate('WheelSpinScreen'),
    turnedOffBy: 'showDailyRewardNotif',
  },
  [AppNotifType.FirstReelBoost]: {
    event: 'first_reel_boost_notification_tapped',
    action: () => navigate('AddReelScreen'),
  },
  [AppNotifType.GiftsNotif]: { event: 'gifts_notification_tapped', action: () => navigate('GiftsScreen') },
  [AppNotifType.GiveRating]: { event: 'give_rating_notification_tapped', action: giveRating },
  [AppNotifType.LikesReminder]: {
    event: 'likes_reminder_notification_tapped',
    action: () => openArea('match'),
    turnedOffBy: 'showLikeReminder',
  },
  [AppNotifType.LikesYou]: {
    event: 'likes_you_notification_tapped',
    action: openLikes,
    turnedOffBy: 'showLikesYouNotif',
  },
  [AppNotifType.MatchingInfo]: {
    event: 'matching_info_notification_tapped',
    turnedOffBy: 'showMatchingInfoNotif',
  },
  [AppNotifType.OnboardingReminder]: {
    event: 'onboarding_reminder_notification_tapped',
    action: ({ client }) => askAboutOnboarding(client),
  },
  [AppNotifType.PhotoReminder]: {
    event: 'photo_reminder_notification_tapped',
    action: () => openModal('PhotoModal', { type: 'profile' }),
  },
  [AppNotifType.ReelChallenge]: {
    event: 'reel_challenge_notification_tapped',
    action: () => navigate('ReelChallengeScreen'),
    turnedOffBy: 'showReelChallengeNotif',
  },
  [AppNotifType.SnapFlirtChallenge]: {
    event: 'snap_flirt_challenge_notification_tapped',
    action: () => navigate('SnapFlirtChallenge'),
    turnedOffBy: 'showSnapFlirtChallengeNotif',
  },
  [AppNotifType.SnapFlirtReminder]: {
    event: 'open_snap_flirt_notification_tapped',
    action: () => navigate('SnapFlirtScreen'),
    turnedOffBy: 'showSnapFlirtReminder',
  },
  [AppNotifType.UnhandledMatches]: {
    event: 'unhandled_matches_notification_tapped',
    action: () => openMatches({ adRandom: 0.8 }),
    turnedOffBy: 'showUnhandledMatchesNotif',
  },
};
