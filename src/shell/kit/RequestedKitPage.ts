import { onDemand } from '@/core/navigation/onDemand';

/** The page of all components, when a browser asks for it. A shipped build drops it with this condition. */
export const RequestedKitPage =
  (__DEV__ || process.env.EXPO_PUBLIC_KIT === '1') && globalThis.location?.pathname === '/kit'
    ? onDemand(async () => (await import('./KitPage')).KitPage)
    : undefined;
