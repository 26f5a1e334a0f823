import NetInfo from '@react-native-community/netinfo';

/** Null is not known yet. */
export type NetworkReport = { isConnected: boolean | null; isInternetReachable: boolean | null };

/** Reports the state of the network now, and at every change. */
export const onNetworkReport = (listener: (report: NetworkReport) => void) =>
  NetInfo.addEventListener(listener);
