/*
 * Writes a short text on how the caller's zodiac sign goes with another one. Both signs are looked
 * up in a fixed table, their elements are compared by outlook, and the three sentences are joined
 * into one string. Nothing is stored, so the same pair of signs gives the same text again.
 */
import type { Zodiac } from '../../generated/schema';
import { Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';

type Element = 'fire' | 'earth' | 'air' | 'water';

/**
 * Partial lets a schema value have no entry here, so a lookup may give undefined and has to be
 * checked before use.
 */
const signs: Partial<Record<Zodiac, { element: Element; brings: string; likes: string }>> = {
  Aries: { element: 'fire', brings: 'courage', likes: 'a spontaneous race to the next corner' },
  Taurus: { element: 'earth', brings: 'patience', likes: 'a long dinner without a look at the clock' },
  Gemini: { element: 'air', brings: 'curiosity', likes: 'a quiz night with plenty to talk about' },
  Cancer: { element: 'water', brings: 'warmth', likes: 'cooking together at home' },
  Leo: { element: 'fire', brings: 'generosity', likes: 'an evening to dress up for' },
  Virgo: { element: 'earth', brings: 'care for small things', likes: 'a well-planned walk' },
  Libra: { element: 'air', brings: 'charm', likes: 'a gallery, and a coffee after it' },
  Scorpius: { element: 'water', brings: 'depth', likes: 'an honest talk by candlelight' },
  Sagittarius: { element: 'fire', brings: 'a taste for adventure', likes: 'a train to somewhere new' },
  Capricornus: { element: 'earth', brings: 'reliability', likes: 'a hike with a view at its end' },
  Aquarius: { element: 'air', brings: 'fresh ideas', likes: 'something neither of you has tried' },
  Pisces: { element: 'water', brings: 'imagination', likes: 'a concert by the water' },
};

/**
 * The pairs are entered in both directions, so outlook can look up from the caller's side alone:
 * fire finds air, and air finds fire.
 */
const allies = { fire: 'air', air: 'fire', earth: 'water', water: 'earth' };

function outlook(own: Element, other: Element) {
  if (own === other) return `Two ${own} signs understand each other without many words.`;
  // Leo and Libra are fire and air, so they bring out the best in each other; Leo and Virgo are
  // fire and earth, so they keep different paces.
  return allies[own] === other
    ? `Your ${own} and their ${other} bring out the best in each other.`
    : `Your ${own} and their ${other} keep different paces, so give each other time.`;
}

export const zodiac: Resolvers<'api-ai'> = {
  Query: {
    analyzeZodiac({ zodiac: otherSign }, { me }) {
      const ownSign = me.profile.zodiac;
      // Without a sign of their own the caller gets no lookup, and own stays falsy for the check
      // below.
      const [own, other] = [ownSign && signs[ownSign], signs[otherSign]];
      if (!own || !other) throw new Refusal('Please select your zodiac sign first.');
      return [
        `${ownSign} meets ${otherSign}: you bring ${own.brings}, they bring ${other.brings}.`,
        outlook(own.element, other.element),
        `For a first date, suggest ${other.likes}.`,
      ].join(' ');
    },
  },
};
