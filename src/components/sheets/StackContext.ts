import { createContext, type ReactElement } from 'react';

export interface StackedLayer {
  id: string;
  /** Whether nothing below can be used. */
  covers: boolean;
  close: () => void;
}

/** What lies over the screens. */
export const StackContext = createContext<{
  /** The lowest first. */
  layers: StackedLayer[];
  /** Puts a layer on top; returns what takes it away. */
  addLayer: (layer: StackedLayer) => () => void;
  /** Draws an element over the screens, in place of the last one of that name; null takes it away. */
  show: (name: string, element: ReactElement | null) => void;
  /** How high the place of the screens is, once it is known. */
  getHeight: () => number | undefined;
}>({ layers: [], addLayer: () => () => {}, show: () => {}, getHeight: () => undefined });
