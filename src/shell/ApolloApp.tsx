import { ApolloProvider } from '@apollo/client/react';
import { useGQLClient } from '@/core/client/useGQLClient';
import { ViewerPresence } from '@/core/members/ViewerPresence';
import { App } from './App';
import { RequestedKitPage } from './kit/RequestedKitPage';

export function ApolloApp() {
  const client = useGQLClient();
  return (
    <ApolloProvider client={client}>
      <ViewerPresence>{RequestedKitPage ? <RequestedKitPage /> : <App />}</ViewerPresence>
    </ApolloProvider>
  );
}
