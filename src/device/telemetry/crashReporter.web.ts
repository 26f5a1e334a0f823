import type { ComponentType } from 'react';

export const withCrashReporting = (root: ComponentType) => root;
