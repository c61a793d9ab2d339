import { Box, type BoxProps } from '@/components/primitives/Box';
import { RadioButton } from './RadioButton';
import { getRadioRows, type RadioItems } from './radioItems';

export interface RadioButtonsProps extends Omit<BoxProps, 'children'> {
  items: RadioItems;
  /** The key of the chosen item. */
  value?: string;
  onChange?: (key: string) => void;
  variant?: 'row';
  nbPerRow?: number;
}

/** One choice among a few. */
export function RadioButtons({ items, value, onChange, variant, nbPerRow = 1, ...props }: RadioButtonsProps) {
  return (
    <Box role="radiogroup" {...props}>
      {getRadioRows(items, nbPerRow).map((row, index) => (
        <Box key={row[0]?.[0]} flexDirection="row">
          {row.map(([key, { label, disabled }]) => (
            <RadioButton
              key={key}
              variant={variant}
              isSelected={key === value}
              disabled={disabled}
              flex={1}
              marginTop={index > 0 ? 'm' : undefined}
              onPress={() => onChange?.(key)}
            >
              {label}
            </RadioButton>
          ))}
        </Box>
      ))}
    </Box>
  );
}
