import { createRequiredContext } from '@/core/createRequiredContext';
import { createContext, type ReactElement, type RefObject } from 'react';
import type { HostInstance } from 'react-native';

/*
 * Contexts that the first screen reads too, in a file of their own: an import of the sheets themselves would load the
 * gesture and animation packages before the sign-in.
 */

export interface BottomModalOperations {
  /** Closes the surrounding sheet, then calls `afterClose` with whether the sheet was still open. */
  dismiss: (afterClose?: (wasOpen: boolean) => unknown) => void;
}

interface SurroundingSheet extends BottomModalOperations {
  isClosing: boolean;
}

/** The surrounding sheet; null outside of sheets. */
export const BottomModalContext = createContext<SurroundingSheet | null>(null);

interface SheetTitle {
  /** The id of the title, which names the sheet through `aria-labelledby`. */
  id?: string;
  /** The title itself, to which screen readers go when the sheet opens. */
  ref?: RefObject<HostInstance | null>;
}

/** What the title of a sheet gets from its sheet. */
export const SheetTitleContext = createContext<SheetTitle>({});

/** Whether the surrounding screen is presented as a modal. */
export const NavigationModalScreenContainerContext = createContext({ isNavigationModal: false });

interface SheetFrame {
  backdropOpacity: number;
  /** Closes the sheet when the user asks for it, unless the sheet is `blocked`. */
  leave: () => void;
}

/** The opacity of a sheet's backdrop, and how a press on it closes the sheet. */
export const [SheetFrameContext, useSheetFrame] = createRequiredContext<SheetFrame>('SheetFrameContext');

/** Something rendered over the screens: a sheet, a menu, the slideshow. */
export interface StackedLayer {
  id: string;
  /** Whether the layer makes everything below it unusable. */
  covers: boolean;
  /** Whether the layer is closing, so that everything below it can be used again. */
  isLeaving?: boolean;
  close: () => void;
}

export interface HostSize {
  width: number;
  height: number;
}

/** The operations of a `SheetHost`. */
export interface Stack {
  /** Puts a layer on top; returns the function that removes it. */
  addLayer: (layer: StackedLayer) => () => void;
  noteLeaving: (id: string) => void;
  closeTopLayer: () => void;
  /** Returns a function that closes the layers that are open now, but none that open later. */
  noteLayers: () => () => void;
  /** Renders an element over the screens and replaces the last one of the same name; null removes it. */
  show: (name: string, element: ReactElement | null) => void;
  /** The size of the host, undefined before its first layout. */
  getSize: () => HostSize | undefined;
  /** The navigation's key of the screen that contains the `SheetHost`. */
  screenKey: string | undefined;
}

export const [StackContext, useStack] = createRequiredContext<Stack>('StackContext');
