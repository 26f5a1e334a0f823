import { type GraphQLFieldResolver, isListType, isNonNullType } from 'graphql';
import type { Context } from './context';

type Resolver = GraphQLFieldResolver<unknown, Context>;

/** Does the same work, but answers the least that the schema allows. */
export const thinned =
  (resolve: Resolver): Resolver =>
  async (record, args, context, info) => {
    const value = await resolve(record, args, context, info);
    if (!isNonNullType(info.returnType)) return null;
    return isListType(info.returnType.ofType) ? [] : value;
  };
