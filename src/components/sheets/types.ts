import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import type { ReactElement, ReactNode, Ref } from 'react';

/** What code outside a sheet may do with it. */
export interface BottomModalHandle {
  present: () => void;
  dismiss: () => void;
  /** For sheets that wait below the edge of the screen; others are dismissed. */
  close: () => void;
  snapToIndex: (index: number) => void;
  /** To the greatest height. */
  expand: () => void;
  /** To the smallest height. */
  collapse: () => void;
}

export interface SheetProps extends Omit<BottomSheetProps, 'children' | 'snapPoints' | 'onChange'> {
  children?: ReactNode;
  /** Names a sheet without a title. */
  'aria-label'?: string;
  /** Only code closes the sheet. */
  blocked?: boolean;
  /** The content scrolls, under the sticky header if there is one. */
  scrollable?: boolean;
  StickyHeaderComponent?: ReactElement;
  /** For heavy content: it is drawn one pass after the sheet. */
  shouldDelayRender?: boolean;
  /** Called when the sheet has closed, however it was closed. */
  onDismiss?: () => void;
  /** Called with the height at which the sheet has arrived, -1 below the edge of the screen. */
  onChange?: (index: number) => void;
  /** Off for a sheet that only waits below the edge of the screen when it is closed, not dismissed. */
  enableDismissOnClose?: boolean;
  backdropOpacity?: number;
  withPadding?: boolean;
  /** Heights of the container ("90%") or points (520). */
  snapPoints?: (string | number)[];
}

/** Everything that is not named here goes to the platform's sheet and is stronger than the kit's own settings. */
export interface BottomModalProps extends SheetProps {
  ref?: Ref<BottomModalHandle>;
  name?: string;
  /** Called just before the sheet opens. */
  onPresent?: () => void;
}
