import type { ApolloClient } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { GET_AD_NETWORK } from '@/api/main/me';
import type { AdNetworkName } from './adUnits';

// The server names a network too, but only its switch is followed.
export const currentAdNetworkName: AdNetworkName = 'Applovin';

/** The server's ad switch, which counts as on until it has answered, and the network in force. */
export function useAdNetwork() {
  const { data } = useQuery(GET_AD_NETWORK);
  return { useAds: data?.getAdNetwork.useAds ?? true, currentAdNetworkName };
}

/** The switch of this moment, for what is decided at a press. */
export const areAdsOn = (client: ApolloClient) =>
  client.readQuery({ query: GET_AD_NETWORK })?.getAdNetwork.useAds ?? true;
