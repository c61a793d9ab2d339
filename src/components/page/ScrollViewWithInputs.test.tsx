import { fireEvent, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Keyboard, type ScrollView, Text, type View } from 'react-native';
import type { KeyboardAwareScrollViewProps } from '@/platform/keyboard';
import { KeyboardEvents } from 'react-native-keyboard-controller';
import { ScrollIntoViewContext, ScrollViewWithInputs } from './ScrollViewWithInputs';

const SCREEN_END = 844;
const HEADER_HEIGHT = 100;

const mockScrollTo = jest.fn();
const mockShowFocusedInput = jest.fn();
const mockFrame = {
  measureInWindow: (tell: (...frame: number[]) => void) =>
    tell(0, HEADER_HEIGHT, 390, SCREEN_END - HEADER_HEIGHT),
};

jest.mock('react-native-keyboard-controller', () => ({
  ...jest.requireActual('react-native-keyboard-controller/jest'),
  KeyboardAwareScrollView: function MockScrollView({ ref, children }: KeyboardAwareScrollViewProps) {
    const scrollView = {
      getNativeScrollRef: () => mockFrame,
      getInnerViewRef: () => ({}),
      scrollTo: mockScrollTo,
      assureFocusedInputVisible: mockShowFocusedInput,
    };
    jest
      .requireActual<typeof import('react')>('react')
      .useImperativeHandle(ref, () => scrollView as unknown as ScrollView);
    return children;
  },
}));

/** A refused field, 70 points high. `top` is its distance from the top of the window. */
function RefusedField({ top }: { top: number }) {
  const view = {
    measureInWindow: (tell: (...frame: number[]) => void) => tell(0, top, 390, 70),
    measureLayout: (_content: unknown, tell: (...frame: number[]) => void) => tell(0, top - HEADER_HEIGHT),
  } as unknown as View;
  const scrollIntoView = use(ScrollIntoViewContext);
  return <Text onPress={() => scrollIntoView?.(view)}>show</Text>;
}

test.each([
  ['behind the keyboard', 500, 500, 384],
  ['behind the buttons above the keyboard', 400, 500, 284],
  ['behind the buttons at the end of the screen', 700, undefined, 584],
  ['above the buttons and the keyboard', 320, 500, undefined],
  ['above the buttons at the end of the screen', 600, undefined, undefined],
])('a refused field %s is scrolled to only if it is covered', (_place, top, screenY, y) => {
  mockScrollTo.mockClear();
  const keyboard = screenY === undefined ? undefined : { screenX: 0, screenY, width: 390, height: 344 };
  jest.spyOn(Keyboard, 'metrics').mockReturnValue(keyboard);
  render(
    <ScrollViewWithInputs footer={<Text>Enregistrer</Text>}>
      <RefusedField top={top} />
    </ScrollViewWithInputs>,
  );
  fireEvent(screen.getByText('Enregistrer'), 'layout', { nativeEvent: { layout: { height: 100 } } });
  fireEvent.press(screen.getByText('show'));
  expect(mockScrollTo.mock.calls).toEqual(y === undefined ? [] : [[{ y, animated: true }]]);
});

test('the focused field is scrolled above the keyboard again once the keyboard is open', () => {
  render(<ScrollViewWithInputs />);
  const [event, show] = jest.mocked(KeyboardEvents.addListener).mock.lastCall!;
  expect(event).toBe('keyboardDidShow');
  expect(mockShowFocusedInput).not.toHaveBeenCalled();
  (show as () => void)();
  expect(mockShowFocusedInput).toHaveBeenCalledTimes(1);
});
