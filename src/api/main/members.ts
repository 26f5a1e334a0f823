/*
 * Defines looking up other members and managing relations with them: favorites, friends, follows
 * and blocks. Relation lists share one selection, so their rows look alike. The mutations ask for
 * no fields back, which means a changed list has to be queried again or adjusted by the caller.
 */
import { main } from '@/api/define';
import { profile, spotifyMedia, tiktok, travelPlan, voicePrompt, vote } from '@/api/selections';

/**
 * Looks a member up by username, whereas the relation mutations below need a user id; _id in this
 * answer provides it. The photo and video fragments are spread in several places, but their
 * definitions are needed only once.
 */
export const USER = main.query(
  'user($username: String!)',
  `_id username lastActive created mood admin moodDate popularity verifications ghostingChats sendingLive
  verifiedPhoto showOnlineStatus language isFollowing isFavorite isFriend isBlocked isMatch isNew aiCoach
  isPopular totalReels onlineToday hasSentFriendRequest hasReceivedFriendRequest
  likesMe { ${vote} }
  travelPlans { ${travelPlan} }
  profilePhoto { ...PhotoFragment }
  matchVideo { ...VideoFragment }
  photos { ...PhotoFragment }
  videos { ...VideoFragment }
  voicePrompts { ${voicePrompt} }
  tiktok { ${tiktok} }
  spotify { media { ${spotifyMedia} } }
  profile { ${profile} }`,
);

/**
 * All three variables are nullable, so a call may leave out the text and the filter alike.
 */
export const SEARCH_USERS = main.query(
  'searchUsers($regex: String, $useFilter: Boolean, $groupInvite: Boolean)',
  'users { ...UserCardFragment }',
);
export const VISITORS = main.query('profileVisitors', 'when user { ...UserCardFragment }');

/**
 * A row is the date of the relation plus the user's card. It is reused for favorites, friends,
 * followers, follows and blocks.
 */
const relation = 'created user { ...UserCardFragment }';

export const ME_FAVORITES = main.query('meFavorites', relation);
/**
 * Returns friends and both directions of open requests in one answer, so the three lists come from
 * the same request.
 */
export const ME_FRIENDS = main.query(
  'meFriends',
  `friends { ${relation} } friendRequestsSent { ${relation} } friendRequestsReceived { ${relation} }`,
);
export const REMOVE_FAVORITE = main.mutation('removeFavorite($userId: String!)');
/**
 * The variable is named friendId here and in the friend request mutations, but userId for
 * favorites, follows and blocks.
 */
export const REMOVE_FRIEND = main.mutation('removeFriend($friendId: String!)');
export const REMOVE_FRIEND_REQUEST = main.mutation('removeFriendRequest($friendId: String!)');
export const ACCEPT_FRIEND_REQUEST = main.mutation('acceptFriendRequest($friendId: String!)');
export const DENY_FRIEND_REQUEST = main.mutation('denyFriendRequest($friendId: String!)');

export const FOLLOWERS = main.query('followers($search: String)', `totalFollowers followers { ${relation} }`);
export const ME_FOLLOWING = main.query('meFollowing', relation);
export const ADD_FOLLOW = main.mutation('addFollow($userId: String!)');
export const REMOVE_FOLLOW = main.mutation('removeFollow($userId: String!)');

export const ME_BLOCKS = main.query('meBlocks', relation);
export const ADD_BLOCK = main.mutation('addBlock($userId: String!)');
export const REMOVE_BLOCK = main.mutation('removeBlock($userId: String!)');
