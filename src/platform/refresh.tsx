import type { ComponentType } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

/** Stands around a scrolling view and refreshes it when a finger pulls it down. */
export type PullToRefresh = ComponentType<RefreshControlProps>;

export const PullControl: PullToRefresh = RefreshControl;

/** The phones' screen readers have a gesture for pulling. */
export const needsRefreshButton: boolean = false;
