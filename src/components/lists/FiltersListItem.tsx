import { memo } from 'react';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import type { ChipColor } from '../chips/chipColors';
import { WithCountChip } from './WithCountChip';

export interface FilterColors {
  default: ChipColor;
  selected: ChipColor;
}

export const DEFAULT_COLORS: FilterColors = { default: 'default', selected: 'defaultContrasted' };

interface FiltersListItemProps extends Omit<PressableHighlightProps, 'children' | 'onPress' | 'id'> {
  id: string;
  label: string;
  count?: number;
  isSelected: boolean;
  onChange: (id: string) => void;
  colors?: FilterColors;
}

function FilterChip({
  id,
  label,
  count,
  isSelected,
  onChange,
  colors = DEFAULT_COLORS,
  ...props
}: FiltersListItemProps) {
  return (
    <PressableHighlight
      role="radio"
      aria-checked={isSelected}
      hitSlop={{ top: 7, bottom: 7 }}
      onPress={() => onChange(id)}
      {...props}
    >
      <WithCountChip count={count} color={isSelected ? colors.selected : colors.default}>
        {label}
      </WithCountChip>
    </PressableHighlight>
  );
}

/** A choice changes two of many chips. */
export const FiltersListItem = memo(FilterChip);
