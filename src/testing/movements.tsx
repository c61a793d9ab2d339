/*
 * Stand-ins for native parts that move. Their events come as late as on a phone, because users press buttons before
 * them. `jest.setup.js` mounts them.
 */
import type BottomSheet from '@gorhom/bottom-sheet';
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { AppState } from 'react-native';
import type { ScreenStackItem } from 'react-native-screens';

type ScreenProps = Parameters<typeof ScreenStackItem>[0];

/** How long a screen moves in on Android, in milliseconds. */
const TRANSITION = 350;

/** A screen of the native stack. As on Android, its event stays away if the app is paused when the transition ends. */
export function createMovingScreen(Screen: typeof ScreenStackItem) {
  return function MovingScreen(props: ScreenProps) {
    const appear = useEffectEvent(() => {
      if (AppState.currentState !== 'background') props.onAppear?.({} as never);
    });
    useEffect(() => {
      const timer = setTimeout(() => appear(), TRANSITION);
      return () => clearTimeout(timer);
    }, []);
    return <Screen {...props} />;
  };
}

/** On a busy Android phone, a sheet that mounts stays below the edge of the screen until it is sent up. */
export const busyPhone = { isBusy: false };

/**
 * A sheet that behaves like those of the sheet package. An interrupted movement does not report its end. An order to go
 * where the sheet already is, or is going, reports nothing. The callbacks that run are those of the render in which the
 * movement began.
 */
export function MovingSheet({ ref, ...props }: BottomSheetProps & { ref?: Ref<Partial<BottomSheet>> }) {
  const { index: firstIndex = 0, snapPoints, children } = props;
  const movement = useRef({
    from: -1,
    to: -1,
    isForced: false,
    timer: undefined as unknown as NodeJS.Timeout,
  });

  const move = (to: number, isForced = false) => {
    const { from, to: lastTo, isForced: isClosingForGood, timer } = movement.current;
    if (to === lastTo || isClosingForGood) return;
    clearTimeout(timer);
    const { onAnimate, onChange, onClose } = props;
    if (to !== from) onAnimate?.(from, to, 0, 0);
    const end = () => {
      movement.current = { ...movement.current, from: to, isForced: false };
      if (to !== from) onChange?.(to, 0, 0);
      if (to === -1) onClose?.();
    };
    movement.current = { from, to, isForced, timer: setTimeout(end, 250) };
  };
  const rise = useEffectEvent(() => {
    if (!busyPhone.isBusy) move(firstIndex);
  });
  useEffect(() => {
    rise();
    return () => clearTimeout(movement.current.timer);
  }, [firstIndex]);

  useImperativeHandle(ref, () => ({
    snapToIndex: (index) => move(index),
    expand: () => move([snapPoints ?? [0]].flat().length - 1),
    collapse: () => move(0),
    close: () => move(-1),
    forceClose: () => move(-1, true),
  }));
  return children as ReactNode;
}
