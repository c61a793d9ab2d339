import { BackHandler } from 'react-native';

/** The handler returns true to keep the press from the next listener. Returns a function that removes the listener. */
export type AddBackButtonListener = (handler: () => boolean) => () => void;

/**
 * Until the returned function is called, a press of the back button leaves the screen as it is and only calls `onPress`
 * of the latest hold.
 */
export type HoldBackButton = (onPress?: () => void) => () => void;

let holds: { onPress?: () => void }[] = [];

function pressHeldButton(): boolean {
  const hold = holds.at(-1);
  hold?.onPress?.();
  return hold !== undefined;
}

export const holdBackButton: HoldBackButton = (onPress) => {
  const hold = { onPress };
  holds = [...holds, hold];
  // `BackHandler` keeps one listener of each function, so each hold needs a function of its own.
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => pressHeldButton());
  return () => {
    holds = holds.filter((other) => other !== hold);
    subscription.remove();
  };
};

export const addBackButtonListener: AddBackButtonListener = (handler) => {
  // `BackHandler` calls the newest listener first: a listener added after a hold must respect it.
  const subscription = BackHandler.addEventListener(
    'hardwareBackPress',
    () => pressHeldButton() || handler(),
  );
  return () => subscription.remove();
};

/** Does nothing on phones: only browsers have a history to prepare, see `back-button.web.ts`. */
export function prepareBackButton(): void {}

/**
 * Whether the navigation's current action comes from the browser's back button, which resets the whole state. On phones
 * the button dispatches an ordinary "GO_BACK" action.
 */
export function isBackButtonPressed(): boolean {
  return false;
}
