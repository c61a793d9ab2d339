import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { DISABLED_FIELDS_OPACITY } from '@/components/fields/textFieldConstants';
import { Box } from '@/components/primitives/Box';
import { isPlainText } from '@/components/primitives/isPlainText';
import { Text } from '@/components/primitives/Text';
import { Checkbox, CheckboxMark } from '../choices/Checkbox';
import { createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';

type CheckedValue = true | number | string;

interface ControlledCheckboxAndContentTwinProps extends FormFieldProps {
  /** The content as a text, if `children` is not plain text. */
  'aria-label'?: string;
  value: CheckedValue | false | null | undefined;
  /**
   * The value of the form while the checkbox is ticked. If ticking confirms something that may change, such as an
   * insurance, pass what identifies it.
   */
  checkedValue?: CheckedValue;
  onChange: (value: CheckedValue | false) => void;
}

/** A checkbox whose whole row can be pressed. */
function MemoizedControlledCheckboxAndContent({
  value,
  checkedValue = true,
  onChange,
  children,
  'aria-label': label,
  disabled,
  ...props
}: ControlledCheckboxAndContentTwinProps) {
  const isTicked = value === checkedValue;
  const toggle = () => onChange(!isTicked && checkedValue);
  const look = { color: props.error ? 'error' : 'primary', value: isTicked, alignSelf: 'center' } as const;
  const isPlain = isPlainText(children);
  const role = isPlain
    ? ({ role: 'checkbox', 'aria-checked': isTicked, 'aria-label': label } as const)
    : // Screen readers use the checkbox inside: as a checkbox itself, the row would hide links in its content.
      ({ role: 'none', accessible: false, focusable: false } as const);
  return (
    <FormField {...props}>
      <PressableHighlight {...role} disabled={disabled} hitSlop={{ top: 12, bottom: 12 }} onPress={toggle}>
        <Box flexDirection="row" alignItems="center" opacity={disabled ? DISABLED_FIELDS_OPACITY : undefined}>
          {isPlain ? (
            <CheckboxMark {...look} />
          ) : (
            <Checkbox {...look} aria-label={label} disabled={disabled} onChange={toggle} />
          )}
          <Box flex={1} marginLeft="m">
            {isPlain ? <Text color="highlighted">{children}</Text> : children}
          </Box>
        </Box>
      </PressableHighlight>
    </FormField>
  );
}

export const ControlledCheckboxAndContent = createControlledField(MemoizedControlledCheckboxAndContent);
