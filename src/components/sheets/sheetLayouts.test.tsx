import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { RegularLayout } from './sheetLayouts';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 34 }) }));

test.each([
  ['the edge of the screen', false, 46],
  ['the keyboard', true, 12],
])('a sheet ends just above %s', (_, isVisible, paddingBottom) => {
  jest.mocked(useKeyboardState).mockReturnValue(isVisible);
  render(
    <RegularLayout
      ref={createRef()}
      contentProps={{ isCovered: false, coversScreen: true, withPadding: true }}
    />,
  );
  const [sheet] = screen.UNSAFE_getAllByProps({ role: 'dialog' });
  expect(StyleSheet.flatten(sheet?.props.style)).toMatchObject({ paddingBottom });
});
