/*
 * Defines the paged lists of people, which differ in name and sometimes in one filter variable. A
 * small helper gives nearly all of them the same cards and distance limit, so a change to it
 * reaches every list built through it.
 */
import { main } from '@/api/define';
import { cards } from '@/api/selections';

/**
 * The type parameter keeps the literal text of the signature. With a plain string type, pagedQuery
 * would no longer receive the exact name and variables as a type.
 */
const peopleList = <Signature extends string>(signature: Signature) =>
  main.pagedQuery(signature, 'paging', `${cards} maxDistanceInMeters`);

export const NEARBY_PEOPLE = peopleList('nearbyPeople');
export const TOP_PICKS = peopleList('topPicks');
export const TOP_RATED = peopleList('topRated');
export const NEW_PEOPLE_VIP = peopleList('newPeopleVip');
export const POPULAR_PEOPLE_VIP = peopleList('popularPeopleVip');
export const ACTIVE_PEOPLE_VIP = peopleList('activePeopleVip');
export const CHATTY_MEMBERS_VIP = peopleList('chattyMembersVip');
export const MATCHING_MEMBERS_VIP = peopleList('matchingMembersVip');
export const NEGATIVE_VOTE_PEOPLE = peopleList('negativeVotePeople');
export const GET_AI_COACHES = peopleList('getAiCoaches');
export const MEMBERS_WITH_VOICE_RECORDINGS = peopleList('membersWithVoiceRecordings');
export const MEMBERS_WITH_TRAVEL_PLANS = peopleList('membersWithTravelPlans');
export const MEMBERS_WITH_PRIVATE_PHOTOS = peopleList('membersWithPrivatePhotos');
export const MEMBERS_WITH_PRIVATE_VIDEOS = peopleList('membersWithPrivateVideos');
export const MEMBERS_WITH_VERIFIED_PHOTO = peopleList('membersWithVerifiedPhoto');
/**
 * Extra variables go into the signature text. This one and the two below are non-null, so a call
 * has to supply them.
 */
export const PEOPLE_SEEKING = peopleList('peopleSeeking($hereTo: HereTo!)');
export const PEOPLE_WITH_INTEREST = peopleList('peopleWithInterest($interest: Interest!)');
export const PEOPLE_WITH_ZODIAC = peopleList('peopleWithZodiac($zodiac: Zodiac!)');

// The one list that answers no distance limit.
export const MEMBERS_WITH_MATCH_VIDEO = main.pagedQuery('membersWithMatchVideo', 'paging', cards);
