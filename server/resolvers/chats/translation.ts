/*
 * Answers the translateText query by handing its text to translationOf.
 */
import type { Resolvers } from '../../graphql/resolverTypes';
import { translationOf } from '../../world/chats/foreignTexts';

export const translation: Resolvers<'api-media'> = {
  Query: { translateText: ({ text }) => translationOf(text) },
};
