import type { Resolvers } from '../../graphql/resolverTypes';
import type { Member } from '../../world/members';
import { inTurn, inWords } from '../people/descriptionCoach';
import { reachableMember } from '../people/members';

/** Like a real model's, some come in quotes or with emoji. */
const flirts = (name: string, likes: string, town: string) => [
  `"Hi ${name}! I hear you are into ${likes}. Care to win me over?😉"`,
  `The map flew me all the way to ${town}, and now I see why. Hello, ${name}!`,
  `"${name}, what is the best place in ${town} for a first date?"`,
  `A soft spot for ${likes}, and that smile? Not fair, ${name}. 💘`,
];

const timesAsked = new WeakMap<Member, number>();

export const snapFlirtCoach: Resolvers<'api-ai'> = {
  Query: {
    suggestSnapFlirt({ userId }, context) {
      const { username, profile } = reachableMember(context, userId);
      const turn = timesAsked.get(context.me) ?? 0;
      timesAsked.set(context.me, turn + 1);
      const mentionable = profile.interests.filter((interest) => interest !== 'SEX');
      const likes = inWords(inTurn(mentionable, turn) ?? 'surprises');
      return inTurn(
        flirts(profile.firstName ?? username, likes, profile.location?.city ?? 'your town'),
        turn,
      );
    },
  },
};
