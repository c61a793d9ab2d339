import { memo, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView } from 'react-native';
import { PressableHighlight, type PressableHighlightProps } from '../buttons/PressableHighlight';
import { Chip, type ChipProps } from '../chips/Chip';
import type { ChipColor } from '../chips/chipColors';
import { Box } from '../primitives/Box';
import { Text } from '../primitives/Text';
import { useTheme } from '../theme/useTheme';

/** The filters by their identifiers, in their order. */
export type FiltersListItems = Record<string, { label: string; count?: number }>;

interface FiltersListProps {
  filters: FiltersListItems;
  selectedFilter: string;
  onChange: (filter: string) => void;
  itemColors?: FilterColors;
}

/** One choice among chips, which scrolls to the chosen one. */
export function FiltersList({ filters, selectedFilter, onChange, itemColors }: FiltersListProps) {
  const { spacing } = useTheme();
  const scrollView = useRef<ScrollView>(null);
  const positions = useRef(new Map<string, number>());

  const showSelectedFilter = () => {
    const position = positions.current.get(selectedFilter);
    if (position !== undefined) scrollView.current?.scrollTo({ x: position - spacing.m, animated: true });
  };
  const showNewlySelectedFilter = useEffectEvent(showSelectedFilter);
  useEffect(() => showNewlySelectedFilter(), [selectedFilter]);

  return (
    <ScrollView
      ref={scrollView}
      role="radiogroup"
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: spacing.m, gap: spacing.s }}
    >
      {Object.entries(filters).map(([id, filter]) => (
        <Box
          key={`filter_${id}`}
          onLayout={({ nativeEvent }) => {
            positions.current.set(id, nativeEvent.layout.x);
            // At the opening, and when other labels or counts have moved it.
            if (id === selectedFilter) showSelectedFilter();
          }}
        >
          <FiltersListItem
            id={id}
            {...filter}
            isSelected={id === selectedFilter}
            onChange={onChange}
            colors={itemColors}
          />
        </Box>
      ))}
    </ScrollView>
  );
}

interface FilterColors {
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
const FiltersListItem = memo(FilterChip);

interface WithCountChipProps extends Omit<ChipProps, 'children'> {
  count?: number;
  children: string;
}

/** "En cours - 3" */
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
