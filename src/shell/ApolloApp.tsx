import { ApolloProvider } from '@apollo/client/react';
import { useGQLClient } from '@/core/client/useGQLClient';
import { App } from './App';

export function ApolloApp() {
  const client = useGQLClient();
  return (
    <ApolloProvider client={client}>
      <App />
    </ApolloProvider>
  );
}
