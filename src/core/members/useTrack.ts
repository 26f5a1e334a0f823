import { useApolloClient } from '@apollo/client/react';
import { track } from '@/core/telemetry/useAmplitude';
import type { EventProperties } from '@/device/telemetry/productAnalytics';
import { currentMe } from './useMe';

/** Gives `track(event)`, which records an event for the signed-in member. */
export function useTrack() {
  const client = useApolloClient();
  return (event: string, properties: EventProperties = {}) =>
    track(event, properties, currentMe(client)?._id);
}
