import { Button } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { isPlainText } from '@/components/primitives/isPlainText';
import { Text } from '@/components/primitives/Text';
import type { ReactNode } from 'react';

interface SelectModalEntryProps {
  isSelected: boolean;
  onPress: () => void;
  children: ReactNode;
}

export function SelectModalEntry({ isSelected, onPress, children }: SelectModalEntryProps) {
  return (
    <Button
      role="radio"
      aria-checked={isSelected}
      color="secondary"
      variant={isSelected ? 'contained' : 'text'}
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
