import { Avatar } from '@/components/avatars/Avatar';
import { Button } from '@/components/buttons/Button';
import { Card, CardText } from '@/components/cards/Card';
import { CardHandle } from '@/components/cards/CardHandle';
import { Chip } from '@/components/chips/Chip';
import { FastList } from '@/components/lists/FastList';
import { FiltersList } from '@/components/lists/FiltersList';
import { useItemState } from '@/components/actions/itemMemory';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useTheme } from '@/components/theme/useTheme';
import { useToast } from '@/components/toast/useToast';
import { useRef, useState } from 'react';

const ITEMS = Array.from({ length: 1000 }, (_, index) => index + 1);
const KINDS = { cards: { label: 'Cards' }, texts: { label: 'Texts' } };

/** A list of a thousand cards and one of a thousand texts, to test how lists scroll. */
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

interface ListCardProps {
  item: number;
  onRemove: () => void;
}

function ListCard({ item, onRemove }: ListCardProps) {
  const sheet = useRef<BottomModalHandle>(null);
  const [isOpen, setIsOpen] = useItemState('isOpen', false);
  const title = `Card ${item}`;

  return (
    <Card marginBottom="s">
      <Box flexDirection="row" alignItems="center">
        <Avatar />
        <CardText variant="heading3" fontFamily="bold" flex={1} marginHorizontal="s">
          {title}
        </CardText>
        <Chip size="small" color={item % 2 ? 'secondary' : 'warning'}>
          {item % 2 ? 'Publiée' : 'En cours'}
        </Chip>
        <CardHandle aria-label={`Actions on card ${item}`} onPress={() => sheet.current?.present()} />
      </Box>
      <CardText marginTop="s">De Lyon à Grenoble, entre lundi et mercredi</CardText>
      {isOpen && <CardText marginTop="s">{`What card ${item} unfolds`}</CardText>}
      <Button
        withPadding={false}
        alignSelf="flex-start"
        marginTop="s"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        {isOpen ? 'Less' : 'More'}
      </Button>
      <SimpleBottomModal
        ref={sheet}
        name="card"
        title={title}
        actions={<RemoveButton title={title} onRemove={onRemove} />}
      />
    </Card>
  );
}

const SERVER_TIME = 600;

interface RemoveButtonProps {
  title: string;
  onRemove: () => void;
}

/** Removes the card at once, while its sheet stays open until the simulated server has answered. */
function RemoveButton({ title, onRemove }: RemoveButtonProps) {
  const { dismiss } = useBottomModal();
  const { showToast } = useToast();
  const [isLoading, setIsLoading] = useState(false);

  const remove = () => {
    setIsLoading(true);
    onRemove();
    setTimeout(() => dismiss(() => showToast({ type: 'success', title: `${title} is gone` })), SERVER_TIME);
  };

  return (
    <Button variant="outlined" color="error" loading={isLoading} busy={isLoading} onPress={remove}>
      Remove
    </Button>
  );
}
