import type { UseCaret } from './caret';
import { getCaretPlace } from './getCaretPlace';

/** Browsers move the caret to the end when the value of an input is set. */
export const useCaret: UseCaret = (previousText) => (event) => {
  const input = event.target as unknown as HTMLInputElement;
  const { value: typedText, selectionEnd: caret } = input;
  // Do nothing for inputs of type "email", which do not expose their selection.
  if (caret === null) return;

  // Wait for the next microtask: React has set the reformatted value by then.
  queueMicrotask(() => {
    if (input.value === typedText) return;
    const place = getCaretPlace({ typedText, caret, previousText }, input.value);
    input.setSelectionRange(place, place);
  });
};
