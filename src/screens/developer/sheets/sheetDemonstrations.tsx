import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { useServerAction } from '@/components/actions/useServerAction';
import { Button } from '@/components/buttons/Button';
import { TextField } from '@/components/fields/TextField';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import { ModalContent } from '@/components/sheets/ModalContent';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import { SimpleBottomModal } from '@/components/sheets/SimpleBottomModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import PackageIcon from '@assets/icons/package.svg';
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';

interface SheetDemonstrationProps {
  /** Shows an event on the screen. */
  report: (event: string) => void;
}

/** A sheet as high as its content. Another sheet and toasts can open over it. */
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

export function SimpleSheet() {
  const sheet = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button variant="contained" onPress={() => sheet.current?.present()}>
        Simple
      </Button>
      <SimpleBottomModal
        ref={sheet}
        name="developer"
        icon={PackageIcon}
        title="Simple"
        content="An icon, a title, a text and what can be done."
        actions={<DismissBottomModalButton variant="contained">Close</DismissBottomModalButton>}
      />
    </>
  );
}

export function ConfirmationSheet({ report }: SheetDemonstrationProps) {
  const { t } = useTranslation();
  const sheet = useRef<BottomModalHandle>(null);
  const serverSheet = useRef<BottomModalHandle>(null);
  const ask = useServerAction({
    action: async () => {
      unwrap(await apiClient.endpoints.checkers.checkEmail('camille@exemple.fr'), t);
    },
    onDone: () => report('the server agrees'),
  });

  return (
    <>
      <Button variant="contained" onPress={() => sheet.current?.present()}>
        Confirmation
      </Button>
      <GenericConfirmModal
        ref={sheet}
        onConfirm={() => report('confirmed')}
        onCancel={() => report('cancelled')}
      />
      <Button variant="contained" onPress={() => serverSheet.current?.present()}>
        Confirmation by the server
      </Button>
      <GenericConfirmModal ref={serverSheet} action={ask} />
    </>
  );
}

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

/** A sheet that opens empty and renders its content after that. Its text field stays above the keyboard. */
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
