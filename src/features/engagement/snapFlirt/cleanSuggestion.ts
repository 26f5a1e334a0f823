import { EMOJI_SEQUENCE } from '@/model/text/emojiSequence';

/** The AI likes to put its line in quotes and to adorn it. */
export const cleanSuggestion = (text: string) => text.replace(/^"|"$/g, '').replace(EMOJI_SEQUENCE, '');
