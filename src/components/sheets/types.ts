import type { BottomSheetModal, BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { ReactElement, ReactNode, Ref } from 'react';

type PlatformSheetOperations = Omit<BottomSheetModal, 'present' | 'dismiss'>;

/** What code outside a sheet may do with it. */
export interface BottomModalHandle extends PlatformSheetOperations {
  present: () => void;
  dismiss: () => void;
}

type PlatformSheetProps = Omit<BottomSheetModalProps, 'children' | 'name' | 'snapPoints'>;

export interface SheetProps extends PlatformSheetProps {
  children?: ReactNode;
  /** Only code closes the sheet. */
  blocked?: boolean;
  /** The content scrolls, under the sticky header if there is one. */
  scrollable?: boolean;
  StickyHeaderComponent?: ReactElement;
  /** For heavy content: it is drawn one pass after the sheet. */
  shouldDelayRender?: boolean;
  /** Called when the sheet has closed, however it was closed. */
  onDismiss?: () => void;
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

/** What the three layouts of a sheet take. */
export interface SheetLayoutProps extends PlatformSheetProps, Pick<SheetProps, 'children' | 'snapPoints'> {
  ref: Ref<BottomSheetModal>;
  name: string;
  contentProps: Omit<SheetContentProps, 'children'>;
}

export interface SheetContentProps {
  /** Whether the sheet waits below the edge of the screen. */
  isLowered: boolean;
  /** Whether nothing else can be used while the sheet is open. */
  coversScreen: boolean;
  withPadding: boolean;
  children?: ReactNode;
}
