import type { TopLayerProps } from './top-layer';

export function TopLayer({ children }: TopLayerProps) {
  return children;
}
