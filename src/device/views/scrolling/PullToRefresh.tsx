import type { ComponentType } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

export const PullToRefresh: ComponentType<RefreshControlProps> = RefreshControl;
