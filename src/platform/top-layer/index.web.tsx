import type { TopLayerProps } from './types';

export function TopLayer({ children }: TopLayerProps) {
  return children;
}
