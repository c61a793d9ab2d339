import type { ReactNode, Ref } from 'react';
import { Box } from '../primitives/Box';
import type { SvgComponent } from '../primitives/SvgIcon';
import { Text } from '../primitives/Text';
import { BottomModal } from './BottomModal';
import { ModalIcon } from './ModalIcon';
import { ModalTitle } from './ModalTitle';
import type { BottomModalHandle } from './types';

interface SimpleBottomModalProps {
  ref?: Ref<BottomModalHandle>;
  name: string;
  title: string;
  icon?: SvgComponent;
  content?: string;
  actions?: ReactNode;
  blocked?: boolean;
}

export function SimpleBottomModal({
  ref,
  name,
  title,
  icon,
  content,
  actions,
  blocked,
}: SimpleBottomModalProps) {
  return (
    <BottomModal ref={ref} name={name} blocked={blocked}>
      {icon && <ModalIcon icon={icon} />}
      <ModalTitle>{title}</ModalTitle>
      {content ? <Text textAlign="center">{content}</Text> : null}
      {actions ? (
        <Box flex={1} justifyContent="flex-end" marginTop={content ? 'l' : 's'}>
          {actions}
        </Box>
      ) : null}
    </BottomModal>
  );
}
