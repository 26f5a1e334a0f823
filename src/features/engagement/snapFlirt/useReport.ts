import { useApolloClient } from '@apollo/client/react';
import { currentMe } from '@/core/members/useMe';
import { track } from '@/core/telemetry/useAmplitude';

/** Gives `report(event)`, which records it for the signed-in member. */
export function useReport() {
  const client = useApolloClient();
  return (event: string) => track(event, {}, currentMe(client)?._id);
}
