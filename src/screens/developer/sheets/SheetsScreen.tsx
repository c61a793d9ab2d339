import { Button } from '@/components/buttons/Button';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useRef, useState } from 'react';
import { GalleryScreen } from '../GalleryScreen';

export function SheetsScreen() {
  const regular = useRef<BottomModalHandle>(null);
  const second = useRef<BottomModalHandle>(null);
  const blocked = useRef<BottomModalHandle>(null);
  const scrolling = useRef<BottomModalHandle>(null);
  const delayed = useRef<BottomModalHandle>(null);
  const confirm = useRef<BottomModalHandle>(null);
  const [events, setEvents] = useState<string[]>([]);
  const add = (event: string) => setEvents((before) => [...before, event]);
  const quick = () => {
    regular.current?.present();
    regular.current?.dismiss();
  };
  return (
    <GalleryScreen title="Sheets">
      <Button onPress={() => regular.current?.present()}>Regular</Button>
      <Button onPress={() => blocked.current?.present()}>Blocked</Button>
      <Button onPress={() => scrolling.current?.present()}>Scrolling</Button>
      <Button onPress={() => delayed.current?.present()}>Delayed</Button>
      <Button onPress={() => confirm.current?.present()}>Confirm</Button>
      <Button onPress={quick}>Quick</Button>
      <Button
        onPress={() => {
          regular.current?.present();
          setTimeout(() => regular.current?.dismiss(), 5);
        }}
      >
        Quick5
      </Button>
      <Button
        onPress={() => {
          regular.current?.present();
          setTimeout(() => regular.current?.dismiss(), 30);
        }}
      >
        Quick30
      </Button>
      <Button
        onPress={() => {
          regular.current?.present();
          setTimeout(() => regular.current?.dismiss(), 60);
        }}
      >
        Quick60
      </Button>
      <Button
        onPress={() => {
          regular.current?.present();
          setTimeout(() => regular.current?.dismiss(), 100);
        }}
      >
        Quick100
      </Button>
      <Text testID="events">{events.join(', ')}</Text>
      <BottomModal ref={regular} name="regular" onDismiss={() => add('dismissed')}>
        <ModalTitle>Bonjour</ModalTitle>
        <Text>Contenu</Text>
        <Button onPress={() => second.current?.present()}>Open another</Button>
        <DismissBottomModalButton onPress={() => add('after')}>Fermer</DismissBottomModalButton>
      </BottomModal>
      <BottomModal ref={second} name="regular" onDismiss={() => add('second dismissed')}>
        <ModalTitle>Deuxième</ModalTitle>
        <DismissBottomModalButton onPress={() => add('after second')}>Fermer 2</DismissBottomModalButton>
      </BottomModal>
      <BottomModal ref={blocked} blocked>
        <ModalTitle>Bloquée</ModalTitle>
        <DismissBottomModalButton>Fermer</DismissBottomModalButton>
      </BottomModal>
      <BottomModal ref={scrolling} scrollable StickyHeaderComponent={<ModalTitle>Longue</ModalTitle>}>
        {Array.from({ length: 60 }, (_, index) => (
          <Text key={index}>Ligne {index}</Text>
        ))}
      </BottomModal>
      <BottomModal ref={delayed} shouldDelayRender>
        <ModalTitle>Tardive</ModalTitle>
      </BottomModal>
      <GenericConfirmModal ref={confirm} onConfirm={() => add('confirm')} onCancel={() => add('cancel')} />
    </GalleryScreen>
  );
}
