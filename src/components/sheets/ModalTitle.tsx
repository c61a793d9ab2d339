import { use } from 'react';
import { Text, type TextProps } from '../primitives/Text';
import { SheetTitleIdContext } from './sheetContexts';

export function ModalTitle(props: TextProps) {
  return (
    <Text
      id={use(SheetTitleIdContext)}
      role="heading"
      variant="heading1"
      color="highlighted"
      textAlign="center"
      marginBottom="s"
      {...props}
    />
  );
}
