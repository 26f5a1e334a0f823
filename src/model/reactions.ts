import type { ReactionValue } from '@/api/enums';
import type { Maybe } from './maybe';

/** In the order in which the server counts them. */
export const reactions: readonly { value: ReactionValue; code: string }[] = [
  { value: 'LIKE', code: ':+1:' },
  { value: 'LOVE', code: ':heart:' },
  { value: 'CARE', code: ':hugging_face:' },
  { value: 'HAHA', code: ':rolling_on_the_floor_laughing:' },
  { value: 'WOW', code: ':star-struck:' },
  { value: 'SAD', code: ':cry:' },
  { value: 'ANGRY', code: ':rage:' },
  { value: 'FLIRT', code: ':kissing_heart:' },
];

export const colonEmojiToReactionValue = (code: Maybe<string>): ReactionValue =>
  reactions.find((reaction) => reaction.code === code)?.value ?? 'NO_REACTION';

export const reactionValueToColonEmoji = (value: Maybe<ReactionValue>) =>
  reactions.find((reaction) => reaction.value === value)?.code ?? '';

/** The codes of the reactions that were given at least once. */
export const reactionCountsToColonEmojis = (counts: Maybe<readonly Maybe<number>[]>) =>
  reactions
    .filter((_, position) => (counts?.[position] ?? 0) > 0)
    .map(({ code }) => code)
    .join('');
