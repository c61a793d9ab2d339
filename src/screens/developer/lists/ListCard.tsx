import { Avatar } from '@/components/avatars/Avatar';
import { Button } from '@/components/buttons/Button';
import { Card, CardText } from '@/components/cards/Card';
import { CardHandle } from '@/components/cards/CardHandle';
import { Chip } from '@/components/chips/Chip';
import { useItemState } from '@/components/lists/RowContext';
import { Box } from '@/components/primitives/Box';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useRef } from 'react';
import { RemoveButton } from './RemoveButton';

interface ListCardProps {
  item: number;
  onRemove: () => void;
}

export function ListCard({ item, onRemove }: ListCardProps) {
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
