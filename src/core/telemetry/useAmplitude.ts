import { appLogger } from '@/device/log';
import { type EventProperties, productAnalytics } from '@/device/telemetry/productAnalytics';

/** Records a snake_case event. Without `userId` it counts for the member named last. */
export function track(event: string, properties?: EventProperties, userId?: string | null) {
  try {
    if (userId) productAnalytics.setUserId(userId);
    appLogger.debug(`Track event: ${event}`, 'with properties: ', properties);
    productAnalytics.track(event, properties);
  } catch (error) {
    appLogger.error('Amplitude track error: ', error);
  }
}

/** Only once tracking has been granted. */
export const initAmplitude = () => productAnalytics.start();

/** No view uses it. */
export const useAmplitude = () => ({ track, initAmplitude });
