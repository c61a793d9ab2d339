import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalContent } from '@/components/sheets/ModalContent';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { useRef, useState } from 'react';
import type { SheetDemonstrationProps } from './SheetsScreen';

/** As tall as its content; another sheet and toasts come over it. */
export function RegularSheet({ report }: SheetDemonstrationProps) {
  const { showToast } = useToast();
  const sheet = useRef<BottomModalHandle>(null);
  const secondSheet = useRef<BottomModalHandle>(null);
  const [lines, setLines] = useState(1);

  return (
    <>
      <Button variant="contained" onPress={() => sheet.current?.present()}>
        Regular
      </Button>
      <BottomModal ref={sheet} name="developer" onDismiss={() => report('first closed')}>
        <ModalTitle>First</ModalTitle>
        <ModalContent>
          <Text textAlign="center">{Array(lines).fill('As tall as what it shows.').join('\n')}</Text>
        </ModalContent>
        <Button variant="contained" onPress={() => secondSheet.current?.present()}>
          Open the second
        </Button>
        <Button marginTop="s" onPress={() => setLines((lines % 4) + 1)}>
          Another height
        </Button>
        <Button
          variant="outlined"
          marginTop="s"
          onPress={() => showToast({ type: 'info', title: 'Above all sheets' })}
        >
          Toast
        </Button>
        <DismissBottomModalButton marginTop="s" onPress={() => report('then this')}>
          Close
        </DismissBottomModalButton>
      </BottomModal>
      <BottomModal ref={secondSheet} name="developer" onDismiss={() => report('second closed')}>
        <ModalTitle>Second</ModalTitle>
        <DismissBottomModalButton variant="contained">Back to the first</DismissBottomModalButton>
      </BottomModal>
    </>
  );
}
