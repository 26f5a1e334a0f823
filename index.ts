/*
 * Prepares the app, then registers it, wrapped in crash reporting, as the root component.
 */
import { registerRootComponent } from 'expo';
import { withCrashReporting } from '@/device/telemetry/crashReporter';
import { ApolloApp } from '@/shell/ApolloApp';
import { prepare } from '@/shell/prepare';

prepare();
registerRootComponent(withCrashReporting(ApolloApp));
