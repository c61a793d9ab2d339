import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { Switch } from '@/components/controls/Switch';
import { Text } from '@/components/primitives/Text';
import { Layer } from '@/platform/layers';
import { createControlledField } from './createControlledField';
import { FormField, type FormFieldProps } from './FormField';

export interface ControlledSwitchTwinProps extends Omit<FormFieldProps, 'label' | 'children'> {
  value: boolean | null | undefined;
  onChange: (value: boolean) => void;
  /** Stands beside the switch; a pair tells what each position means. */
  label: string | { on: string; off: string };
}

/** The field as it looks, bound to no form. */
export function MemoizedControlledSwitch({ value, onChange, label, ...props }: ControlledSwitchTwinProps) {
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
        {/* The row answers for its switch, or one press would count twice. */}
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
