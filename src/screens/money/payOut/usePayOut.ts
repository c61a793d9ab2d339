import { apiClient } from '@/api/apiClient';
import type { User } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { useServerAction } from '@/components/actions/useServerAction';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { USE_CURRENT_USER_QUERY_KEY } from '@/queries/invalidate';
import { invalidateWallet } from '@/queries/invalidators';
import { queryClient } from '@/queries/queryClient';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { useRef, useState } from 'react';

export const PayOutStatus = { Idle: 'idle', Loading: 'loading', Success: 'success', Error: 'error' } as const;
export type PayOutStatus = (typeof PayOutStatus)[keyof typeof PayOutStatus];

const getBalance = () => queryClient.getQueryData<User>([USE_CURRENT_USER_QUERY_KEY])?.balance ?? 0;

/** Sends all that is in the wallet to the bank. The server's answer only says that it has begun: events tell how it ended. */
export function usePayOut() {
  const { t } = useTranslation();
  const [status, setStatus] = useState<PayOutStatus>(PayOutStatus.Idle);
  const balance = useRef(0);

  const request = useServerAction({
    action: () => payOutMutation({ t }),
    // A lost answer says less than an event that came before it.
    onFailed: () => setStatus((current) => (current === PayOutStatus.Loading ? PayOutStatus.Error : current)),
  });

  useSocketEventsListener({
    callbacks: {
      'payout-succeed': () => setStatus(PayOutStatus.Success),
      'payout-failed': () => setStatus(PayOutStatus.Error),
    },
  });

  const payOut = () => {
    balance.current = getBalance();
    setStatus(PayOutStatus.Loading);
    void request.run();
  };
  /** Whether the money has left: the event may have come while nobody could hear it. */
  const hasLeft = async () => {
    await invalidateWallet();
    const isGone = getBalance() < balance.current;
    if (isGone) setStatus(PayOutStatus.Success);
    return isGone;
  };
  return { status, payOut, hasLeft };
}

async function payOutMutation({ t }: WithTranslation): Promise<void> {
  unwrap(await apiClient.endpoints.transactions.payOut(), t);
}
