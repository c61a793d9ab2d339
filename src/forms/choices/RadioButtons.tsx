import { Box, type BoxProps } from '@/components/primitives/Box';
import { RadioButton } from './RadioButton';

export interface RadioItem {
  label: string;
  disabled?: boolean;
}

/** The choices of a group by their keys. JavaScript lists keys that are whole numbers first, in ascending order. */
export type RadioItems = Readonly<Record<string, RadioItem>>;

/** Splits the choices into rows of `nbPerRow`. The last row may be shorter. */
function getRadioRows(items: RadioItems, nbPerRow: number): [key: string, item: RadioItem][][] {
  const entries = Object.entries(items);
  const rowCount = Math.ceil(entries.length / nbPerRow);
  return Array.from({ length: rowCount }, (_, row) => entries.slice(row * nbPerRow, (row + 1) * nbPerRow));
}

export interface RadioButtonsProps extends Omit<BoxProps, 'children'> {
  items: RadioItems;
  /** The key of the chosen item. */
  value?: string;
  onChange?: (key: string) => void;
  variant?: 'row';
  nbPerRow?: number;
}

/** A group of radio buttons. */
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
