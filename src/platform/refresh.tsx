import type { ComponentType } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

/** Pull-to-refresh, for the `refreshControl` of a scroll view. */
type PullToRefresh = ComponentType<RefreshControlProps>;

export const PullControl: PullToRefresh = RefreshControl;

/** Whether lists need a refresh button for screen readers. On phones, screen readers have a gesture for pulling. */
export const needsRefreshButton: boolean = false;
