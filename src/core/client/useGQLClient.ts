import type { ApolloClient } from '@apollo/client';
import { useState } from 'react';
import { onReset } from '@/core/stores/reset';
import { createClient } from './createClient';

let client: ApolloClient | undefined;
onReset(() => (client = undefined));

/** The app's one client, made for whoever comes first: the first question or the first drawing. */
export const appClient = () => (client ??= createClient());

/** Only the root component calls it; everything else has `useApolloClient`. */
export const useGQLClient = () => useState(appClient)[0];
