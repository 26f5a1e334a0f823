import type { ComponentType } from 'react';
import { settings } from '@/device/settings';

/** Starts crash reporting, when it has an address, and gives the root component wrapped by it. */
export function withCrashReporting(root: ComponentType): ComponentType {
  if (!settings.SENTRY_DSN) return root;
  const Sentry: typeof import('@sentry/react-native') = require('@sentry/react-native');
  Sentry.init({ dsn: settings.SENTRY_DSN, debug: false });
  return Sentry.wrap(root);
}
