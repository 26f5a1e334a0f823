/*
 * Tests the rules of the client's cache with answers made from the real schemas. `receive` runs a
 * document against the schema of its service, writes the result to the cache and returns a
 * function that reads it back. Reading later shows what other answers have done to the first one
 * in the meantime. The cache is shared by the calls within a test and made anew before each test.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { addTypenameToDocument } from '@apollo/client/utilities';
import { typeDefsOf } from '@server/schema/load';
import {
  buildSchema,
  executeSync,
  getNullableType,
  isEnumType,
  isListType,
  type GraphQLOutputType,
} from 'graphql';
import { createCache } from './cache';
import { CHATS, RECENT_CONTACTS } from './main/chats';
import { ME } from './main/me';
import { USER } from './main/members';
import { GET_REEL_STATUS, REEL } from './main/reels';
import { USER_VIDEOS } from './main/uploads';
import { PROFILE_PHOTOS_FOR_REVIEW } from './moderator';
import { serviceOf } from './services';

const scalars: Record<string, unknown> = {
  Boolean: false,
  Int: 1,
  Float: 1,
  String: 'text',
  DateTime: 'date',
};

/**
 * An object becomes `{}`, and the resolver in `receive` then fills its fields one at a time. A
 * list gets exactly one item, so a list of objects becomes `[{}]`. A scalar that is missing from
 * the table would also come out as `{}`, so a new one needs an entry.
 */
function sampleOf(declared: GraphQLOutputType): unknown {
  const type = getNullableType(declared);
  if (isListType(type)) return [sampleOf(type.ofType)];
  return isEnumType(type) ? type.getValues()[0]?.value : (scalars[type.name] ?? {});
}

let cache = createCache();
beforeEach(() => {
  cache = createCache();
});

/** Lets an answer arrive: the values given, and a sample for every other field. Returns its reader. */
function receive<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  rootValue = {},
) {
  // The cache identifies records by `__typename`, so the answer has to contain it for every
  // object.
  const query = addTypenameToDocument(document);
  const { data, errors } = executeSync({
    schema: buildSchema(typeDefsOf(serviceOf(document))),
    document: query,
    variableValues: variables,
    rootValue,
    // `??` keeps a given `false` or `0`, but a given `null` is replaced by a sample.
    fieldResolver: (source, _args, _context, { fieldName, returnType }) =>
      source[fieldName] ?? sampleOf(returnType),
  });
  expect(errors).toBeUndefined();
  cache.writeQuery<unknown>({ query, variables, data });
  return () => cache.readQuery<Data>({ query, variables });
}

const chats = (chatId: string) => ({ chats: { items: { nodes: [{ chatId }] } } });

test('the second page of the chat list leaves the first in place', () => {
  // Both pages are written before either is read, so a second page that replaced the first would
  // show.
  const pages = [1, 2].map((page) => receive(CHATS, { page, limit: 20 }, chats(`chat ${page}`)));
  expect(pages.map((read) => read()?.chats.items.nodes[0]?.chatId)).toEqual(['chat 1', 'chat 2']);
});

test('a shorter answer under the same root field takes nothing from a longer one', () => {
  const longer = [
    receive(CHATS, { page: 1, limit: 20 }),
    receive(REEL, { reelId: 'r' }),
    receive(USER, { username: 'ada' }),
  ];
  receive(RECENT_CONTACTS, { page: 1, limit: 20 });
  receive(GET_REEL_STATUS, { reelId: 'r' });
  receive(USER_VIDEOS, { username: 'ada' });
  // Reading gives `null` as soon as one selected field is missing, so a field lost to a shorter
  // answer shows up here.
  expect(longer.map((read) => read())).not.toContain(null);
});

test('the own member is one record, however it was asked for', () => {
  const readMe = receive(ME, { currentAppVersion: '1.0.0' }, { me: { _id: 'ada', mood: ':sleeping:' } });
  receive(ME, {}, { me: { _id: 'ada', account: { credits: 500 } } });
  receive(USER, { username: 'ada' }, { user: { _id: 'ada', mood: ':heart:' } });
  // The mood comes from the last answer and the credits from the second, yet both are read through
  // the first query.
  expect(readMe()?.me).toMatchObject({ mood: ':heart:', account: { credits: 500 } });
});

test('the items of a review queue stay records of their own', () => {
  const read = receive(
    PROFILE_PHOTOS_FOR_REVIEW,
    {},
    { profilePhotosForReview: [{ _id: 'a' }, { _id: 'b' }] },
  );
  // If the two items were merged into one record, both places would read the same id.
  expect(read()?.profilePhotosForReview?.map(({ _id }) => _id)).toEqual(['a', 'b']);
});

test.each(['profilePhotosForReview', 'publicPhotosForReview', 'publicVideosForReview', 'reelsForReview'])(
  'all objects of a type named %s share one identity',
  (__typename) => {
    // The ids differ, but with empty `keyFields` they play no part in the identity.
    expect(cache.identify({ __typename, _id: 'a' })).toBe(cache.identify({ __typename, _id: 'b' }));
  },
);
