import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useRef } from 'react';

export function ScrollingSheet() {
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button variant="contained" onPress={() => sheet.current?.present()}>
        Scrolling
      </Button>
      <BottomModal ref={sheet} scrollable StickyHeaderComponent={<ModalTitle>Fifty lines</ModalTitle>}>
        {Array.from({ length: 50 }, (_, index) => (
          <Text key={index} marginTop="s">{`Line ${index + 1}`}</Text>
        ))}
      </BottomModal>
    </>
  );
}
