/*
 * Defines the operations for achievements, surveys and snap flirts, pairing what a member can read
 * with the mutation that claims, submits or sends.
 */
import { main } from '@/api/define';
import { once } from '@/api/services';

export const ACHIEVEMENTS = main.query(
  'achievements',
  'achievementId title text rewardCredits completed rewardClaimedDate',
);
export const CLAIM_ACHIEVEMENT = once(main.mutation('claimAchievement($achievementId: AchievementId!)'));

/**
 * Lists summaries with a question count only; the questions themselves come from SURVEY, one
 * survey at a time.
 */
export const PAGED_SURVEYS = main.pagedQuery('pagedSurveys', 'paging', 'nodes { ...SurveySummary }');
export const SURVEY = main.query(
  'survey($surveyId: String!)',
  `_id title description rewardType rewardAmount questions { text type timer choices }`,
);
/**
 * $timeMs may be left out, while $args is required.
 */
export const SUBMIT_SURVEY = once(main.mutation('submitSurvey($args: SubmitSurveyArgs!, $timeMs: Int)'));

export const GET_SNAP_FLIRT = main.query('getSnapFlirt', '...UserListFragment');
export const SEND_SNAP_FLIRT = once(main.mutation('sendSnapFlirt($userId: String!, $message: String!)'));
