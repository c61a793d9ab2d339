import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { type HostInstance, View } from 'react-native';
import { TextInput, type TextInputProps } from './TextInput';

const mockBlur = jest.fn();
const mockSetTextAndSelection = jest.fn();
jest.unmock('react-native/Libraries/Components/TextInput/TextInput');
jest.mock('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent', () => ({
  __esModule: true,
  default: 'AndroidTextInput',
  Commands: {
    blur: (...input: unknown[]) => mockBlur(...input),
    setTextAndSelection: (...order: unknown[]) => mockSetTextAndSelection(...order),
  },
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

/** Types into the input as on Android, where a text that the app sets moves the caret to the same fraction of it. */
function renderAndroidField(props: TextInputProps) {
  const node = {} as HostInstance;
  const native = { text: props.value ?? '', caret: 0, eventCount: 0 };
  mockSetTextAndSelection.mockImplementation((_input, eventCount, text, start) => {
    if (eventCount < native.eventCount) return;
    if (text !== null) {
      native.caret = Math.floor((native.caret * text.length) / native.text.length);
      native.text = text;
    }
    if (start >= 0) native.caret = start;
  });
  function Field() {
    const [value, setValue] = useState(props.value);
    return <TextInput {...props} testID="input" value={value} onChangeText={setValue} />;
  }
  render(<Field />, { createNodeMock: () => node });

  const change = (start: number, end: number, key: string) => {
    native.text = native.text.slice(0, start) + key + native.text.slice(end);
    native.caret = start + key.length;
    // Android's input counts two events for each change: one for its state update, and one for this event.
    native.eventCount += 2;
    const { text, caret, eventCount } = native;
    const nativeEvent = { text, eventCount, selection: { start: caret, end: caret } };
    act(() => void fireEvent(screen.getByTestId('input'), 'change', { target: node, nativeEvent }));
  };
  return {
    native,
    type: (keys: string) => [...keys].forEach((key) => change(native.caret, native.caret, key)),
    erase: () => change(native.caret - 1, native.caret, ''),
  };
}

test('digits typed into the middle of a masked text keep their order, and backspace passes its blanks', () => {
  const mask = [/\d/, /\d/, ' ', /\d/, /\d/, ' ', /\d/, /\d/, ' ', /\d/, /\d/];
  const { native, type, erase } = renderAndroidField({ useMask: true, mask, value: '06 12 78' });
  native.caret = 5;
  type('34');
  expect(native).toMatchObject({ text: '06 12 34 78', caret: 9 });

  native.caret = 6;
  erase();
  erase();
  expect(native).toMatchObject({ text: '06 13 47 8', caret: 4 });
});
