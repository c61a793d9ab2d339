import { apiClient } from '@/api/apiClient';
import { defaultErrorKey, ShownError } from '@/api/getErrorFromResponse';
import type { Ride } from '@/api/records/ride';
import type { Transaction } from '@/api/records/transaction';
import { ActionButton } from '@/components/actions/ActionButton';
import { useServerAction } from '@/components/actions/useServerAction';
import { getLineHeight } from '@/components/theme/fonts';
import { ENVIRONMENT_VARIABLES } from '@/core/settings';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { openRemoteDocument } from '@/platform/documents';
import DownloadIcon from '@assets/icons/download.svg';
import { parseISO } from 'date-fns/parseISO';

const LABEL_SIZE = 14;
const LABEL = { fontSize: LABEL_SIZE, lineHeight: getLineHeight(LABEL_SIZE) };

interface DownloadInvoiceButtonProps {
  transaction: Transaction;
  ride: Ride;
}

export function DownloadInvoiceButton({ transaction, ride }: DownloadInvoiceButtonProps) {
  const { t } = useTranslation('transactions', { keyPrefix: 'transactionCard' });
  const download = useServerAction({
    action: () =>
      downloadRideInvoiceMutation({
        t,
        rideId: ride.id,
        filename: t('invoiceFilename', { date: parseISO(transaction.created_at) }),
      }),
  });
  return (
    <ActionButton
      action={download}
      variant="contained"
      color="secondary"
      size="small"
      startIcon={DownloadIcon}
      styles={{ text: LABEL }}
    >
      {t('downloadInvoiceButton.label')}
    </ActionButton>
  );
}

interface RideInvoice extends WithTranslation {
  rideId: number;
  /** The name of the downloaded file, without its extension. */
  filename: string;
}

/** Downloads the invoice to the device and opens it. */
async function downloadRideInvoiceMutation({ t, rideId, filename }: RideInvoice): Promise<void> {
  try {
    await openRemoteDocument({
      url: `${ENVIRONMENT_VARIABLES.apiUrl}/rides/${rideId}/billing_documents`,
      headers: apiClient.instance.getHeaders(),
      fileName: `${filename}.pdf`,
    });
  } catch {
    // Replace the platform's messages about files, which users would not understand.
    throw new ShownError(t(defaultErrorKey, { ns: 'commons' }));
  }
}
