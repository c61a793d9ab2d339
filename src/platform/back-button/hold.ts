import { BackHandler } from 'react-native';
import type { HoldBackButton } from './holdTypes';

let holds = 0;

export function isBackButtonHeld(): boolean {
  return holds > 0;
}

/** Phones ask the latest listener first. */
export function prepareBackButton(): void {}

export const holdBackButton: HoldBackButton = (onPress) => {
  holds += 1;
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress?.();
    return true;
  });
  return () => {
    holds -= 1;
    subscription.remove();
  };
};
