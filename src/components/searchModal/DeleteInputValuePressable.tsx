import CloseIcon from '@assets/icons/close.svg';
import { ACCESSIBILITY_NAMES } from '../accessibilityNames';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { TextFieldIcon } from '../fields/TextFieldIcon';

/** Empties the field in which it stands. */
export function DeleteInputValuePressable(props: Omit<PressableHighlightProps, 'children'>) {
  return (
    <PressableHighlight aria-label={ACCESSIBILITY_NAMES.clearField} hitSlop={11} {...props}>
      <TextFieldIcon icon={CloseIcon} />
    </PressableHighlight>
  );
}
