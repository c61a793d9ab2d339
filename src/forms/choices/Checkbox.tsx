import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { CheckboxMark, type CheckboxMarkProps } from './CheckboxMark';

export interface CheckboxProps
  extends Omit<PressableHighlightProps, 'children' | 'onPress'>, Pick<CheckboxMarkProps, 'color' | 'value'> {
  onChange?: (value: boolean) => void;
}

export function Checkbox({ color, value, onChange, ...props }: CheckboxProps) {
  return (
    <PressableHighlight
      role="checkbox"
      aria-checked={value}
      alignSelf="flex-start"
      hitSlop={12}
      onPress={() => onChange?.(!value)}
      {...props}
    >
      <CheckboxMark color={color} value={value} />
    </PressableHighlight>
  );
}
