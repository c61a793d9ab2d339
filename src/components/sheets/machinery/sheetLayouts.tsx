import { useTranslation } from '@/i18n/useTranslation';
import { Layer } from '@/platform/layers';
import { SheetTextInput, useIsKeyboardShown } from '@/platform/keyboard';
import { operatingSystem } from '@/platform/system';
import { invalidate } from '@/queries/invalidate';
import BottomSheet, {
  BottomSheetScrollView,
  type BottomSheetProps,
  useBottomSheet,
} from '@gorhom/bottom-sheet';
import {
  createRef,
  type ReactElement,
  type ReactNode,
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useState,
} from 'react';
import { type HostInstance, PanResponder, StyleSheet, type TextInputProps } from 'react-native';
import { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetTextInputContext } from '../../fields/SheetTextInputContext';
import { ErrorBoundary, ScreenBoundary } from '../../page/ErrorBoundary';
import { AnimatedBox } from '../../primitives/AnimatedBox';
import { useTheme } from '../../theme/useTheme';
import { useToast } from '../../toast/useToast';
import { NavigationModalScreenContainerContext, SheetTitleContext, useSheetFrame } from '../sheetContexts';
import { MeasuredView, useHostHeight } from '../packageInternals';
import { useBottomModal } from '../useBottomModal';

interface SheetContentProps {
  'aria-label'?: string;
  /** Whether the content cannot be used: the sheet closes, or is below another one or below the edge of the screen. */
  isCovered: boolean;
  /** Whether nothing else can be used while the sheet is open. */
  coversScreen: boolean;
  withPadding: boolean;
  /** The height of the sheet's host, undefined before its first layout. */
  hostHeight?: number;
  children?: ReactNode;
}

interface SheetLayoutProps extends Omit<BottomSheetProps, 'children' | 'snapPoints'> {
  ref: Ref<BottomSheet>;
  snapPoints?: (string | number)[];
  contentProps: Omit<SheetContentProps, 'children'>;
  StickyHeaderComponent?: ReactElement;
  children?: ReactNode;
}

/** A sheet as high as its content, which scrolls if it is higher than the screen, for example at large text sizes. */
export function RegularLayout({ children, contentProps, snapPoints, ...props }: SheetLayoutProps) {
  return (
    <BottomSheet snapPoints={snapPoints} enableDynamicSizing={!snapPoints} {...props}>
      <BottomSheetScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <MeasuredView measures="contentHeight">
          <SheetContent {...contentProps}>{children}</SheetContent>
        </MeasuredView>
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

export function ScrollableLayout({
  children,
  contentProps,
  StickyHeaderComponent,
  ...props
}: SheetLayoutProps) {
  return (
    <BottomSheet enableDynamicSizing={false} {...props}>
      <SheetContent {...contentProps}>
        {StickyHeaderComponent}
        {/* Browsers scroll the focused element with the arrow keys, so this one must be focusable. */}
        <BottomSheetScrollView tabIndex={0} keyboardShouldPersistTaps="handled" style={styles.whole}>
          {children}
        </BottomSheetScrollView>
      </SheetContent>
    </BottomSheet>
  );
}

/** A sheet for content that renders slowly: it opens empty at once and renders its content after that. */
export function DelayedLayout({ children, contentProps, ...props }: SheetLayoutProps) {
  const [isReady, setIsReady] = useState(false);
  // eslint-disable-next-line react-hooks/set-state-in-effect -- the content must render after the sheet
  useEffect(() => setIsReady(true), []);
  return (
    <BottomSheet enableDynamicSizing={false} {...props}>
      <SheetContent {...contentProps}>
        {isReady && (
          <AnimatedBox entering={FadeIn} flex={1} width="100%">
            {children}
          </AnimatedBox>
        )}
      </SheetContent>
    </BottomSheet>
  );
}

/** A finger that has moved further than this, in points, drags the sheet. */
const LONGEST_PRESS = 10;

/**
 * Cancels the press of a finger that drags the sheet. The gesture library does so too, except in modal screens on
 * iPhones.
 */
const createDragResponder = () =>
  PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dy }) => Math.abs(dy) > LONGEST_PRESS,
  });

function SheetContent({ coversScreen, withPadding, hostHeight, children, ...props }: SheetContentProps) {
  useHostHeight(hostHeight);
  const [title] = useState({ id: useId(), ref: createRef<HostInstance>() });
  const { leave } = useSheetFrame();
  const { spacing } = useTheme();
  const insets = useSafeAreaInsets();
  // Leave out the safe area at the bottom while the keyboard covers it.
  const bottom = useIsKeyboardShown() ? 0 : insets.bottom;
  const { expand } = useBottomSheet();
  const { isNavigationModal } = use(NavigationModalScreenContainerContext);
  const [dragResponder] = useState(createDragResponder);
  const hasHomeIndicator = operatingSystem === 'ios' && bottom > 0;
  const padding = {
    paddingHorizontal: spacing.m,
    paddingTop: spacing.m,
    // On phones with a home indicator, the safe area is enough padding.
    paddingBottom: hasHomeIndicator ? bottom : bottom + spacing.sToM,
  };
  // The mouse wheel first expands the sheet, as a scrolling finger does: the end of the content is below the edge of
  // the screen until then.
  const propsWithoutTypes = { onWheel: coversScreen ? () => expand() : undefined };

  return (
    <Layer
      {...props}
      {...propsWithoutTypes}
      {...(isNavigationModal && dragResponder.panHandlers)}
      role="dialog"
      aria-modal={coversScreen}
      aria-labelledby={title.id}
      takesFocus={coversScreen}
      title={title.ref}
      keepsPlace
      onAccessibilityEscape={leave}
      style={[styles.content, withPadding && padding]}
    >
      <SheetTitleContext value={title}>
        <SheetTextInputContext value={renderTextInput}>
          <SheetBoundary coversScreen={coversScreen}>{children}</SheetBoundary>
        </SheetTextInputContext>
      </SheetTitleContext>
    </Layer>
  );
}

/**
 * An error while the content renders closes the sheet. A sheet that leaves the screen usable, such as the list over the
 * map, belongs to that screen and shows a retry instead.
 */
function SheetBoundary({ coversScreen, children }: Pick<SheetContentProps, 'coversScreen' | 'children'>) {
  if (!coversScreen) return <ScreenBoundary>{children}</ScreenBoundary>;
  return <ErrorBoundary renderFailure={() => <FailedSheet />}>{children}</ErrorBoundary>;
}

function FailedSheet() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { dismiss } = useBottomModal();
  const close = useEffectEvent(() => {
    dismiss();
    showToast({ type: 'error', title: t('anErrorOccurred') });
    // Refetch everything: the sheet may be able to render newer data when it is opened again.
    void invalidate();
  });
  useEffect(() => close(), []);
  return null;
}

/** Renders a text input that makes the surrounding sheet move up for the keyboard. */
function renderTextInput(props: TextInputProps) {
  return <SheetTextInput {...props} />;
}

const styles = StyleSheet.create({
  whole: { flex: 1, width: '100%' },
  content: { flexGrow: 1, flexShrink: 1, width: '100%' },
});
