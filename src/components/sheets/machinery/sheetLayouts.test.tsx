import * as system from '@/platform/system';
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import type { SharedValue } from 'react-native-reanimated';
import { createRef, type ReactElement } from 'react';
import { NavigationModalScreenContainerContext, SheetFrameContext } from '../sheetContexts';
import { RegularLayout } from './sheetLayouts';
import { useSheetSettings } from './useSheetSettings';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 34 }) }));

const renderSheet = (sheet: ReactElement) =>
  render(<SheetFrameContext value={{ backdropOpacity: 0, leave: () => {} }}>{sheet}</SheetFrameContext>);

test.each([
  ['the edge of the screen', false, 46],
  ['the keyboard', true, 12],
])('the content of a sheet ends just above %s', (_, isVisible, paddingBottom) => {
  jest.mocked(useKeyboardState).mockReturnValue(isVisible);
  renderSheet(
    <RegularLayout
      ref={createRef()}
      contentProps={{ isCovered: false, coversScreen: true, withPadding: true }}
    />,
  );
  const [sheet] = screen.UNSAFE_getAllByProps({ role: 'dialog' });
  expect(StyleSheet.flatten(sheet?.props.style)).toMatchObject({ paddingBottom });
});

test('in a modal screen, dragging a sheet cancels the press of the button under the finger', () => {
  renderSheet(
    <NavigationModalScreenContainerContext value={{ isNavigationModal: true }}>
      <RegularLayout
        ref={createRef()}
        contentProps={{ isCovered: false, coversScreen: true, withPadding: true }}
      />
    </NavigationModalScreenContainerContext>,
  );
  const [sheet] = screen.UNSAFE_getAllByProps({ role: 'dialog' });
  const isTakenAt = (currentPageY: number) => {
    const touch = { touchActive: true, previousPageY: 0, currentPageY, currentTimeStamp: currentPageY };
    const touchHistory = {
      touchBank: [touch],
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: currentPageY,
    };
    return sheet?.props.onMoveShouldSetResponderCapture({ touchHistory });
  };
  expect([3, 30].map(isTakenAt)).toEqual([false, true]);
});

test('in a modal screen of an iPad, which is narrower than the window, a sheet is centred', () => {
  jest.replaceProperty(system, 'operatingSystem', 'ios');
  Dimensions.set({ window: { width: 1024, height: 1366, scale: 2, fontScale: 1 } });
  const host = { width: 704, height: 1000 };
  const { result } = renderHook(() => useSheetSettings({ blocked: false, host }));
  expect(StyleSheet.flatten(result.current.style)).toMatchObject({ width: 400, marginHorizontal: 152 });
});

test('on iPhones, screen readers and switches close a sheet by a button, which is the area around the sheet', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const leave = jest.fn();
  const { result } = renderHook(() => useSheetSettings({ blocked: false, host: undefined }));
  const Backdrop = result.current.backdropComponent!;
  const position = { get: () => 0 } as SharedValue<number>;
  render(
    <SheetFrameContext value={{ backdropOpacity: 0.5, leave }}>
      <Backdrop animatedIndex={position} animatedPosition={position} style={{}} />
    </SheetFrameContext>,
  );
  fireEvent(screen.getByRole('button', { name: 'Fermer' }), 'accessibilityTap');
  expect(leave).toHaveBeenCalledTimes(1);
});
