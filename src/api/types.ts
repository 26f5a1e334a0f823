import type * as Generated from './generated/types';

// Fragments (`UserCardFragment`), inputs (`ProfileInput`), answers (`MeQuery`) and variables (`MeQueryVariables`).
export type * from './generated/types';

export type Me = Generated.MeQuery['me'];
export type MeProfile = Generated.MeProfileQuery['meProfile'];
export type AccountSettings = Generated.MeSettingsQuery['meSettings']['settings'];
export type PeopleFilter = Generated.MeFilterQuery['meFilter'];
export type Device = Generated.DevicesQuery['devices'][number];
export type Integrations = Generated.MeIntegrationsQuery['meIntegrations'];
export type SpotifyMedia = NonNullable<NonNullable<Integrations['spotify']>['media']>;
export type LikeStreak = NonNullable<Me['likeStreak']>;

export type User = NonNullable<Generated.UserQuery['user']>;
export type Profile = NonNullable<User['profile']>;
export type Location = NonNullable<Profile['location']>;
export type GeoPoint = NonNullable<Location['geo']>;
export type VoicePrompt = User['voicePrompts'][number];
export type TravelPlan = NonNullable<User['travelPlans']>[number];

export type Place = Generated.PlaceAutocompleteQuery['placeAutocomplete'][number];
export type UploadTarget = Generated.UploadPhotoMutation['uploadPhoto'];
export type UploadPostInfo = UploadTarget['uploadPostInfo'];

export type MatchingResult = Generated.MatchingQuery['matching'];
export type MatchingMember = NonNullable<MatchingResult['users']>[number];
export type MatchVoteResult = Generated.MatchMutation['match'];

export type Group = NonNullable<Generated.GetGroupQuery['getGroup']>;

export type ChatListItem = Generated.ChatsQuery['chats']['items']['nodes'][number];
export type Chat = Generated.ChatQuery['chat'];
export type ChatMember = Chat['members'][number];
export type LastViewedMarker = Generated.NewMessagesForChatQuery['newMessagesForChat']['lastViewed'][number];
export type ChatMessage = Chat['messages']['nodes'][number];
export type MessageAttachment = ChatMessage['attachments'][number];
export type ChatReaction = ChatMessage['reactions'][number];

export type Notif = Generated.NotificationsQuery['notifications']['nodes'][number];

export type FullSpotlight = Generated.SpotlightsFullQuery['spotlights']['nodes'][number];
export type Spotlight = Generated.SpotlightsQuery['spotlights']['nodes'][number];

export type ReceivedGift = NonNullable<Generated.ReceivedGiftsQuery['receivedGifts']>[number];
export type SentGift = NonNullable<Generated.SentGiftsQuery['sentGifts']>[number];
export type FreeSpinResult = Generated.FreeSpinMutation['freeSpin'];

export type ReelComment = Generated.ReelCommentsQuery['reelComments']['nodes'][number];
export type CommentReplies = NonNullable<ReelComment['replies']>;
/** With its author. */
export type Comment = CommentReplies['nodes'][number];

export type Achievement = Generated.AchievementsQuery['achievements'][number];
export type SurveySummary = Generated.PagedSurveysQuery['pagedSurveys']['nodes'][number];
export type Survey = NonNullable<Generated.SurveyQuery['survey']>;

export type LiveStreamData = Generated.GetLiveStreamDataQuery['getLiveStreamData'];
export type LiveComment = LiveStreamData['comments'][number];

export type Destination = Generated.DestinationsQuery['destinations']['nodes'][number];
export type Meet = Generated.GetMeetsQuery['getMeets']['nodes'][number];

export type ReviewUser = NonNullable<Generated.ProfilePhotosForReviewQuery['profilePhotosForReview']>[number];
export type ReviewVideo = NonNullable<Generated.ReelsForReviewQuery['reelsForReview']>[number];
