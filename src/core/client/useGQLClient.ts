import type { ApolloClient } from '@apollo/client';
import { useState } from 'react';
import { createClient } from './createClient';

let early: ApolloClient | undefined;

/** Builds the client before the first drawing, so that the first view's question need not wait for that. */
export const buildClientEarly = () => (early = createClient());

/** Gives the app's one client. Only the root component calls it; everything else has `useApolloClient`. */
export const useGQLClient = () => useState(() => early ?? createClient())[0];
