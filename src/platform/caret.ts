import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import { getCaretPlace, type TypedText } from './getCaretPlace';

/**
 * Keeps the caret in place when a mask reformats the text. Takes the text that the input shows, and returns a function
 * to call in the input's `onChange`.
 */
export type UseCaret = (text: string) => (event: TextInputChangeEvent) => void;

/** React Native's types lack the caret, which both systems send with each change. */
type Change = TextInputChangeEvent['nativeEvent'] & { selection?: { end: number } };

/** Android keeps the caret at about the same fraction of the text, iOS at the same distance from its end. */
export const useCaret: UseCaret = (text) => {
  const [typed, setTyped] = useState<TypedText & { input: TextInput }>();
  const restoreCaret = useEffectEvent(() => {
    // Leave a text alone that was not reformatted: the keyboard may be composing a word.
    if (!typed || typed.typedText === text) return;
    const place = getCaretPlace(typed, text);
    typed.input.setSelection(place, place);
  });
  // Move the caret after the new text: the input sends the text in a layout effect of its own, which runs first.
  useLayoutEffect(() => restoreCaret(), [typed]);

  return ({ target, nativeEvent }) => {
    const { text: typedText, selection } = nativeEvent as Change;
    if (!selection) return;
    // When Android fills in a text, it reports the change while the caret is still at the start.
    const isFilledIn = selection.end === 0 && typedText.length > text.length;
    const caret = isFilledIn ? typedText.length : selection.end;
    setTyped({ input: target as unknown as TextInput, typedText, caret, previousText: text });
  };
};
