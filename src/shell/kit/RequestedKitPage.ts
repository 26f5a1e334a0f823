import { onDemand } from '@/core/navigation/onDemand';

/** The page of all components, or the app on one view. A shipped build drops both with this condition. */
export const RequestedKitPage =
  (__DEV__ || process.env.EXPO_PUBLIC_KIT === '1') && globalThis.location?.pathname === '/kit'
    ? onDemand(async () =>
        new URLSearchParams(location.search).has('open')
          ? (await import('./views/RequestedView')).RequestedView
          : (await import('./KitPage')).KitPage,
      )
    : undefined;
