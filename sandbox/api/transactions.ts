import { requireSelf } from '../access/who';
import { OK } from '../http/exchange';
import { toInteger, toText } from '../http/fields';
import { INVALID, invalidFields, notFound, notPossible } from '../refusals';
import { beginPayOut, endPayOut, openWalletAccount } from '../rules/pay-outs';
import { priceForCarrier, priceForOwner } from '../rules/prices';
import { listTransactions } from '../rules/transactions';
import type { TransactionRecord } from '../store/records';
import { drawInvoice } from '../views/invoice';
import { viewTransaction } from '../views/transactions';
import { operation, type PersonCall } from './operation';
import { takePage } from './paging';
import { isSearched } from './ride-lists';

const PAY_OUT_TIME = 2000;

export const transactionOperations = [
  operation('GET /transactions', 'U', (call) => {
    const { store, user, viewer, query } = call;
    const transactions = listTransactions(store, user.id, {
      types: query.getAll('types[]'),
      since: readMoment(query, 'period_start'),
      until: readMoment(query, 'period_end'),
    }).filter((transaction) => isFound(call, transaction));
    return {
      transactions: takePage(transactions, query).map((transaction) => viewTransaction(viewer, transaction)),
      total_count: transactions.length,
    };
  }),

  operation('GET /transactions/pay_ins_filtered', 'U', ({ store, user, query }) => {
    const ids = query.getAll('pay_in_ids[]');
    // Refuse a request without ids: the app would take an empty list of statuses for "all paid".
    if (ids.length === 0) throw notFound();
    return ids.map((id) => {
      const charge = store.charges.require(store.payIns.require(Number(id)).charge_id);
      if (charge.user_id !== user.id) throw notFound();
      return { status: charge.status };
    });
  }),

  operation('POST /transactions/payout', 'U', ({ store, user, later }) => {
    beginPayOut(store, user);
    later(PAY_OUT_TIME, () => endPayOut(store, user));
    return OK;
  }),

  operation('POST /users/:userId/create_wallet_iban', 'U', ({ user, params }) => {
    requireSelf(user, params);
    openWalletAccount(user);
    return OK;
  }),

  operation('GET /rides/:rideId/billing_documents', 'B', ({ viewer, ride, offer }) => {
    if (ride.state !== 'completed') throw notPossible();
    return {
      status: 200,
      headers: { 'Content-Type': 'application/pdf', 'Cache-Control': 'no-store' },
      content: drawInvoice(viewer, ride, offer),
    };
  }),

  operation('GET /prices/convert', 'U', ({ query }) => {
    const [ownerPrice, carrierPrice] = ['ride_owner_price', 'rider_price'].map((name) =>
      toInteger(query.get(name)),
    );
    if (ownerPrice != null && ownerPrice >= 0) return { rider_price: priceForOwner(ownerPrice).rider_price };
    if (carrierPrice != null && carrierPrice >= 0)
      return { ride_owner_price: priceForCarrier(carrierPrice).price };
    throw invalidFields({ ride_owner_price: INVALID });
  }),
];

/**
 * Searches look at the ride of a transaction. A transaction without a ride is listed only if the query has no search
 * text.
 */
function isFound({ store, query }: PersonCall, { ride_id }: TransactionRecord): boolean {
  const ride = store.rides.get(ride_id);
  return ride ? isSearched(ride, query) : !toText(query.get('search'));
}

function readMoment(query: URLSearchParams, name: string): string | null {
  const text = query.get(name);
  if (!text) return null;
  const moment = new Date(text);
  if (Number.isNaN(moment.getTime())) throw invalidFields({ [name]: INVALID });
  return moment.toISOString();
}
