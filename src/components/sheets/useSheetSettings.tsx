import type { BottomSheetBackdropProps, BottomSheetProps } from '@gorhom/bottom-sheet';
import { use, useCallback } from 'react';
import { Easing } from 'react-native-reanimated';
import { useIsTablet } from '../theme/useIsTablet';
import { useTheme } from '../theme/useTheme';
import { useWindowDimensions } from '../theme/useWindowDimensions';
import { NavigationModalScreenContainerContext } from './NavigationModalScreenContainerContext';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetBackground } from './SheetBackground';
import { SheetHandle } from './SheetHandle';

const TABLET_SHEET_WIDTH = 400;
const HANDLE_WIDTH = 30;
const MOVEMENT = { duration: 250, easing: Easing.out(Easing.exp) };
const OPACITY_OVER_MODAL_SCREEN = 0.05;

interface SheetSettingsArguments {
  blocked: boolean;
  backdropOpacity: number;
}

/** What all sheets have in common. */
export function useSheetSettings({
  blocked,
  backdropOpacity,
}: SheetSettingsArguments): Omit<BottomSheetProps, 'children' | 'snapPoints'> {
  const { colors } = useTheme();
  const isTablet = useIsTablet();
  const { width } = useWindowDimensions();
  const { isNavigationModal } = use(NavigationModalScreenContainerContext);
  const opacity = isNavigationModal ? OPACITY_OVER_MODAL_SCREEN : backdropOpacity;

  // A new function would be a new component: the backdrop would go and come back.
  const renderBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => <SheetBackdrop {...props} opacity={opacity} blocked={blocked} />,
    [opacity, blocked],
  );

  return {
    backdropComponent: renderBackdrop,
    backgroundComponent: SheetBackground,
    handleComponent: blocked ? null : SheetHandle,
    animationConfigs: MOVEMENT,
    accessible: false,
    accessibilityRole: null,
    accessibilityLabel: null,
    handleIndicatorStyle: { width: HANDLE_WIDTH, backgroundColor: colors.bottomModalForeground },
    enablePanDownToClose: !blocked,
    enableOverDrag: !blocked,
    keyboardBlurBehavior: 'restore',
    style: [
      isNavigationModal && { elevation: 10, shadowOpacity: 0.08, shadowColor: '#000', shadowRadius: 24 },
      isTablet && { width: TABLET_SHEET_WIDTH, marginHorizontal: (width - TABLET_SHEET_WIDTH) / 2 },
    ],
  };
}
