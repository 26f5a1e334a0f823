import {
  buildSchema,
  defaultFieldResolver,
  type GraphQLFieldResolver,
  type GraphQLSchema,
  isScalarType,
} from 'graphql';
import type { Service } from '../../src/api/services';
import { resolvers } from '../resolvers/resolvers';
import { typeDefsOf } from '../schema/load';
import { admit } from './access';
import { type Context, Refusal } from './context';

type Executable = { schema: GraphQLSchema; fieldResolver: GraphQLFieldResolver<unknown, Context> };
type AnyResolvers = Record<string, Record<string, (...args: unknown[]) => unknown>>;

const built = new Map<Service, Executable>();

/** A service's schema with its resolvers. It holds no state, and is built when first asked. */
export function executableOf(service: Service) {
  const executable = built.get(service) ?? { schema: schemaOf(service), fieldResolver: resolverOf(service) };
  built.set(service, executable);
  return executable;
}

function schemaOf(service: Service) {
  const schema = buildSchema(typeDefsOf(service), { assumeValid: true });
  const dateTime = schema.getType('DateTime');
  if (isScalarType(dateTime)) dateTime.parseValue = checkedDate;
  return schema;
}

function checkedDate(value: unknown) {
  if (typeof value !== 'string' || Number.isNaN(Date.parse(value))) throw new Refusal('This is not a date.');
  return value;
}

function resolverOf(service: Service): Executable['fieldResolver'] {
  const byField = new Map(
    (resolvers[service] as AnyResolvers[])
      .flatMap((area) => Object.entries(area))
      .flatMap(([type, fields]) =>
        Object.entries(fields).map(([field, resolve]) => [`${type}.${field}`, resolve]),
      ),
  );

  return (record, args, context, info) => {
    const resolve = byField.get(`${info.parentType.name}.${info.fieldName}`);
    const isRoot = !info.path.prev;
    if (!isRoot)
      return resolve ? resolve(record, context, args) : defaultFieldResolver(record, args, context, info);

    admit(context, service, info.fieldName);
    if (!resolve) throw new Refusal(`The stand-in server has no answer for "${info.fieldName}".`);
    return resolve(args, context);
  };
}
