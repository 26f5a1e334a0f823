import { ApolloLink } from '@apollo/client';
import { Observable } from 'rxjs';

export class SessionEnded extends Error {
  constructor() {
    super('The sign-in has ended.');
  }
}

const underWay = new Set<{ error: (error: Error) => void }>();

/** Cuts off every request: no answer reaches the next member, and nothing is re-sent in their name. */
export function cutOffRequests() {
  for (const request of underWay) request.error(new SessionEnded());
}

export const sessionLink = new ApolloLink(
  (operation, forward) =>
    new Observable((request) => {
      underWay.add(request);
      const answer = forward(operation).subscribe(request);
      return () => {
        underWay.delete(request);
        answer.unsubscribe();
      };
    }),
);
