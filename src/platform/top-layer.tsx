import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';
import { operatingSystem } from './system';

export interface TopLayerProps {
  /** Whether screen readers pass by everything below. */
  isModal?: boolean;
  children: ReactNode;
}

/** Draws what is placed absolutely in it over everything, the modal screens of iOS that are open by then included. */
export function TopLayer({ isModal = false, children }: TopLayerProps) {
  if (operatingSystem !== 'ios') return children;
  return (
    <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isModal}>{children}</FullWindowOverlay>
  );
}
