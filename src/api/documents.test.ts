/*
 * Checks the app's GraphQL documents against the schemas of the six services, without sending
 * anything. The helpers flatten selections and walk through the objects they reach, and the tests
 * use them to find unknown fields, unused root fields and objects that the cache could not keep
 * apart. Several tests collect the offenders in a list and expect it to be empty, so a failure
 * names them.
 */
import { addTypenameToDocument } from '@apollo/client/utilities';
import { appDocuments } from '@server/schema/appDocuments';
import { typeDefsOf } from '@server/schema/load';
import {
  buildSchema,
  getNamedType,
  getOperationAST,
  isObjectType,
  Kind,
  print,
  validate,
  type DocumentNode,
  type FieldNode,
  type GraphQLObjectType,
  type SelectionNode,
} from 'graphql';
import { createCache } from './cache';
import { MATCHING } from './main/matching';
import { PEOPLE_SEEKING } from './main/people';
import { isOnce, serviceOf, SERVICES } from './services';
import { FREE_SPIN } from './store';

const schemas = new Map(SERVICES.map((service) => [service, buildSchema(typeDefsOf(service))]));

/**
 * `getOperationAST` gives `null` unless a document holds exactly one operation, so documents with
 * only fragments drop out here.
 */
const operations = appDocuments().flatMap((entry) => {
  const operation = getOperationAST(entry.document);
  return operation ? [{ ...entry, operation }] : [];
});

/**
 * `main/chats.ts` gives `api`, and `store.ts` gives `api-store`.
 */
const serviceOfFile = (file: string) => (file.startsWith('main') ? 'api' : `api-${file.replace('.ts', '')}`);

const fragmentsOf = (document: DocumentNode) =>
  document.definitions.filter((definition) => definition.kind === Kind.FRAGMENT_DEFINITION);

/**
 * Lists the fields of one level as if fragments had been written out in place. What is selected
 * inside a field stays in its own `selectionSet`.
 */
function fieldsOf(selections: readonly SelectionNode[], document: DocumentNode): FieldNode[] {
  return selections.flatMap((selection) => {
    if (selection.kind === Kind.FIELD) return selection;
    const fragment =
      selection.kind === Kind.INLINE_FRAGMENT
        ? selection
        : fragmentsOf(document).find(({ name }) => name.value === selection.name.value);
    // A fragment may contain further fragments, hence the recursion. An unknown one adds no
    // fields.
    return fieldsOf(fragment?.selectionSet.selections ?? [], document);
  });
}

/** Every object below `parent` that a selection reaches, with the names of the fields selected on it. */
function objectsBelow(
  parent: GraphQLObjectType,
  fields: FieldNode[],
  document: DocumentNode,
): { type: GraphQLObjectType; selected: string[] }[] {
  return Object.values(parent.getFields()).flatMap((field) => {
    const type = getNamedType(field.type);
    // The same field can be selected both directly and through a fragment. Its parts are pooled:
    // `_id` in one place and `mood` in the other count as one object with both.
    const own = fields
      .filter(({ name }) => name.value === field.name)
      .flatMap(({ selectionSet }) => fieldsOf(selectionSet?.selections ?? [], document));
    // A field that isn't selected ends the walk, which also keeps types that refer to each other
    // from looping forever.
    if (!isObjectType(type) || own.length === 0) return [];
    return [{ type, selected: own.map(({ name }) => name.value) }, ...objectsBelow(type, own, document)];
  });
}

test('each document is accepted by the service of its file, goes there, and is refused by the other five', () => {
  for (const { constant, file, document, operation } of operations) {
    // For `unsent.ts` the file name says nothing about the service, so the one assigned to the
    // document is expected.
    const service = file === 'unsent.ts' ? serviceOf(document) : serviceOfFile(file);
    // Not every schema need have a root type for mutations, so its presence is checked before
    // validating.
    const acceptedBy = [...schemas].filter(
      ([, schema]) => schema.getRootType(operation.operation) && validate(schema, document).length === 0,
    );
    // The service is expected twice, once as the assigned one and once as the only one that
    // accepts the document. A second accepting service would make the list longer and fail the
    // test. The constant is there so that a failure names the document.
    expect([constant, serviceOf(document), ...acceptedBy.map(([name]) => name)]).toEqual([
      constant,
      service,
      service,
    ]);
  }
});

