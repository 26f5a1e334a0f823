/*
 * Writes a profile description from fixed sentences and the member's own interests, without any
 * model behind it. The mode picks the opening, and a count of earlier requests turns the
 * interests, middles and endings, so that asking again gives a different text.
 */
import { Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import type { Member } from '../../world/members';

// All in characters that the app's text editor accepts.
const openings = {
  FEMININE: (likes: string) => `Soft heart, bright laugh, and happiest around ${likes}. :cherry_blossom:`,
  FLIRTY: (likes: string) => `I fall for ${likes}, and you might just be next. :wink:`,
  FUN: (likes: string) => `Powered by snacks, bad puns and a lot of ${likes}! :tada:`,
  IRONIC: (likes: string) => `I like ${likes}, which surely nobody here has ever said before.`,
  MASCULINE: (likes: string) => `I keep my word and keep it simple. My time goes to ${likes}.`,
  POETIC: (likes: string) => `My days are woven from ${likes}, with one thread left loose for you.`,
  PROFESSIONAL: (likes: string) => `Reliable and curious, with a long record in ${likes}.`,
  SERIOUS: (likes: string) => `I care about honesty, and I make time for ${likes}.`,
};

const middles = [
  'Friends say I ask good questions and remember the answers.',
  'My best days start without a plan.',
  'I would take a long talk over a loud room.',
  'There is always something new that I want to try.',
];

const endings = [
  'Tell me what you could talk about for hours.',
  'Say hello, and we will take it from there.',
  'What made you smile this week?',
  'Show me your favourite corner of town.',
  'The first coffee is on me.',
];

/**
 * Keyed by the member object itself, so an entry does not keep a member in memory, and the count
 * is not part of the member's data.
 */
const timesAsked = new WeakMap<Member, number>();

/**
 * Wraps around the end of the list: with four texts, turn 5 gives index 1. An empty list gives
 * undefined.
 */
export const inTurn = (texts: string[], turn: number) => texts[turn % texts.length];
/**
 * Turns a constant into running text: `BOARD_GAMES` becomes `board games`.
 */
export const inWords = (interest: string) => interest.toLowerCase().replaceAll('_', ' ');

export const descriptionCoach: Resolvers<'api-ai'> = {
  Query: {
    aiProfileDescription({ mode }, { me }) {
      const interests = me.profile.interests.map(inWords);
      // The opening names three interests. With fewer, the wrap-around would name one of them
      // twice.
      if (interests.length < 3)
        throw new Refusal('You need to select at least 3 interests to use this feature.');

      const turn = timesAsked.get(me) ?? 0;
      // Counted only after the check above, so a refused request does not use up a turn.
      timesAsked.set(me, turn + 1);
      // With four interests, turn 3 takes indexes 3, 0 and 1.
      const [first, second, third] = [0, 1, 2].map((step) => inTurn(interests, turn + step));
      const opening = openings[mode](`${first}, ${second} and ${third}`);
      // Four middles and five endings share no common factor, so a pair comes back only after 20
      // turns.
      return `${opening} ${inTurn(middles, turn)} ${inTurn(endings, turn)}`;
    },
  },
};
