import * as system from '@/platform/system';
import { render, screen } from '@testing-library/react-native';
import { StatusBar } from 'expo-status-bar';
import { Dimensions } from 'react-native';
import { ModalLayout } from './ModalLayout';

test.each([
  ['an iPhone', 'ios', 390, ['light']],
  ['an iPad', 'ios', 820, []],
  ['an Android phone', 'android', 390, []],
] as const)('above a modal screen, the status bar is readable on %s', (_, operatingSystem, width, styles) => {
  jest.replaceProperty(system, 'operatingSystem', operatingSystem);
  Dimensions.set({ window: { width, height: 844, scale: 3, fontScale: 1 } });
  render(
    <ModalLayout route={{}}>
      <></>
    </ModalLayout>,
  );
  expect(screen.UNSAFE_queryAllByType(StatusBar).map(({ props }) => props.style)).toEqual(styles);
});
