// Checks every document against the schema of its service, then writes the types of the app and the server.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { codegen } from '@graphql-codegen/core';
import * as schemaPlugin from '@graphql-codegen/typescript';
import * as operationsPlugin from '@graphql-codegen/typescript-operations';
import { makeExecutableSchema } from '@graphql-tools/schema';
import * as graphql from 'graphql';
import german from './server/lang/de.json';
import { appDocuments } from './server/schema/appDocuments';
import { typeDefsOf } from './server/schema/load';
import { serviceOf, SERVICES } from './src/api/services';

const { Kind } = graphql;
const schemas = new Map(SERVICES.map((service) => [service, graphql.buildSchema(typeDefsOf(service))]));
// A type's name means the same in every service, so one joined schema gives each type once.
const joined = makeExecutableSchema({ typeDefs: SERVICES.map(typeDefsOf) });
const documents = appDocuments();
const definitions = [...new Set(documents.flatMap(({ document }) => document.definitions))];

const config = {
  scalars: { DateTime: 'string', AffiliateLinkCategory: 'string', ShopProductCategory: 'string' },
  useTypeImports: true,
  skipTypename: true,
  dedupeOperationSuffix: true,
  arrayInputCoercion: false,
  enumsAsConst: true,
};

const capitalised = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);
const block = (head: string, rows: string[]) => `${head} {\n${rows.join('\n').replace(/^/gm, '  ')}\n}\n`;

function faults() {
  // A fragment's own document holds no operation that uses it.
  const rules = graphql.specifiedRules.filter((rule) => rule !== graphql.NoUnusedFragmentsRule);
  return documents.flatMap(({ constant, file, document }) =>
    graphql
      .validate(schemas.get(serviceOf(document)) ?? joined, document, rules)
      .map(({ message }) => `src/api/${file}: ${constant}: ${message}`),
  );
}

function generate(plugin: typeof schemaPlugin | typeof operationsPlugin, options = {}) {
  return codegen({
    filename: 'types.ts',
    schema: graphql.parse(graphql.printSchema(joined)),
    schemaAst: joined,
    documents: [{ document: { kind: Kind.DOCUMENT, definitions } }],
    config: { ...config, ...options },
    plugins: [{ plugin: {} }],
    pluginMap: { plugin },
  });
}

/** The tables in which a document finds its types by its name. */
function documentTables() {
  const operations = definitions
    .filter((definition) => definition.kind === Kind.OPERATION_DEFINITION)
    .map(({ name, operation }) => {
      const type = capitalised(name?.value ?? '') + capitalised(operation);
      return `${name?.value}: { answer: ${type}; variables: ${type}Variables };`;
    });
  const fragments = definitions
    .filter((definition) => definition.kind === Kind.FRAGMENT_DEFINITION)
    .map(({ name }) => `${name.value}: ${name.value.replace(/(Fragment)?$/, 'Fragment')};`);
  return block('export interface Operations', operations) + block('export interface Fragments', fragments);
}

/** For the resolvers: the arguments and the answer of each root field, by service. */
function rootFieldTable() {
  const rootType = (type: graphql.GraphQLObjectType) =>
    block(
      `${type.name}:`,
      Object.values(type.getFields()).map(({ name, args }) => {
        const argsType = args.length > 0 ? `${type.name}${capitalised(name)}Args` : 'Record<string, never>';
        return `${name}: { args: ${argsType}; answer: ${type.name}['${name}'] };`;
      }),
    );
  const services = [...schemas].map(([service, schema]) =>
    block(
      `'${service}':`,
      [schema.getQueryType(), schema.getMutationType()].filter((type) => !!type).map(rootType),
    ),
  );
  return block('export interface RootFields', services);
}

/** Every text that the app may show, by its English. */
const textKeys = () =>
  `export type TextKey =${Object.keys(german)
    .map((key) => `\n  | ${JSON.stringify(key)}`)
    .join('')};\n`;

function write(file: string, ...parts: string[]) {
  const path = join(__dirname, file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, ['// Written by `npm run gen`.', ...parts].join('\n'));
}

async function run() {
  write('src/api/generated/enums.ts', await generate(schemaPlugin, { onlyEnums: true }));
  write('src/api/generated/types.ts', await generate(operationsPlugin), documentTables());
  write('src/api/generated/texts.ts', textKeys());
  write('server/generated/schema.ts', await generate(schemaPlugin), rootFieldTable());
}

const found = faults();
if (found.length > 0) {
  console.error(found.join('\n'));
  process.exitCode = 1;
} else {
  void run();
}
