import type { ReactNode } from 'react';

export interface TopLayerProps {
  /** Whether screen readers pass by everything below. */
  isModal?: boolean;
  children: ReactNode;
}
