declare module '*.svg' {
  import type { ComponentType } from 'react';

  /** Paints its coloured strokes and fills in `color`. */
  const drawing: ComponentType<{
    width?: number | `${number}%`;
    height?: number | `${number}%`;
    color?: string;
  }>;
  export default drawing;
}
