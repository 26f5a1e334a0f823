import { ApolloLink, type DocumentNode, type OperationVariables } from '@apollo/client';
import { Observable } from 'rxjs';
import { isInTurn, nameOf } from '@/api/services';

export class SessionEnded extends Error {
  constructor() {
    super('The sign-in has ended.');
  }
}

type Request = {
  operationName?: string;
  variables: OperationVariables;
  ended: Promise<void>;
  cutOff: () => void;
};

const underWay = new Set<Request>();
let session = 0;

const isGroup = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether both set a field in common: each of the account's settings is sent alone. */
function overlap(one: unknown, other: unknown): boolean {
  if (!isGroup(one) || !isGroup(other)) return true;
  return Object.keys(one).some((name) => name in other && overlap(one[name], other[name]));
}

/** With `variables`, of those requests only that set one of the same fields. */
const endOf = (operationName: string | undefined, variables?: OperationVariables) =>
  Promise.all(
    [...underWay]
      .filter((request) => request.operationName === operationName && overlap(request.variables, variables))
      .map(({ ended }) => ended),
  );

/** Cuts off every request: no answer reaches the next member, and nothing is re-sent in their name. */
export function cutOffRequests() {
  session += 1;
  for (const request of underWay) request.cutOff();
}

/** Gives a function that tells whether the sign-in of this moment still lasts. */
export function watchSession() {
  const begun = session;
  return () => session === begun;
}

/** Waits for the requests of an operation that are under way now, and tells whether the sign-in has outlasted them. */
export async function outlastRequests(document: DocumentNode) {
  const sessionLasts = watchSession();
  await endOf(nameOf(document));
  return sessionLasts();
}

/** Waits for all requests that are under way now, and tells whether there were any. */
export async function awaitAnswers() {
  const answers = await Promise.all([...underWay].map(({ ended }) => ended));
  return answers.length > 0;
}

export const sessionLink = new ApolloLink(
  (operation, forward) =>
    new Observable((caller) => {
      const { operationName, variables } = operation;
      const before = endOf(operationName, variables);
      const request = {
        operationName,
        variables,
        ended: new Promise<void>((resolve) => caller.add(() => resolve())),
        cutOff: () => caller.error(new SessionEnded()),
      };
      underWay.add(request);
      caller.add(() => underWay.delete(request));

      const send = () => void (caller.closed || forward(operation).subscribe(caller));
      if (isInTurn(operation.query)) void before.then(send);
      else send();
    }),
);
