import { type DocumentNode, execute, getOperationAST, GraphQLError, Kind, parse, validate } from 'graphql';
import { type Service, SERVICES } from '../../src/api/services';
import { type Call, HttpError, isRecord, json, readJson, type Reply, type Route, text } from '../http/route';
import { createContext, Refusal } from './context';
import { executableOf } from './services';
import { thinned } from './thin';

type Operation = { document: DocumentNode; operationName?: string; variables: Record<string, unknown> };

async function readOperation({ request }: Call): Promise<Operation> {
  const body = await readJson(request);
  if (!isRecord(body) || typeof body.query !== 'string') throw new HttpError(400, 'The body holds no query.');
  try {
    return {
      document: parse(body.query),
      operationName: typeof body.operationName === 'string' ? body.operationName : undefined,
      variables: isRecord(body.variables) ? body.variables : {},
    };
  } catch (error) {
    throw error instanceof GraphQLError ? new HttpError(400, error.message) : error;
  }
}

function namesOf({ document, operationName }: Operation) {
  const definition = getOperationAST(document, operationName);
  const root = definition?.selectionSet.selections.find((selection) => selection.kind === Kind.FIELD);
  const field = root?.name.value ?? '';
  return { kind: definition?.operation ?? '', field, operationName: definition?.name?.value ?? field };
}

async function carryOut(
  service: Service,
  operation: Operation,
  { world, request, url }: Call,
  thin: boolean,
) {
  const { document, operationName, variables: variableValues } = operation;
  const { schema, fieldResolver } = executableOf(service);
  const invalid = validate(schema, document);
  if (invalid.length > 0) return json({ errors: invalid });

  const contextValue = createContext(world, request, url.origin);
  const result = await execute({
    schema,
    fieldResolver: thin ? thinned(fieldResolver) : fieldResolver,
    document,
    operationName,
    variableValues,
    contextValue,
  });
  for (const { originalError, path } of result.errors ?? []) {
    if (originalError instanceof HttpError) return text(originalError.message, originalError.status);
    if (path && !(originalError instanceof Refusal))
      console.error('[stand-in]', path.join('.'), originalError);
  }
  return json(result);
}

async function answer(service: Service, call: Call): Promise<Reply> {
  const operation = await readOperation(call);
  const { kind, ...names } = namesOf(operation);
  const { authorization } = call.request.headers;
  const mishap = call.traffic.receive(
    { service, ...names, variables: operation.variables, authorization },
    kind,
  );
  if (mishap?.kind === 'error') return json({ data: null, errors: [{ message: mishap.message }] });
  if (mishap?.kind === 'status') return text(mishap.text ?? 'Failed as the control asked.', mishap.status);

  const reply = await carryOut(service, operation, call, mishap?.kind === 'thin');
  if (mishap?.kind === 'lag') await call.traffic.hold(mishap);
  return { ...reply, lost: mishap?.kind === 'lose' };
}

export const graphqlRoutes = SERVICES.map((service): Route => ({
  method: 'POST',
  path: `/${service}`,
  answer: (call) => answer(service, call),
}));
