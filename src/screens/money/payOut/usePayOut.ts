import { apiClient } from '@/api/apiClient';
import { isRefusal } from '@/api/getErrorFromResponse';
import type { Transaction } from '@/api/records/transaction';
import { unwrap } from '@/api/unwrap';
import { useServerAction } from '@/components/actions/useServerAction';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidateWallet } from '@/queries/invalidators';
import {
  queryPaginatedTransactions,
  USE_INFINITE_TRANSACTIONS_QUERY_KEY,
  useInfiniteTransactions,
} from '@/queries/paged/useInfiniteTransactions';
import { queryClient } from '@/queries/queryClient';
import { useSocketEventsListener } from '@/queries/realtime/useSocketEventsListener';
import { useCurrentUser } from '@/session/useCurrentUser';
import type { InfiniteData } from '@tanstack/react-query';
import { useState } from 'react';

export const PayOutStatus = { Idle: 'idle', Loading: 'loading', Success: 'success', Error: 'error' } as const;
export type PayOutStatus = (typeof PayOutStatus)[keyof typeof PayOutStatus];

/** The status of a refusal because an earlier pay-out is still under way. */
const UNDER_WAY_STATUS = 422;

type PayOuts = Pick<InfiniteData<{ transactions: Transaction[] }>, 'pages'>;
const PAY_OUTS = { types: ['pay_out'] } as const;
/** Returns 0 if there are no pay-outs, and undefined until they have loaded. */
const getNewestId = (payOuts: PayOuts | undefined) => payOuts && (payOuts.pages[0]?.transactions[0]?.id ?? 0);

/** Pays out the whole wallet. The server answers that the pay-out has begun, and sends an event with the outcome. */
export function usePayOut() {
  const { t } = useTranslation();
  const [lastNews, setLastNews] = useState<PayOutStatus>(PayOutStatus.Idle);
  const { currentUser } = useCurrentUser();
  const enabled = Boolean(currentUser?.balance) || lastNews !== PayOutStatus.Idle;
  const newestId = getNewestId(useInfiniteTransactions({ ...PAY_OUTS, options: { enabled } }).data);
  /** The newest pay-out before this one. */
  const [earlierId, setEarlierId] = useState<number>();
  // A new transaction proves success if the event was lost. An empty wallet does not: a booking may have emptied it.
  const isNew = (id = 0) => earlierId !== undefined && id > earlierId;

  const request = useServerAction({
    action: async () => {
      // Send nothing before the earlier pay-outs are known: this one could not be told from them.
      const query = { ...PAY_OUTS, page: 1, perPage: 1, t };
      setEarlierId(newestId ?? getNewestId({ pages: [await queryPaginatedTransactions(query)] }));
      return unwrap<unknown>(await apiClient.endpoints.transactions.payOut(), t);
    },
    onFailed: ({ error }) => {
      // Keep waiting for the event, unless the server has refused this pay-out: the money may be on its way.
      if (!isRefusal(error) || error.status === UNDER_WAY_STATUS) return;
      setLastNews((news) => (news === PayOutStatus.Loading ? PayOutStatus.Error : news));
    },
  });

  useSocketEventsListener({
    callbacks: {
      'payout-succeed': () => setLastNews(PayOutStatus.Success),
      'payout-failed': () => setLastNews(PayOutStatus.Error),
    },
  });

  const payOut = () => {
    setLastNews(PayOutStatus.Loading);
    void request.run();
  };
  /** Refetches the wallet. Resolves with whether the money has left. */
  const hasLeft = async () => {
    await invalidateWallet();
    return isNew(getNewestId(queryClient.getQueryData([USE_INFINITE_TRANSACTIONS_QUERY_KEY, PAY_OUTS])));
  };
  return {
    status: lastNews === PayOutStatus.Loading && isNew(newestId) ? PayOutStatus.Success : lastNews,
    isAnswerLost: request.error !== null,
    payOut,
    hasLeft,
  };
}
