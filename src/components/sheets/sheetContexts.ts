import { createRequiredContext } from '@/core/createRequiredContext';
import { createContext } from 'react';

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
