import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';
import { operatingSystem } from './system';

export interface TopLayerProps {
  /** Whether screen readers skip everything below. */
  isModal?: boolean;
  children: ReactNode;
}

/** Renders absolutely positioned children above everything else, including modal screens on iOS. */
export function TopLayer({ isModal = false, children }: TopLayerProps) {
  if (operatingSystem !== 'ios') return children;
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
  );
}
