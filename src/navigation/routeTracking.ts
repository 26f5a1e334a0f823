import { useUiStore } from '@/core/stores/useUiStore';
import { logScreenView } from '@/core/telemetry/useAnalytics';
import { crashLog } from '@/core/telemetry/useCrashlytics';

/** Gives a function to be told the current route at every change. The route at the start is only remembered. */
export function createRouteTracker() {
  let previous: string | undefined;

  return (name: string) => {
    const before = previous;
    previous = name;
    if (before === undefined) return;

    useUiStore.getState().setCurrentRouteName(name);
    if (name !== before) void logScreenView(name).then(() => crashLog(`Current route name: ${name}`));
  };
}
