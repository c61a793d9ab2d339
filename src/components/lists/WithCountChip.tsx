import { Chip, type ChipProps } from '../chips/Chip';
import { Text } from '../primitives/Text';

interface WithCountChipProps extends Omit<ChipProps, 'children'> {
  count?: number;
  children: string;
}

/** "En cours - 3" */
export function WithCountChip({ count, children, ...props }: WithCountChipProps) {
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
