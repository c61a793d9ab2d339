import { type ReactElement, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import { Box } from '../primitives/Box';
import { useTheme } from '../theme/useTheme';
import { HORIZONTAL } from './horizontal';

interface FiltersRowProps<Filter> {
  filters: readonly Filter[];
  selectedId: string;
  /** Renders one filter, which must be a radio button. */
  renderFilter: (filter: Filter) => ReactElement;
  contentContainerStyle?: ViewStyle;
}

/** A horizontal radio group that scrolls to the chosen filter. */
export function FiltersRow<Filter extends { id: string }>({
  filters,
  selectedId,
  renderFilter,
  contentContainerStyle,
}: FiltersRowProps<Filter>) {
  const { spacing } = useTheme();
  const scrollView = useRef<ScrollView>(null);
  const positions = useRef(new Map<string, number>());

  const showSelectedFilter = () => {
    const position = positions.current.get(selectedId);
    if (position !== undefined) scrollView.current?.scrollTo({ x: position, animated: true });
  };
  const showNewlySelectedFilter = useEffectEvent(showSelectedFilter);
  useEffect(() => showNewlySelectedFilter(), [selectedId]);

  return (
    <ScrollView
      ref={scrollView}
      {...HORIZONTAL}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[{ paddingHorizontal: spacing.m }, contentContainerStyle]}
    >
      {/* Leave the role off the scroll view: Android's screen reader scrolls only views without a role of their own. */}
      <Box role="radiogroup" flexDirection="row" gap="s">
        {filters.map((filter) => (
          <Box
            key={`filter_${filter.id}`}
            onLayout={({ nativeEvent }) => {
              positions.current.set(filter.id, nativeEvent.layout.x);
              // Scroll at the first layout, and again when new labels or counts have moved the chosen filter.
              if (filter.id === selectedId) showSelectedFilter();
            }}
          >
            {renderFilter(filter)}
          </Box>
        ))}
      </Box>
    </ScrollView>
  );
}
