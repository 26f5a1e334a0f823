/*
 * Defines what signed-in members read and change about themselves: account, profile, settings,
 * filter, push tokens, linked services and badges. Reads are split by topic, so a screen can load
 * one part without the rest. Most of the changes are mutations without a selection, so their
 * answers bring none of the changed fields and the matching query has to supply them.
 */
import { main } from '@/api/define';
import { likeStreak, profile, spotifyMedia, tiktok } from '@/api/selections';
import { inTurn, once } from '@/api/services';

/**
 * Asks for account state and counters but not the profile, settings or filter, which have queries
 * of their own below.
 */
export const ME = main.query(
  'me($currentAppVersion: String)',
  `_id created username email lastActive readyToChatDate deactivated profilePhotoUploadId profilePhotoApproved
  mood moodDate admin numberOfVotes votesDate snapFlirts snapFlirtsDate invitedMemberCount popularity
  phoneNumber verifiedPhone boosting boostExpiresDate freeSpinDate locationUpdateDate hotLikes hotLikesDate
  matchScore language showOnlineStatus rewardedAdsAvailable boostOfferExpireDate spotlightOfferExpireDate
  pushAvailable moderator totalReels snapFlirtStreakDays snapFlirtStreakDate reelStreakDays reelStreakDate
  profilePhoto { ...PhotoFragment }
  account { credits availableTranslationAmount }
  likeStreak { ${likeStreak} }`,
);
export const SET_MOOD = once(main.mutation('setMood($emojiString: String!)'));
/**
 * One mutation serves both directions: the Boolean says which state is wanted, so calls that
 * arrive in the wrong order would leave the wrong one.
 */
export const DEACTIVATE_ACCOUNT = inTurn(main.mutation('deactivate($value: Boolean!)'));
/**
 * $args may be omitted altogether, unlike the required arguments of most mutations here.
 */
export const PERMANENTLY_DELETE = main.mutation('permanentlyDelete($args: DeleteArgs)');
export const ADD_PHONE_NUMBER = once(main.mutation('addPhoneNumber($phoneNumber: String!)'));
export const VERIFY_PHONE_NUMBER = once(main.mutation('verifyPhoneNumber($code: String!)'));

/**
 * Adds birthDateChanged to the profile selection that is also used for other members.
 */
export const ME_PROFILE = main.query('meProfile', `${profile} birthDateChanged`);
export const UPDATE_PROFILE = main.mutation('updateProfile($profile: ProfileInput!)');

/**
 * Holds bare field names only. The replacement in ME_SETTINGS expands each word it finds, so a
 * brace or nested field written here would give a broken query.
 */
const notificationKinds = `
  newMessages comments replies invites friendRequests newPosts matches dailySpinReminder updatesFollowing
  updatesFriends updatesGroups updatesMatches signupNotifications updatesOnline`;

/**
 * The pattern matches each whole name and $& puts it back, so newMessages becomes newMessages {
 * push email sms }. With 14 kinds that makes 42 channel fields. The g flag is needed, as without
 * it only the first name would be expanded and the others would lack their sub-selection.
 */
export const ME_SETTINGS = main.query(
  'meSettings',
  `freeSpinDate
  settings {
    language showOnlineStatus allowGroupInvites allowFriendRequests allowBlindDateInvites incognito
    filterReels hideLocation
    notifications { ${notificationKinds.replace(/\w+/g, '$& { push email sms }')} }
    messages { allowNewFrom }
  }`,
);
export const UPDATE_SETTINGS = inTurn(main.mutation('updateSettings($settings: SettingsInput!)'));

export const ME_FILTER = main.query(
  'meFilter',
  `distance maxAge minAge genders sexuality minLength maxLength minWeight maxWeight hereTo relationshipStatus
  eyeColor hairColor tattoo beard kids smoking alcohol languages etnicity religion zodiac`,
);
export const UPDATE_FILTER = inTurn(main.mutation('updateFilter($input: PeopleFilterInput!)'));

export const ME_PUSH = main.query('mePush', 'expoPushToken deviceToken');
/**
 * Both tokens are nullable variables, so a device that has only one of them can send just that
 * one.
 */
export const UPDATE_PUSH_TOKENS = inTurn(
  main.mutation('updatePushTokens($deviceToken: String, $expoPushToken: String)'),
);

/**
 * Fetches the five linked services together. Their selections differ, and the ones for TikTok and
 * Spotify media are shared with the member page.
 */
export const ME_INTEGRATIONS = main.query(
  'meIntegrations',
  `instagram { _id updatedDate instagramUserId username media { id url type thumbnailUrl visible } }
  tiktok { ${tiktok} }
  spotify { _id display_name id media { ${spotifyMedia} } }
  facebook { _id facebookId email }
  google { _id email }`,
);
export const CONNECT_GOOGLE = main.mutation('connectGoogle($token: String!)');
export const DISCONNECT_GOOGLE = main.mutation('disconnectGoogle');
export const CONNECT_SPOTIFY = once(main.mutation('connectSpotify($code: String!)'));
export const DISCONNECT_SPOTIFY = main.mutation('disconnectSpotify');
export const REFRESH_SPOTIFY = main.mutation('refreshSpotify');
export const CONNECT_TIKTOK = once(main.mutation('connectTiktok($code: String!)'));
export const DISCONNECT_TIKTOK = main.mutation('disconnectTiktok');

export const FETCH_BADGES = main.query('fetchBadges', 'unreadMessages unreadNotifications');
export const CURRENT_APP_VERSION = main.query('currentAppVersion($appPlatform: String)');
/**
 * Returns the network together with the useAds flag, so one request answers both.
 */
export const GET_AD_NETWORK = main.query('getAdNetwork', 'adNetwork useAds');

export const SEND_FEEDBACK = once(main.mutation('sendFeedback($type: FeedbackType!, $message: String!)'));
export const SEND_REPORT = once(main.mutation('sendReport($args: ReportArgs!)'));
