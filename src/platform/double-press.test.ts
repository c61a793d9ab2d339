import type { GestureResponderEvent } from 'react-native';
import { isStrayPress } from './double-press';

const press = (currentTarget: string, timestamp?: number, pageX?: number) =>
  isStrayPress({
    currentTarget,
    nativeEvent: { timestamp, pageX, pageY: 60 },
  } as never as GestureResponderEvent);

test('the rest of a double press does nothing on the element that has appeared under the finger', () => {
  expect(press('back arrow of the conversation', 1000, 30)).toBe(false);
  expect(press('back arrow of the ride', 1150, 34)).toBe(true);
  expect(press('back arrow of the ride', 1300, 34)).toBe(true);
  expect(press('back arrow of the ride', 1500, 34)).toBe(false);
});

test('quick presses on one element, on elements apart and by a screen reader count', () => {
  const presses = [press('plus', 3000, 30), press('plus', 3150, 30), press('minus', 3300, 80), press('plus')];
  expect(presses).toEqual([false, false, false, false]);
});
