import { createContext } from 'react';

export interface StackedLayer {
  id: string;
  /** Whether nothing below can be used. */
  covers: boolean;
}

/** What lies over the screens, the lowest first. */
export const StackContext = createContext<{
  layers: StackedLayer[];
  /** Puts a layer on top; returns what takes it away. */
  addLayer: (layer: StackedLayer) => () => void;
}>({ layers: [], addLayer: () => () => {} });
