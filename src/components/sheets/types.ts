import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import type { ReactElement, ReactNode, Ref } from 'react';

/** The methods of a sheet's `ref`. */
export interface BottomModalHandle {
  present: () => void;
  dismiss: () => void;
  /** Lowers the sheet below the edge of the screen if `enableDismissOnClose` is off; otherwise dismisses it. */
  close: () => void;
  snapToIndex: (index: number) => void;
  /** Moves the sheet to its greatest height. */
  expand: () => void;
  /** Moves the sheet to its smallest height. */
  collapse: () => void;
}

export interface SheetProps extends Omit<BottomSheetProps, 'children' | 'snapPoints' | 'onChange'> {
  children?: ReactNode;
  /** Names the sheet for screen readers if it has no title. */
  'aria-label'?: string;
  /** Keeps the user from closing the sheet. */
  blocked?: boolean;
  /** The content scrolls, under the sticky header if there is one. */
  scrollable?: boolean;
  StickyHeaderComponent?: ReactElement;
  /** For content that renders slowly: the sheet opens empty and renders its content after that. */
  shouldDelayRender?: boolean;
  /** Called when the sheet has closed, however it was closed. */
  onDismiss?: () => void;
  /** Called with the index of the height that the sheet has reached, -1 below the edge of the screen. */
  onChange?: (index: number) => void;
  /** If off, closing the sheet only lowers it below the edge of the screen, where it stays mounted. */
  enableDismissOnClose?: boolean;
  backdropOpacity?: number;
  withPadding?: boolean;
  /** Heights as shares of the container ("90%") or in points (520). */
  snapPoints?: (string | number)[];
}

/** Properties that are not named here go to the sheet package and override `useSheetSettings`. */
export interface BottomModalProps extends SheetProps {
  ref?: Ref<BottomModalHandle>;
  name?: string;
  /** Called just before the sheet opens. */
  onPresent?: () => void;
}
