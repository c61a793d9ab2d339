import { createContext, type ReactElement } from 'react';

export interface StackedLayer {
  id: string;
  /** Whether nothing below can be used. */
  covers: boolean;
  close: () => void;
}

/** What can be done with the place over the screens. It never changes: all screens would look for what has. */
export const StackContext = createContext<{
  /** Puts a layer on top; returns what takes it away. */
  addLayer: (layer: StackedLayer) => () => void;
  closeTopLayer: () => void;
  closeAllLayers: () => void;
  /** Draws an element over the screens, in place of the last one of that name; null takes it away. */
  show: (name: string, element: ReactElement | null) => void;
  /** How high the place of the screens is, once it is known. */
  getHeight: () => number | undefined;
}>({
  addLayer: () => () => {},
  closeTopLayer: () => {},
  closeAllLayers: () => {},
  show: () => {},
  getHeight: () => undefined,
});

/** For what lies over the screens: all of it, the lowest first. */
export const LayersContext = createContext<StackedLayer[]>([]);
