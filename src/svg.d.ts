declare module '*.svg' {
  import type { ComponentType } from 'react';

  /** The drawing of an SVG file. `color` is the colour of the parts that the file paints in "currentColor". */
  const drawing: ComponentType<{
    width?: number | `${number}%`;
    height?: number | `${number}%`;
    color?: string;
  }>;
  export default drawing;
}
