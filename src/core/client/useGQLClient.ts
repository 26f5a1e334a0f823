import { useState } from 'react';
import { createClient } from './createClient';

/** Builds the app's one client. Only the root component calls it; everything else has `useApolloClient`. */
export const useGQLClient = () => useState(createClient)[0];
