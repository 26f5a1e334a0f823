/*
 * Builds the GraphQL fragments that operations share and keeps each finished document in one map
 * under its fragment name. A document starts with its own definition, followed by the definitions
 * it depends on, so it can be handed on whole. The constants are built from top to bottom when the
 * module loads. Each call both reads and fills the map, so a fragment has to exist before another
 * text spreads it.
 */
import type { TypedDocumentNode } from '@apollo/client';
import { Kind, parse, type DocumentNode } from 'graphql';
import type { Fragments } from './generated/types';
import { location, picture, profile, tiktok, vote } from './selections';

/**
 * Has to be declared above the first constant, because the fragment() calls below already use it
 * while the module loads.
 */
const fragments = new Map<string, DocumentNode>();

/** Parses a text and adds, once each, the fragments that it spreads and those that they spread. */
export function withFragments(text: string): DocumentNode {
  // Only a name that directly follows the dots is found. A text without spreads makes match return
  // null, hence the empty list.
  const spreads = text.match(/\.\.\.\w+/g) ?? [];
  // One level of lookup is enough, since a stored document already carries its dependencies. A
  // name that is not in the map adds nothing and raises no error here. The set compares by object
  // identity, which works because documents share the same parsed nodes: a text that spreads
  // UserDataFull and PhotoFragment gets UserDataFull, PhotoFragment and VideoFragment, one of
  // each.
  const carried = new Set(spreads.flatMap((spread) => fragments.get(spread.slice(3))?.definitions ?? []));
  return { kind: Kind.DOCUMENT, definitions: [...parse(text, { noLocation: true }).definitions, ...carried] };
}

/** A fragment stands below those that it spreads. */
function fragment<Name extends keyof Fragments>(name: Name, type: string, selection: string) {
  // Name picks the result type out of Fragments. The selection is a plain string, so the compiler
  // does not compare it with that type.
  const document: TypedDocumentNode<Fragments[Name]> = withFragments(
    `fragment ${name} on ${type} { ${selection} }`,
  );
  // Stored only after its own spreads are resolved, so later texts receive the complete set.
  fragments.set(name, document);
  return document;
}

export const PAGING_DATA = fragment(
  'PagingData',
  'PagingResult',
  'total limit page totalPages offset hasPrevPage hasNextPage prevPage nextPage pagingCounter',
);

export const PHOTO_FRAGMENT = fragment(
  'PhotoFragment',
  'Photo',
  '_id url thumbnailUrl approved verified uploadId uploadComplete isPrivate blurhash',
);

export const VIDEO_FRAGMENT = fragment(
  'VideoFragment',
  'Video',
  '_id url thumbnailUrl thumbnailBlurhash uploadId uploadComplete isPrivate verified approved',
);

export const USER_CARD_FRAGMENT = fragment(
  'UserCardFragment',
  'User',
  `_id username mood sendingLive lastActive showOnlineStatus isMatch onlineToday isPopular isNew aiCoach
  likesMe { ${vote} }
  profile { _id firstName birthDate location { ${location} } }
  profilePhoto { ${picture} }`,
);

export const USER_LIST_FRAGMENT = fragment(
  'UserListFragment',
  'User',
  `_id username lastActive mood admin showOnlineStatus sendingLive isPopular isNew aiCoach
  profile { _id firstName lastName birthDate location { ${location} } }
  profilePhoto { ${picture} }`,
);

export const USER_REEL_FRAGMENT = fragment(
  'UserReelFragment',
  'User',
  `_id username lastActive admin showOnlineStatus isPopular isFollowing isNew aiCoach totalReels matchesFilter
  profile { _id firstName lastName birthDate }
  profilePhoto { ${picture} }`,
);

export const USER_SPOTLIGHT_FRAGMENT = fragment(
  'UserSpotlightFragment',
  'User',
  `_id username mood lastActive sendingLive showOnlineStatus isPopular isNew aiCoach
  profilePhoto { ${picture} }`,
);

/**
 * Has to stay below PHOTO_FRAGMENT and VIDEO_FRAGMENT, or their definitions would be left out of
 * this document.
 */
export const USER_DATA_FULL = fragment(
  'UserDataFull',
  'User',
  `_id username deleted lastActive created admin mood moodDate popularity isFollowing isBlocked isFavorite
  isFriend isPopular isNew aiCoach totalReels hasSentFriendRequest hasReceivedFriendRequest
  showOnlineStatus sendingLive verifiedPhoto
  likesMe { ${vote} }
  profilePhoto { ...PhotoFragment }
  matchVideo { ...VideoFragment }
  instagram { _id updatedDate }
  tiktok { ${tiktok} }
  profile { ${profile} }`,
);

/**
 * Brings UserReelFragment along, so a text that spreads ReelFragment carries both without naming
 * the second.
 */
export const REEL_FRAGMENT = fragment(
  'ReelFragment',
  'Reel',
  `_id url thumbnailUrl thumbnailBlurhash uploadId uploadComplete views description meLiked commentsCount
  totalLikes approved bookmarked bookmarkCount pushNotifications promoteDiscount explicit
  user { ...UserReelFragment }`,
);

export const COMMENT_DATA = fragment(
  'CommentData',
  'Comment',
  `_id parentId rootId byUserId replyCount text created reactionCounts totalReactions meReaction
  repliesAllowed`,
);

export const SURVEY_SUMMARY = fragment(
  'SurveySummary',
  'SurveySummary',
  '_id title description rewardType rewardAmount submitted numberOfQuestions',
);

export const GROUP_COMMON_DATA = fragment(
  'GroupCommonData',
  'Group',
  `_id created privacy visibility memberVisibility memberPostsAllowed memberCommentsAllowed name about rules
  genderLimited minAgeLimited maxAgeLimited memberCount memberRequestsCount isMember isAdmin isAdminInvited
  hasSentRequest isInvited canJoin canRequest inviteLimit memberInvitesIds status photoApproved`,
);
