import type { NetworkReport } from './network';

const changes = ['online', 'offline'];

export function onNetworkReport(listener: (report: NetworkReport) => void) {
  const report = () => listener({ isConnected: navigator.onLine, isInternetReachable: null });
  report();
  for (const change of changes) window.addEventListener(change, report);
  return () => changes.forEach((change) => window.removeEventListener(change, report));
}
