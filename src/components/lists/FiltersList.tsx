import { memo } from 'react';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { Chip, type ChipProps } from '../chips/Chip';
import type { ChipColor } from '../chips/chipColors';
import { Text } from '../primitives/Text';
import { FiltersRow } from './FiltersRow';

/**
 * The filters by their identifiers, in the order in which they are shown. A `count` that is undefined is still loading:
 * its chip keeps room for it.
 */
type FiltersListItems = Record<string, { label: string; count?: number }>;

interface FiltersListProps {
  filters: FiltersListItems;
  selectedFilter: string;
  onChange: (filter: string) => void;
  itemColors?: FilterColors;
}

/** A row of chips of which one is chosen. */
export function FiltersList({ filters, selectedFilter, onChange, itemColors }: FiltersListProps) {
  return (
    <FiltersRow
      filters={Object.entries(filters).map(([id, filter]) => ({ id, ...filter }))}
      selectedId={selectedFilter}
      renderFilter={(filter) => (
        <FiltersListItem
          {...filter}
          isCountMissing={'count' in filter && filter.count === undefined}
          isSelected={filter.id === selectedFilter}
          onChange={onChange}
          colors={itemColors}
        />
      )}
    />
  );
}

interface FilterColors {
  default: ChipColor;
  selected: ChipColor;
}

const DEFAULT_COLORS: FilterColors = { default: 'default', selected: 'defaultContrasted' };

interface FiltersListItemProps extends Omit<PressableHighlightProps, 'children' | 'onPress' | 'id'> {
  id: string;
  label: string;
  count?: number;
  isCountMissing?: boolean;
  isSelected: boolean;
  onChange: (id: string) => void;
  colors?: FilterColors;
}

function FilterChip({
  id,
  label,
  count,
  isCountMissing = false,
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
      <WithCountChip
        count={count}
        color={isSelected ? colors.selected : colors.default}
        paddingHorizontal={isCountMissing ? 'mToL' : 's'}
      >
        {label}
      </WithCountChip>
    </PressableHighlight>
  );
}

/** Memoised: another choice changes only two chips. */
const FiltersListItem = memo(FilterChip);

interface WithCountChipProps extends Omit<ChipProps, 'children'> {
  count?: number;
  children: string;
}

/** A filter with the number of its items, such as "En cours - 3". */
function WithCountChip({ count, children, ...props }: WithCountChipProps) {
  return (
    <Chip {...props}>
      {({ contentColor }) => (
        <Text customColor={contentColor}>
          {children}
          {count !== undefined && (
            <>
              {' - '}
              <Text fontFamily="bold">{count}</Text>
            </>
          )}
        </Text>
      )}
    </Chip>
  );
}
