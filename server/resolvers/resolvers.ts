import type { Service } from '../../src/api/services';
import type { Resolvers } from '../graphql/resolverTypes';
import { me } from './me';
import { media } from './media';
import { members } from './members';
import { places } from './places';
import { reels } from './reels';
import { sessions } from './sessions';

/** The areas of each service. A root field that none of them answers says so in a GraphQL error. */
export const resolvers: { [Name in Service]: Resolvers<Name>[] } = {
  api: [me, media, members, places, reels],
  'api-ai': [],
  'api-auth': [sessions],
  'api-media': [],
  'api-store': [],
  'api-moderator': [],
};
