/*
 * Answers a draft message with a fixed opening chosen by mode and a tip chosen by the draft's
 * length and question marks. Nothing is stored, and the chat's messages are not read.
 */
import type { Resolvers } from '../../graphql/resolverTypes';
import { askedChat } from './chats';

const openings = {
  FEMININE: 'That is a sweet start, and it sounds like you.',
  FLIRTY: 'Ooh, there is a spark in this one. Let it show a little more.',
  FUN: 'Nice one! Now give it a bit of confetti.',
  IRONIC: 'A message, in a chat. Daring. It might even work.',
  MASCULINE: 'Straight and to the point. Good.',
  POETIC: 'Your words are a small boat; give them some wind.',
  PROFESSIONAL: 'The draft is clear, and one revision would strengthen it.',
  SERIOUS: 'You say what you mean, and that builds trust.',
};

function tipFor(message: string) {
  // A blank draft splits into one empty string, so it counts as one word and gets the tip for
  // short texts.
  const words = message.trim().split(/\s+/).length;
  if (words < 4) return 'It is very short. Add something that you noticed on their profile.';
  if (words > 40) return 'It is rather long. Keep the best sentence, and save the rest for later.';
  return message.includes('?')
    ? 'A question makes answering easy. Give your own answer to it, too.'
    : 'End with a question, so that there is something to answer.';
}

export const chatCoach: Resolvers<'api-ai'> = {
  Query: {
    chatAssist({ chatId, message, mode }, context) {
      // The result is not needed; the call refuses chats that are not the asker's.
      askedChat(context, chatId);
      // Without a mode, the FUN opening is used.
      return `${openings[mode ?? 'FUN']} ${tipFor(message)}`;
    },
  },
};
