import { RefreshControl } from 'react-native';
import type { PullToRefresh } from './types';

export const PullControl: PullToRefresh = RefreshControl;

/** The phones' screen readers have a gesture for pulling. */
export const needsRefreshButton: boolean = false;
