import { Button } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { isPlainText } from '@/components/primitives/isPlainText';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle, BottomModalProps } from '@/components/sheets/types';
import { useTheme } from '@/components/theme/useTheme';
import { createRandomId } from '@/platform/random-id';
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useState } from 'react';
import { type SelectItems, sortItems } from './selectItems';

const SNAP_POINTS = ['25%', '70%'];

export interface SelectModalProps extends Omit<BottomModalProps, 'onChange' | 'children' | 'name' | 'ref'> {
  ref?: Ref<BottomModalHandle>;
  title?: string;
  items: SelectItems;
  /** The key of the selected item. */
  selectedItem?: string;
  /** Does not close the sheet: the caller dismisses it. */
  onChange?: (key: string) => void;
}

/** A sheet with a list of choices. */
export function SelectModal({ title, items, selectedItem, onChange, ...props }: SelectModalProps) {
  const { spacing } = useTheme();
  const [id] = useState(createRandomId);

  return (
    <BottomModal
      name={`select-${id}`}
      shouldDelayRender
      snapPoints={SNAP_POINTS}
      withPadding={false}
      {...props}
    >
      {title ? <ModalTitle>{title}</ModalTitle> : null}
      {/* Leave the role off the list: Android's screen reader scrolls only views without a role of their own. */}
      <Box role="radiogroup" flexGrow={1} flexShrink={1}>
        <BottomSheetFlatList
          data={sortItems(items)}
          extraData={selectedItem}
          keyExtractor={(item) => `select_${id}_${item.id}`}
          contentContainerStyle={{ padding: spacing.l, gap: spacing.xs }}
          renderItem={({ item }) => (
            <SelectModalEntry isSelected={item.id === selectedItem} onPress={() => onChange?.(item.id)}>
              {item.bottomModalLabel ?? item.label}
            </SelectModalEntry>
          )}
        />
      </Box>
    </BottomModal>
  );
}

interface SelectModalEntryProps {
  isSelected: boolean;
  onPress: () => void;
  children: ReactNode;
}

function SelectModalEntry({ isSelected, onPress, children }: SelectModalEntryProps) {
  return (
    <Button
      role="radio"
      aria-checked={isSelected}
      color="secondary"
      variant={isSelected ? 'contained' : 'text'}
      alignSelf="stretch"
      onPress={onPress}
    >
      {isPlainText(children) ? (
        <Text flex={1} color="highlighted">
          {children}
        </Text>
      ) : (
        <Box flex={1}>{children}</Box>
      )}
    </Button>
  );
}
