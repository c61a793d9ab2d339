import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { TextInput } from './TextInput';

const mockBlur = jest.fn();
jest.unmock('react-native/Libraries/Components/TextInput/TextInput');
jest.mock('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent', () => ({
  __esModule: true,
  default: 'AndroidTextInput',
  Commands: { blur: (...input: unknown[]) => mockBlur(...input) },
}));

test('an input that unmounts while it has the focus closes the keyboard', () => {
  const createNodeMock = () => ({ blur: () => {} });
  const { rerender } = render(
    <View>
      <TextInput testID="input" />
    </View>,
    { createNodeMock },
  );
  rerender(<View />);
  expect(mockBlur).not.toHaveBeenCalled();

  rerender(
    <View>
      <TextInput testID="input" />
    </View>,
  );
  fireEvent(screen.getByTestId('input'), 'focus', { nativeEvent: {} });
  rerender(<View />);
  expect(mockBlur).toHaveBeenCalledTimes(1);
});
