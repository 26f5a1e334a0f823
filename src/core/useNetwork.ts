import { useEffect, useState } from 'react';
import { onNetworkReport } from '@/device/system/network';

/** What is not known yet counts as connected. */
export function useNetwork() {
  const [isConnected, setConnected] = useState(true);
  useEffect(
    () =>
      onNetworkReport((report) =>
        setConnected(report.isConnected !== false && report.isInternetReachable !== false),
      ),
    [],
  );
  return { isConnected };
}
