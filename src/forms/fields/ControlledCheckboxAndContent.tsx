import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { DISABLED_FIELDS_OPACITY } from '@/components/fields/textFieldConstants';
import { Box } from '@/components/primitives/Box';
import { isPlainText } from '@/components/primitives/isPlainText';
import { Text } from '@/components/primitives/Text';
import { Children } from 'react';
import { Checkbox } from '../choices/Checkbox';
import { createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';

export interface ControlledCheckboxAndContentTwinProps extends FormFieldProps {
  /** The content as a text, if `children` is not plain text. */
  'aria-label'?: string;
  value: boolean | null | undefined;
  onChange: (value: boolean) => void;
}

/** A checkbox whose whole row can be pressed. */
export function MemoizedControlledCheckboxAndContent({
  value,
  onChange,
  children,
  'aria-label': label,
  disabled,
  ...props
}: ControlledCheckboxAndContentTwinProps) {
  const name = label ?? (isPlainText(children) ? Children.toArray(children).join('') : undefined);
  const isTicked = Boolean(value);
  const toggle = () => onChange(!isTicked);
  return (
    <FormField {...props}>
      {/* Screen readers use the checkbox inside: as a checkbox itself, the row would hide links in its content. */}
      <PressableHighlight
        role="none"
        accessible={false}
        focusable={false}
        disabled={disabled}
        hitSlop={{ top: 12, bottom: 12 }}
        onPress={toggle}
      >
        <Box flexDirection="row" alignItems="center" opacity={disabled ? DISABLED_FIELDS_OPACITY : undefined}>
          <Checkbox
            aria-label={name}
            color={props.error ? 'error' : 'primary'}
            value={isTicked}
            disabled={disabled}
            alignSelf="center"
            onChange={toggle}
          />
          <Box flex={1} marginLeft="m">
            {isPlainText(children) ? <Text color="highlighted">{children}</Text> : children}
          </Box>
        </Box>
      </PressableHighlight>
    </FormField>
  );
}

export const ControlledCheckboxAndContent = createControlledField(MemoizedControlledCheckboxAndContent);
