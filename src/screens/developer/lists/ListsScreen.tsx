import { FastList } from '@/components/lists/FastList';
import { FiltersList } from '@/components/lists/FiltersList';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTheme } from '@/components/theme/useTheme';
import { useState } from 'react';
import { ListCard } from './ListCard';

const ITEMS = Array.from({ length: 1000 }, (_, index) => index + 1);
const KINDS = { cards: { label: 'Cards' }, texts: { label: 'Texts' } };

/** A thousand cards, beside as many plain texts. */
export function ListsScreen() {
  const { spacing } = useTheme();
  const [kind, setKind] = useState('cards');
  const [items, setItems] = useState(ITEMS);
  const remove = (item: number) => setItems((current) => current.filter((other) => other !== item));

  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label="Lists" />
      <Box marginVertical="s">
        <FiltersList filters={KINDS} selectedFilter={kind} onChange={setKind} />
      </Box>
      <FastList
        key={kind}
        testID="list"
        data={items}
        keyExtractor={(item) => `item-${item}`}
        contentContainerStyle={{ paddingHorizontal: spacing.m }}
        renderItem={({ item }) =>
          kind === 'cards' ? (
            <ListCard item={item} onRemove={() => remove(item)} />
          ) : (
            <Text paddingVertical="s">{`Text ${item}`}</Text>
          )
        }
      />
    </Box>
  );
}
