import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Switch } from '@/components/fields/Switch';
import { Text } from '@/components/primitives/Text';
import { Layer } from '@/platform/layers';
import { createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';

interface ControlledSwitchTwinProps extends Omit<FormFieldProps, 'label' | 'children'> {
  value: boolean | null | undefined;
  onChange: (value: boolean) => void;
  /** The text beside the switch, or one text for each position. */
  label: string | { on: string; off: string };
}

/** The field without a form: it shows the `value` that it is given. */
function MemoizedControlledSwitch({ value, onChange, label, ...props }: ControlledSwitchTwinProps) {
  const isOn = Boolean(value);
  return (
    <FormField {...props}>
      <PressableHighlight
        role="switch"
        aria-checked={isOn}
        flexDirection="row"
        alignItems="center"
        hitSlop={{ top: 8, bottom: 8 }}
        onPress={() => onChange(!isOn)}
      >
        {/* Hide the switch from touches and screen readers: the row handles the press. */}
        <Layer isCovered pointerEvents="none">
          <Switch value={isOn} marginRight="s" />
        </Layer>
        <Text color="highlighted" flex={1}>
          {typeof label === 'string' ? label : label[isOn ? 'on' : 'off']}
        </Text>
      </PressableHighlight>
    </FormField>
  );
}

export const ControlledSwitch = createControlledField(MemoizedControlledSwitch);
