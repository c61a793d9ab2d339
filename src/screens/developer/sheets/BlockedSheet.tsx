import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalContent } from '@/components/sheets/ModalContent';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import type { SheetDemonstrationProps } from './SheetsScreen';

export function BlockedSheet({ report }: SheetDemonstrationProps) {
  const sheet = useRef<BottomModalHandle>(null);
  const navigation = useNavigation();
  return (
    <>
      <Button variant="contained" onPress={() => sheet.current?.present()}>
        Blocked
      </Button>
      <BottomModal ref={sheet} blocked onDismiss={() => report('blocked closed')}>
        <ModalTitle>Blocked</ModalTitle>
        <ModalContent>
          <Text textAlign="center">Only the buttons close it.</Text>
        </ModalContent>
        <Button variant="contained" onPress={() => sheet.current?.dismiss()}>
          Close
        </Button>
        <Button marginTop="s" onPress={() => navigation.goBack()}>
          Leave the screen
        </Button>
      </BottomModal>
    </>
  );
}
