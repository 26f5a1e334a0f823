/*
 * Defines travel destinations and meets, with the lists of people connected to each. Lists of
 * people use the shared cards selection, while destinations and meets select a location along with
 * their own details.
 */
import { main } from '@/api/define';
import { cards, location } from '@/api/selections';
import { once } from '@/api/services';

/**
 * $userId and $date may be omitted, but $paging may not. The paging object is declared as a
 * variable here, so the caller passes it whole.
 */
export const MY_DESTINATIONS = main.query(
  'destinations($userId: String, $date: DateTime, $paging: PagingArgs!)',
  `paging { ...PagingData }
  nodes { _id createdAt fromDate toDate description audience push email location { ${location} } }`,
);
export const PEOPLE_AT_DESTINATION = main.pagedQuery(
  'peopleAtDestination($destinationId: String!)',
  'paging',
  cards,
);
export const PEOPLE_VISITING_DESTINATION = main.pagedQuery(
  'peopleVisitingDestination($destinationId: String!)',
  'paging',
  cards,
);
export const ADD_DESTINATION = once(main.mutation('addDestination($input: DestinationInput!)'));
/**
 * Takes the same DestinationInput as ADD_DESTINATION, with the id as a separate variable.
 */
export const EDIT_DESTINATION = main.mutation(
  'editDestination($destinationId: String!, $input: DestinationInput!)',
);
export const REMOVE_DESTINATION = main.mutation('removeDestination($destinationId: String!)');

/**
 * Passes input rather than paging, unlike the other paged lists here.
 */
export const GET_MEETS = main.pagedQuery(
  'getMeets',
  'input',
  `nodes {
    _id when type text interestedCount isInterested
    user { ...UserCardFragment }
    location { ${location} }
  }`,
);
/**
 * Fetches the people behind the interestedCount that GET_MEETS reports for a meet.
 */
export const INTERESTED_MEET_USERS = main.pagedQuery(
  'interestedMeetUsers($meetId: String!)',
  'paging',
  cards,
);
export const ADD_MEET = once(main.mutation('addMeet($input: AddMeetInput!)'));
export const DELETE_MEET = main.mutation('deleteMeet($meetId: String!)');
export const INTERESTED_MEET = once(main.mutation('interestedMeet($meetId: String!)'));
