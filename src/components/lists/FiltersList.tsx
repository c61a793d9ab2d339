import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';
import { type FilterColors, FiltersListItem } from './FiltersListItem';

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
