import { useTranslation } from '@/i18n/useTranslation';
import { getDismissAreaProps } from '@/platform/screen-reader';
import {
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import { use, useEffect, useRef } from 'react';
import {
  Easing,
  Extrapolation,
  interpolate,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedBox } from '../../primitives/AnimatedBox';
import { Box } from '../../primitives/Box';
import { useIsTablet } from '../../theme/useIsTablet';
import { useTheme } from '../../theme/useTheme';
import { useWindowDimensions } from '../../theme/useWindowDimensions';
import { type HostSize, NavigationModalScreenContainerContext, useSheetFrame } from '../sheetContexts';
import { MeasuredView } from '../packageInternals';

const TABLET_SHEET_WIDTH = 400;
const HANDLE_WIDTH = 30;
export const MOVEMENT = { duration: 250, easing: Easing.out(Easing.exp) };
/**
 * The movement for users who have reduced motion. It is an animation too, of a single frame: the sheet package gets out
 * of step if Reanimated skips its animations.
 */
const JUMP = { duration: 1, reduceMotion: ReduceMotion.Never };
const OPACITY_OVER_MODAL_SCREEN = 0.05;

/**
 * For this time after opening, in milliseconds, the backdrop ignores presses: they may belong to the double press that
 * opened the sheet.
 */
const DOUBLE_PRESS_TIME = 400;

interface Circumstances {
  blocked: boolean;
  /** The size of the sheet's host, which is smaller than the window in the modal screens of tablets. */
  host: HostSize | undefined;
}

/** The settings that all sheets share. */
export function useSheetSettings({
  blocked,
  host,
}: Circumstances): Omit<BottomSheetProps, 'children' | 'snapPoints'> {
  const { colors } = useTheme();
  const isTablet = useIsTablet();
  const { top } = useSafeAreaInsets();
  const window = useWindowDimensions();
  const { width, height } = host ?? window;
  const { isNavigationModal } = use(NavigationModalScreenContainerContext);

  return {
    backdropComponent: SheetBackdrop,
    backgroundComponent: SheetBackground,
    handleComponent: blocked ? null : SheetHandle,
    animationConfigs: useReducedMotion() ? JUMP : MOVEMENT,
    accessible: false,
    accessibilityRole: null,
    accessibilityLabel: null,
    handleIndicatorStyle: { width: HANDLE_WIDTH, backgroundColor: colors.bottomModalForeground },
    enablePanDownToClose: !blocked,
    enableOverDrag: !blocked,
    keyboardBlurBehavior: 'restore',
    maxDynamicContentSize: height - top,
    style: [
      isNavigationModal && { elevation: 10, shadowOpacity: 0.08, shadowColor: '#000', shadowRadius: 24 },
      isTablet && { width: TABLET_SHEET_WIDTH, marginHorizontal: (width - TABLET_SHEET_WIDTH) / 2 },
    ],
  };
}

/** Dims the screen below a sheet in proportion to the sheet's height. A press closes the sheet. */
function SheetBackdrop({ animatedIndex, style }: BottomSheetBackdropProps) {
  const { t } = useTranslation();
  const { backdropOpacity, leave } = useSheetFrame();
  const { isNavigationModal } = use(NavigationModalScreenContainerContext);
  const opacity = isNavigationModal ? OPACITY_OVER_MODAL_SCREEN : backdropOpacity;
  const shownAt = useRef(0);
  useEffect(() => {
    shownAt.current = performance.now();
  }, []);

  const fade = useAnimatedStyle(() => ({
    display: animatedIndex.get() > -1 ? 'flex' : 'none',
    opacity: interpolate(animatedIndex.get(), [-1, 0], [0, opacity], Extrapolation.CLAMP),
  }));

  return (
    <AnimatedBox
      {...getDismissAreaProps(t('close'), leave)}
      onStartShouldSetResponder={() => true}
      onResponderRelease={() => {
        if (performance.now() - shownAt.current > DOUBLE_PRESS_TIME) leave();
      }}
      style={[style, { backgroundColor: '#000' }, fade]}
    />
  );
}

function SheetBackground({ style }: Pick<BottomSheetBackgroundProps, 'style'>) {
  return (
    <Box
      pointerEvents="none"
      backgroundColor="bottomModalBackground"
      borderTopLeftRadius="m"
      borderTopRightRadius="m"
      style={style}
    />
  );
}

/**
 * The handle of a sheet. It is hidden from the keyboard and screen readers, which have other ways to close the sheet.
 */
function SheetHandle(props: BottomSheetHandleProps) {
  return (
    <MeasuredView measures="handleHeight">
      <BottomSheetHandle
        {...props}
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        accessibilityHint={null}
      />
    </MeasuredView>
  );
}