test('each root field of the schemas is asked by a document', () => {
  const asked = operations.flatMap(({ operation, document }) =>
    fieldsOf(operation.selectionSet.selections, document).map(({ name }) => name.value),
  );
  const offered = [...schemas.values()].flatMap((schema) =>
    Object.keys({ ...schema.getQueryType()?.getFields(), ...schema.getMutationType()?.getFields() }),
  );
  // `_empty` is the one root field that goes unasked. Names are not made unique, so a second
  // schema offering it would fail this too.
  expect(offered.filter((name) => !asked.includes(name))).toEqual(['_empty']);
});

test('no two operations share a name', () => {
  const names = operations.map(({ operation }) => operation.name?.value);
  // `indexOf` finds the first occurrence, so only repetitions remain: `a, b, a` leaves `a`.
  expect(names.filter((name, index) => names.indexOf(name) !== index)).toEqual([]);
});

test('a fragment that is reached in several ways is sent once', () => {
  const names = fragmentsOf(MATCHING).map(({ name }) => name.value);
  expect(names.sort()).toEqual([
    'PhotoFragment',
    'ReelFragment',
    'UserDataFull',
    'UserReelFragment',
    'VideoFragment',
  ]);
});

test('every object is selected with its id, or else whole, so that no answer takes fields from another', () => {
  const cache = createCache();
  const partial = operations.flatMap(({ constant, operation, document }) => {
    const root = schemas.get(serviceOf(document))?.getRootType(operation.operation);
    const objects = root
      ? objectsBelow(root, fieldsOf(operation.selectionSet.selections, document), document)
      : [];
    return objects.flatMap(({ type, selected }) => {
      // The values don't matter, only which fields are there: the cache can name a record only
      // when its key fields are among those selected. Using the app's own cache means that special
      // keys count too, such as `chatId` for `ChatListItem`.
      const record = { ...Object.fromEntries(selected.map((name) => [name, '1'])), __typename: type.name };
      const missing = Object.keys(type.getFields()).filter((name) => !selected.includes(name));
      // An object without an identity passes only if nothing is missing. Otherwise each field left
      // out is reported, for instance as `CONSTANT: Type.field`.
      return cache.identify(record) ? [] : missing.map((name) => `${constant}: ${type.name}.${name}`);
    });
  });
  expect(partial).toEqual([]);
});

test('a paged query hands on its own variables and wraps page and limit', () => {
  // The printer breaks long argument lists over several lines. Collapsing the white space leaves
  // single spaces, which is why the expected text has one after the bracket.
  expect(print(PEOPLE_SEEKING).replace(/\s+/g, ' ')).toContain(
    'query peopleSeeking($hereTo: HereTo!, $page: Int!, $limit: Int!) { peopleSeeking( hereTo: $hereTo ' +
      'paging: {type: "page", pageArgs: {page: $page, limit: $limit}} ) { paging { ...PagingData }',
  );
});

test('the copy that the client makes of a document keeps its service and its mark', () => {
  // `addTypenameToDocument` returns a new document, so anything tied only to the identity of the
  // original would be lost.
  const copy = addTypenameToDocument(FREE_SPIN);
  expect([serviceOf(copy), isOnce(copy)]).toEqual(['api-store', true]);
});

test.each([
  ['spends or earns at the store', /^store/, /./, true],
  ['opens an upload', /./, /^UPLOAD_/, true],
  ['creates an account', /./, /^INIT_|^START_SIGNUP/, true],
  ['spends a captcha or sends a mail', /./, /^(LOGIN|SET_EMAIL_AUTH|RESET_PASSWORD)$/, true],
  ['gives a gift', /./, /^SEND_.*GIFT$/, true],
  ['undoes itself', /./, /^(SET_MOOD|REACT_TO_COMMENT)$/, true],
  ['posts a call request', /./, /^GET_STREAMIO_CALLDATA$/, true],
  ['carries a clientId', /./, /^SEND_MESSAGE_/, false],
  ['votes, blocks, deletes or signs out', /./, /^(MATCH|ADD_BLOCK|DELETE_.*|REMOVE_.*|LOGOUT)$/, false],
])('whether an operation that %s is sent only once', (_, files, constants, expected) => {
  const matching = operations.filter(({ file, constant }) => files.test(file) && constants.test(constant));
  // Without this check, a pattern that matches nothing after a constant is renamed would let the
  // test pass unnoticed.
  expect(matching).not.toEqual([]);
  expect(
    matching.filter(({ document }) => isOnce(document) !== expected).map(({ constant }) => constant),
  ).toEqual([]);
});
