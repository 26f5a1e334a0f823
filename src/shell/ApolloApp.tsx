import { ApolloProvider } from '@apollo/client/react';
import { useGQLClient } from '@/core/client/useGQLClient';
import { App } from './App';
import { RequestedKitPage } from './kit/RequestedKitPage';

export function ApolloApp() {
  const client = useGQLClient();
  return <ApolloProvider client={client}>{RequestedKitPage ? <RequestedKitPage /> : <App />}</ApolloProvider>;
}
