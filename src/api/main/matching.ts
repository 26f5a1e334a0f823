/*
 * Defines the operations behind voting on people: fetching candidates, casting a vote, and listing
 * or counting the results.
 */
import { main } from '@/api/define';
import { cards, likeStreak, travelPlan, voicePrompt } from '@/api/selections';

/**
 * Selected with the candidates and again with each vote, so the remaining votes and the streak can
 * be refreshed from the vote's own answer.
 */
const allowances = `yesVotesLeft hotLikes hotLikesDate boostOfferExpireDate streak { ${likeStreak} }`;

/**
 * Written out because both variables go inside one input object. $skipUserIds may be an empty list
 * but not null, and neither may its entries.
 */
export const MATCHING = main.customQuery(`matching($amount: Int!, $skipUserIds: [String!]!) {
  matching(input: { amount: $amount, skipUserIds: $skipUserIds }) {
    ${allowances}
    users {
      ...UserDataFull
      latestReel { ...ReelFragment }
      photos { ...PhotoFragment }
      videos { ...VideoFragment }
      voicePrompts { ${voicePrompt} }
      travelPlans { ${travelPlan} }
    }
  }
}`);

export const MATCH = main.mutation(
  'match($userId: String!, $value: Boolean!, $hotLike: Boolean)',
  `isMatch user { _id } ${allowances}`,
);
export const IS_MATCH = main.query(
  'isMatch($userId: String!)',
  'hasVoted userId meVote userVote match userHasVoted numberOfVotes',
);
export const CLEAR_ALL_NO_VOTES = main.mutation('clearAllNoVotes');
export const SET_GENDER_TO_MAN = main.mutation('setGenderToMan($userId: String!)');

/**
 * Passes input where most paged lists pass paging; the two are not interchangeable.
 */
export const UNHANDLED_MATCHES = main.pagedQuery('unhandledMatches', 'input', cards);
export const UNHANDLED_MATCHES_COUNT = main.query('unhandledMatchesCount');
export const YES_MATCHES = main.pagedQuery('yesMatches', 'input', cards);
export const LIKES_YOU_COUNT = main.query('likesYouCount');
