/*
 * Holds the app's GraphQL documents against the resolvers: the app's code has to use a document,
 * and its first root field has to be answered by one of the areas of its service. The queries
 * among them are then sent to a test server, with one common set of variables drawn from its
 * world, and have to bring back something. Lists of field names say which reads are skipped and
 * which may come back empty.
 */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { type DocumentNode, getOperationAST, Kind, parse } from 'graphql';
import { serviceOf } from '../../src/api/services';
import { appDocuments } from '../schema/appDocuments';
import { serverForTests } from '../testKit';
import { chatBetween } from '../world/chats/chats';
import { resolvers } from './resolvers';

const server = serverForTests();

/** Reads that need more than the seeded world: a sign-up, a stream or a call, a text to work on. */
const unseeded = [
  'validateSignupPhotos',
  'getLiveStreamData',
  'currentLiveViewers',
  'getStreamIoCallData',
  'translateText',
  'suggestSnapFlirt',
  'chatAssist',
  'analyzeProfileImage',
  'aiProfileDescription',
];

/** A fresh world has none of these for Maya. */
const emptyAtFirst = ['groupAds', 'meVideos', 'meMatchVideo', 'meVoicePrompts'];

/**
 * Only the first root field counts, so a document with several is judged by that one alone.
 */
function fieldOf(document: DocumentNode) {
  const root = getOperationAST(document)?.selectionSet.selections[0];
  return root?.kind === Kind.FIELD ? root.name.value : '';
}

/**
 * The areas of a service share out its root fields, so it is enough that one of them holds the
 * field.
 */
const isAnswered = (document: DocumentNode) =>
  resolvers[serviceOf(document)].some(
    ({ Query, Mutation }) => fieldOf(document) in { ...Query, ...Mutation },
  );

/** A value for every variable that a read declares, as Maya's app could send it. */
function variables() {
  const { world } = server;
  const [maya, jonas] = [server.member('maya'), server.member('jonas')];
  // This picks a reply to a comment, not a comment on the reel itself. Its rootId then serves as
  // reelId and its parentId as commentId, so the reel has a comment and that comment has a reply
  // to find.
  const comment = world.comments.findLast(({ parentId, rootId }) => parentId !== rootId);
  return {
    ...{
      page: 1,
      limit: 20,
      amount: 10,
      repliesPage: 1,
      repliesLimit: 3,
      skipUserIds: [],
      args: { skipReelIds: [] },
    },
    ...{
      hereTo: 'DATE',
      interest: 'MUSIC',
      zodiac: 'Leo',
      commentType: 'REEL',
      text: 'ber',
      lat: '52.5',
      lng: '13.4',
    },
    paging: { type: 'page', pageArgs: { page: 1, limit: 20 } },
    lastMessageDate: new Date(0),
    username: jonas.username,
    userId: jonas._id,
    chatId: chatBetween(world, maya, jonas)._id,
    messageId: world.messages.find(({ attachments }) => attachments.length > 0)?._id,
    reelId: comment?.rootId,
    commentId: comment?.parentId,
    groupId: world.groups[0]?._id,
    surveyId: world.surveys[0]?._id,
    destinationId: world.destinations.find(({ userId }) => userId === maya._id)?._id,
    meetId: world.meets.find(({ userId }) => userId === maya._id)?._id,
  };
}

/**
 * getOperationAST gives null for a document made of fragments alone, which cannot be sent by
 * itself.
 */
const operations = appDocuments().filter(({ document }) => getOperationAST(document));
const sent = operations.filter(({ file }) => file !== 'unsent.ts');
const constantsOf = (documents: typeof operations) => documents.map(({ constant }) => constant);

/** Every upper-case name in the code that members run, the documents' own files apart. */
function namesInApp() {
  const folder = join(__dirname, '../../src');
  // The documents' own folder has to stay out: a constant occurs there where it is declared, so
  // the search would call it used in any case. The paths are relative to the folder, which is why
  // ^ matches at its top level.
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !/^(api|shell.kit)\b|\.test\./.test(file),
  );
  const code = files.map((file) => readFileSync(join(folder, file), 'utf8')).join('\n');
  return new Set(code.match(/\b[A-Z_]+\b/g));
}

test('the app uses every document, but for those of unsent.ts', () => {
  const names = namesInApp();
  // Comparing the leftover names with an empty list makes a failure print the constants concerned.
  assert.deepEqual(constantsOf(sent.filter(({ constant }) => !names.has(constant))), []);
});

test('every document that the app sends has an answer', () => {
  assert.deepEqual(constantsOf(sent.filter(({ document }) => !isAnswered(document))), []);
});

test('every read that the seeded world can answer finds something', async (t) => {
  const seeded = sent.filter(
    ({ document }) =>
      getOperationAST(document)?.operation === 'query' && !unseeded.includes(fieldOf(document)),
  );
  for (const { constant, document } of seeded) {
    await t.test(constant, async () => {
      const field = fieldOf(document);
      const { photos, videos } = server.world;
      // The field 'video' is asked for a video of the match album, other fields get the first
      // photo's uploadId.
      const uploadId = (field === 'video' ? videos.find(({ album }) => album === 'match') : photos[0])
        ?.uploadId;
      const client = server.as(serviceOf(document) === 'api-moderator' ? 'morgan' : 'maya');
      // GraphQL reads only the variables that a document declares, so the same full set can go
      // along with every query.
      const { data, errors } = await (await client.post(document, { ...variables(), uploadId })).json();
      assert.equal(errors, undefined);

      const answer = data[field]?.nodes ?? data[field]?.users ?? data[field];
      // An object without a length passes, while null or an empty list fails. For the fields in
      // emptyAtFirst, the absence of errors is enough.
      if (!emptyAtFirst.includes(field)) assert.ok(answer && answer.length !== 0, 'The answer is empty.');
    });
  }
});

test('a root field without a resolver says so', async (t) => {
  // The array is emptied in place because the server answers from the same object. The after hook
  // puts the areas back even when an assertion fails.
  const areas = resolvers['api-store'].splice(0);
  t.after(() => resolvers['api-store'].push(...areas));
  const response = await server.as('maya').post(parse('mutation { addSpotlight }'), {}, 'api-store');
  assert.match((await response.json()).errors[0].message, /no answer for "addSpotlight"/);
});
