import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { ReactElement, ReactNode, Ref } from 'react';

/** What code outside a sheet may do with it. */
export interface BottomModalHandle extends Omit<BottomSheetModal, 'present' | 'dismiss'> {
  present: () => void;
  dismiss: () => void;
}

/** Heights of the container ("90%") or points (520). */
export type SnapPoints = (string | number)[];

/** Everything else goes to the platform's sheet and is stronger than the kit's own settings. */
export interface BottomModalProps extends Omit<BottomSheetModalProps, 'children' | 'snapPoints'> {
  ref?: Ref<BottomModalHandle>;
  children?: ReactNode;
  /** Only code closes the sheet. */
  blocked?: boolean;
  /** The content scrolls, under the sticky header if there is one. */
  scrollable?: boolean;
  StickyHeaderComponent?: ReactElement;
  /** For heavy content: it is drawn one pass after the sheet. */
  shouldDelayRender?: boolean;
  /** Called just before the sheet opens. */
  onPresent?: () => void;
  /** Called when the sheet has closed, however it was closed. */
  onDismiss?: () => void;
  backdropOpacity?: number;
  withPadding?: boolean;
  snapPoints?: SnapPoints;
}

/** What the three layouts of a sheet take. */
export interface SheetLayoutProps extends Omit<BottomSheetModalProps, 'children' | 'snapPoints'> {
  ref: Ref<BottomSheetModal>;
  children?: ReactNode;
  withPadding: boolean;
  snapPoints?: SnapPoints;
}
