import type { ComponentType } from 'react';
import { phoneSettings } from '@/device/phoneSettings';

/** Starts crash reporting, when it has an address, and gives the root component wrapped by it. */
export function withCrashReporting(root: ComponentType): ComponentType {
  if (!phoneSettings.SENTRY_DSN) return root;
  const Sentry: typeof import('@sentry/react-native') = require('@sentry/react-native');
  Sentry.init({ dsn: phoneSettings.SENTRY_DSN, debug: false });
  return Sentry.wrap(root);
}
