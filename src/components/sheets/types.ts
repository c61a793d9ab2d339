import type BottomSheet from '@gorhom/bottom-sheet';
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import type { ReactElement, ReactNode, Ref } from 'react';

/** What code outside a sheet may do with it. */
export interface BottomModalHandle extends BottomSheet {
  present: () => void;
  dismiss: () => void;
}

type PlatformSheetProps = Omit<BottomSheetProps, 'children' | 'snapPoints'>;

export interface SheetProps extends PlatformSheetProps {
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

/** What the three layouts of a sheet take. */
export interface SheetLayoutProps extends PlatformSheetProps, Pick<SheetProps, 'children' | 'snapPoints'> {
  ref: Ref<BottomSheet>;
  contentProps: Omit<SheetContentProps, 'children'>;
}

export interface SheetContentProps extends Pick<SheetProps, 'aria-label'> {
  /** Whether the sheet waits below the edge of the screen. */
  isLowered: boolean;
  /** Whether nothing else can be used while the sheet is open. */
  coversScreen: boolean;
  withPadding: boolean;
  children?: ReactNode;
}
