import type { ReactNode, Ref } from 'react';
import type { GestureResponderEvent, Role, ScrollView, ScrollViewProps, ViewProps } from 'react-native';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Whether the focused field is kept above the keyboard. */
  enabled?: boolean;
  /** The room kept between the focused field and the keyboard. */
  bottomOffset?: number;
  /** Whether the content stays where it is when the keyboard goes. */
  disableScrollOnKeyboardHide?: boolean;
}

export interface KeyboardAvoidingViewProps extends ViewProps {
  /** More room above the keyboard, or less. */
  keyboardVerticalOffset?: number;
}

export interface KeyboardProviderProps {
  children: ReactNode;
}

/** What lets the key that belongs to a control of that role press it, where nobody else sees to it. */
export type GetPressKeyProps = (
  role: Role | undefined,
  press: (event: GestureResponderEvent) => void,
) => object;

/** Gives what must hear that a text input has the focus. The keyboard then goes when the input does. */
export type UseKeyboardEnd = () => () => void;
