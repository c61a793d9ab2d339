import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { useServerAction } from '@/components/actions/useServerAction';
import { ErrorMonitoring } from '@/core/errorMonitoring';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { QUERIES_INVALIDATORS } from '@/queries/invalidators';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { useState } from 'react';

export const PayOutStatus = { Idle: 'idle', Loading: 'loading', Success: 'success', Error: 'error' } as const;
export type PayOutStatus = (typeof PayOutStatus)[keyof typeof PayOutStatus];

/** Sends all that is in the wallet to the bank. The server's answer only says that it has begun: events tell how it ended. */
export function usePayOut() {
  const { t } = useTranslation();
  const [status, setStatus] = useState<PayOutStatus>(PayOutStatus.Idle);

  const request = useServerAction({
    action: () => payOutMutation({ t }),
    // A lost answer says less than an event that came before it.
    onFailed: () => setStatus((current) => (current === PayOutStatus.Loading ? PayOutStatus.Error : current)),
  });

  useSocketEventsListener({
    callbacks: {
      'payout-succeed': () => {
        setStatus(PayOutStatus.Success);
        refreshWallet();
      },
      'payout-failed': () => {
        setStatus(PayOutStatus.Error);
        refreshWallet();
      },
    },
  });

  const payOut = () => {
    setStatus(PayOutStatus.Loading);
    void request.run();
  };
  return { status, payOut };
}

async function payOutMutation({ t }: WithTranslation): Promise<void> {
  unwrap(await apiClient.endpoints.transactions.payOut(), t);
}

/** The balance first: the list is long. */
export function refreshWallet(): void {
  const { currentUser, transactions } = QUERIES_INVALIDATORS;
  currentUser
    .invalidateCurrentUser()
    .then(transactions.invalidateTransactions)
    .catch(ErrorMonitoring.exception);
}
