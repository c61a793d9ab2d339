import { Text } from '@/components/primitives/Text';
import { Radio } from './Radio';

export function LabelledRadio({ isSelected, children }: { isSelected: boolean; children?: string }) {
  return (
    <>
      <Radio color={isSelected ? 'primary' : 'default'} value={isSelected} />
      {children ? (
        <Text color="highlighted" marginLeft="s" flexShrink={1}>
          {children}
        </Text>
      ) : null}
    </>
  );
}
