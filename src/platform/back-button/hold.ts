import { BackHandler } from 'react-native';
import type { HoldBackButton } from './holdTypes';

let holds: { onPress?: () => void }[] = [];

/** Answers whether the back button is held; the latest hold then hears of the press. */
export function pressHeldBackButton(): boolean {
  const hold = holds.at(-1);
  hold?.onPress?.();
  return hold !== undefined;
}

/** Phones ask the latest listener first. */
export function prepareBackButton(): void {}

export const holdBackButton: HoldBackButton = (onPress) => {
  const hold = { onPress };
  holds = [...holds, hold];
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => pressHeldBackButton());
  return () => {
    holds = holds.filter((other) => other !== hold);
    subscription.remove();
  };
};
