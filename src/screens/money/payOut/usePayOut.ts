import { apiClient } from '@/api/apiClient';
import { RefusedRequestError } from '@/api/getErrorFromResponse';
import type { User } from '@/api/records/user';
import { unwrap } from '@/api/unwrap';
import { useServerAction } from '@/components/actions/useServerAction';
import type { WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { USE_CURRENT_USER_QUERY_KEY } from '@/queries/invalidate';
import { invalidateWallet } from '@/queries/invalidators';
import { queryClient } from '@/queries/queryClient';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { useCurrentUser } from '@/session/useCurrentUser';
import { useState } from 'react';

export const PayOutStatus = { Idle: 'idle', Loading: 'loading', Success: 'success', Error: 'error' } as const;
export type PayOutStatus = (typeof PayOutStatus)[keyof typeof PayOutStatus];

/** Pays out the whole wallet. The server answers that the pay-out has begun, and sends an event with the outcome. */
export function usePayOut() {
  const { t } = useTranslation();
  const { currentUser } = useCurrentUser();
  const [lastNews, setLastNews] = useState<PayOutStatus>(PayOutStatus.Idle);
  /** Balance before the pay-out, in cents. */
  const [amount, setAmount] = useState(0);
  // An empty wallet proves success even if the event was lost.
  const status = isEmptied(currentUser, amount) ? PayOutStatus.Success : lastNews;

  const request = useServerAction({
    action: () => payOutMutation({ t }),
    onFailed: ({ error }) => {
      // If the answer was lost, the money may have left: keep waiting for the event.
      if (!(error instanceof RefusedRequestError)) return;
      setLastNews((news) => (news === PayOutStatus.Loading ? PayOutStatus.Error : news));
    },
  });

  useSocketEventsListener({
    callbacks: {
      'payout-succeed': () => setLastNews(PayOutStatus.Success),
      'payout-failed': () => {
        setLastNews(PayOutStatus.Error);
        setAmount(0);
      },
    },
  });

  const payOut = () => {
    setAmount(currentUser?.balance ?? 0);
    setLastNews(PayOutStatus.Loading);
    void request.run();
  };
  /** Refetches the balance. Resolves with whether the money has left. */
  const hasLeft = async () => {
    await invalidateWallet();
    return isEmptied(queryClient.getQueryData<User>([USE_CURRENT_USER_QUERY_KEY]), amount);
  };
  return { status, isAnswerLost: request.error !== null, payOut, hasLeft };
}

/** Whether a pay-out has emptied the wallet. A lower balance proves nothing: it may come from a booking. */
const isEmptied = (user: User | null | undefined, amount: number) => amount > 0 && user?.balance === 0;

async function payOutMutation({ t }: WithTranslation): Promise<void> {
  unwrap(await apiClient.endpoints.transactions.payOut(), t);
}
