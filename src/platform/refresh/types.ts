import type { ComponentType } from 'react';
import type { RefreshControlProps } from 'react-native';

/** Stands around a scrolling view and refreshes it when a finger pulls it down. */
export type PullToRefresh = ComponentType<RefreshControlProps>;
