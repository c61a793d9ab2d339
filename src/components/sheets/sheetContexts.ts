import { createRequiredContext } from '@/core/createRequiredContext';
import { createContext, type ReactElement } from 'react';

/*
 * Contexts that the first screen reads too, in a file of their own: an import of the sheets themselves would load the
 * gesture and animation packages before the sign-in.
 */

export interface BottomModalOperations {
  /** Closes the sheet around the caller, then runs the callback, which hears whether it was still open. */
  dismiss: (afterClose?: (wasOpen: boolean) => unknown) => void;
}

interface SurroundingSheet extends BottomModalOperations {
  isClosing: boolean;
}

/** What a sheet offers to its content; null elsewhere. */
export const BottomModalContext = createContext<SurroundingSheet | null>(null);

/** The identifier that a sheet's title takes, so that the sheet is named after it. */
export const SheetTitleIdContext = createContext<string | undefined>(undefined);

/** Whether a screen that itself lies over another one is around. */
export const NavigationModalScreenContainerContext = createContext({ isNavigationModal: false });

interface SheetFrame {
  backdropOpacity: number;
  /** Closes the sheet, unless only code may. */
  leave: () => void;
}

/** For what surrounds the content of a sheet. */
export const [SheetFrameContext, useSheetFrame] = createRequiredContext<SheetFrame>('SheetFrameContext');

/** What lies over the screens: a sheet, a menu, the slideshow. */
export interface StackedLayer {
  id: string;
  /** Whether nothing below the layer can be used. */
  covers: boolean;
  /** Whether the layer is closing: what lies below can be used again already. */
  isLeaving?: boolean;
  close: () => void;
}

/** The operations of a `SheetHost`. */
export interface Stack {
  /** Puts a layer on top; returns the function that removes it. */
  addLayer: (layer: StackedLayer) => () => void;
  noteLeaving: (id: string) => void;
  closeTopLayer: () => void;
  /** Returns a function that closes the layers that are open now, and none that opens later. */
  noteLayers: () => () => void;
  /** Renders an element over the screens, in place of the last one of that name; null removes it. */
  show: (name: string, element: ReactElement | null) => void;
  /** The height of the host, undefined before its first layout. */
  getHeight: () => number | undefined;
  /** The route key of the screen around the host. */
  screenKey: string | undefined;
}

export const [StackContext, useStack] = createRequiredContext<Stack>('StackContext');
