import { Button } from '@/components/buttons/Button';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useRef } from 'react';
import type { SheetDemonstrationProps } from './SheetsScreen';

export function ConfirmationSheet({ report }: SheetDemonstrationProps) {
  const sheet = useRef<BottomModalHandle>(null);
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
    </>
  );
}
