import { Button } from '@/components/buttons/Button';
import { TextField } from '@/components/fields/TextField';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useRef, useState } from 'react';

/** Its content comes one pass late; the text field stays above the keyboard. */
export function DelayedSheet() {
  const sheet = useRef<BottomModalHandle>(null);
  const [text, setText] = useState('');
  return (
    <>
      <Button variant="contained" onPress={() => sheet.current?.present()}>
        Delayed, with a text field
      </Button>
      <BottomModal ref={sheet} shouldDelayRender>
        <ModalTitle>Write something</ModalTitle>
        <TextField
          textInputProps={{
            isInBottomModal: true,
            'aria-label': 'Message',
            value: text,
            onChangeText: setText,
          }}
        />
        <Text marginTop="s">{`${text.length} letters`}</Text>
      </BottomModal>
    </>
  );
}
