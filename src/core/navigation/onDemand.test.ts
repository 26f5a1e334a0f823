import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { Subject } from 'rxjs';
import { sessionLink } from '@/core/client/sessionLink';
import { loadRestWhenIdle, onDemand } from './onDemand';

test('no other view is loaded while a screen waits for its data', async () => {
  jest.useFakeTimers();
  window.requestIdleCallback = (work) => window.setTimeout(work);
  const answers = new Subject<ApolloLink.Result>();
  const link = sessionLink.concat(new ApolloLink(() => answers));
  const load = jest.fn(async () => () => null);
  onDemand(load);

  void new ApolloClient({ link, cache: new InMemoryCache() }).query({ query: gql('{ feed }') });
  void loadRestWhenIdle();
  await jest.advanceTimersByTimeAsync(1000);
  expect(load).not.toHaveBeenCalled();

  answers.next({ data: { feed: 'there' } });
  answers.complete();
  await jest.advanceTimersByTimeAsync(1000);
  expect(load).toHaveBeenCalledTimes(1);
});
