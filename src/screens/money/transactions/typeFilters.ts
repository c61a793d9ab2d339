import type { TransactionTypeFilter } from '@/api/enumerations/payments';
import type { User } from '@/api/records/user';
import { canRechargeWallet } from '../wallet';

type TypeRowName = 'payIn' | 'payOut' | 'walletToWallet' | 'refund' | 'rechargeWallet';

export interface TypeRow {
  name: TypeRowName;
  values: readonly TransactionTypeFilter[];
}

const isNo = (role: User['role']) => (user: User | null) => user?.role !== role;

/** The types of transactions that the user's role can filter by, in two groups. */
const GROUPS: (TypeRow & { isFor?: (user: User | null) => boolean })[][] = [
  [
    { name: 'payIn', values: ['pay_in'], isFor: isNo('company_owner') },
    { name: 'payOut', values: ['pay_out', 'pay_out_refund'] },
  ],
  [
    { name: 'walletToWallet', values: ['received_wtw'], isFor: isNo('shop_owner') },
    { name: 'refund', values: ['refund'], isFor: isNo('company_owner') },
    {
      name: 'rechargeWallet',
      values: ['recharge'],
      isFor: (user) => user !== null && canRechargeWallet(user),
    },
  ],
];

export function getTypeRows(user: User | null): TypeRow[][] {
  return GROUPS.map((group) => group.filter(({ isFor }) => !isFor || isFor(user)));
}

export function includesEvery<Value>(list: readonly Value[], values: readonly Value[]): boolean {
  return values.every((value) => list.includes(value));
}

/** Selects the whole group, or clears it if all its types were selected. */
export function toggleTypes(
  types: readonly TransactionTypeFilter[],
  values: readonly TransactionTypeFilter[],
): TransactionTypeFilter[] {
  if (includesEvery(types, values)) return types.filter((type) => !values.includes(type));
  return [...new Set([...types, ...values])];
}
