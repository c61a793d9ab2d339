import { useIsFocused } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { RefreshControl, type RefreshControlProps } from 'react-native';

/** Pull-to-refresh, for the `refreshControl` of a scroll view. */
type PullToRefresh = ComponentType<RefreshControlProps>;

/**
 * Ends the spinner when the screen loses the focus: iOS would stop a spinner that is out of sight, and leave it in the
 * list for good.
 */
export const PullControl: PullToRefresh = ({ refreshing, ...props }) => (
  <RefreshControl refreshing={useIsFocused() && refreshing} {...props} />
);

/** Whether lists need a refresh button for screen readers. On phones, screen readers have a gesture for pulling. */
export const needsRefreshButton: boolean = false;
