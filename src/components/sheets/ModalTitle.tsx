import { use } from 'react';
import { Text, type TextProps } from '../primitives/Text';
import { SheetTitleContext } from './sheetContexts';

export function ModalTitle(props: TextProps) {
  return (
    <Text
      {...use(SheetTitleContext)}
      role="heading"
      variant="heading1"
      color="highlighted"
      textAlign="center"
      marginBottom="s"
      {...props}
    />
  );
}
