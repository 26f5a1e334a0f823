/*
 * Builds the documents for the `api-ai` service from their signatures; the video mutation is the
 * only one that is marked with `once` and that selects fields of its answer.
 */
import { ai } from './define';
import { once } from './services';

export const SUGGEST_SNAP_FLIRT = ai.query('suggestSnapFlirt($mode: AI_MODE!, $userId: String!)');
export const CHAT_ASSIST = ai.query('chatAssist($chatId: String!, $message: String!, $mode: AI_MODE)');
export const ANALYZE_PROFILE_IMAGE = ai.query('analyzeProfileImage($mode: AI_MODE)');
export const ANALYZE_ZODIAC = ai.query('analyzeZodiac($mode: AI_MODE, $zodiac: Zodiac!)');
export const AI_PROFILE_DESCRIPTION = ai.query('aiProfileDescription($mode: AI_MODE!)');
export const CREATOMATE_VIDEO = once(ai.mutation('creatomateVideo($args: CMCreateVideoArgs!)', 'id url'));
