import { apiClient } from '@/api/apiClient';
import { getErrorFromResponse } from '@/api/getErrorFromResponse';
import { useServerAction } from '@/components/actions/useServerAction';
import { Button } from '@/components/buttons/Button';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTranslation } from '@/i18n/useTranslation';
import { useRef } from 'react';
import type { SheetDemonstrationProps } from './SheetsScreen';

export function ConfirmationSheet({ report }: SheetDemonstrationProps) {
  const { t } = useTranslation();
  const sheet = useRef<BottomModalHandle>(null);
  const serverSheet = useRef<BottomModalHandle>(null);
  const ask = useServerAction({
    action: async () => {
      const response = await apiClient.endpoints.checkers.checkEmail('camille@exemple.fr');
      if (!response.ok) throw getErrorFromResponse(response, t);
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
