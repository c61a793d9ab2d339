import type { AccountDeletionCheck } from '@/api/records/user';

/** What a user who wants to leave is told, and where they can settle what stands in the way. */
export function getRemovalContent({ available, reason }: AccountDeletionCheck) {
  if (available) return { text: 'accountRemovable.content', action: 'confirmAccountRemoval' } as const;
  switch (reason) {
    case 'ride_paid':
      return { text: 'hasAlreadyPaidRide.content', action: 'seeRidesAsOwner' } as const;
    case 'ride_running':
      return { text: 'hasActiveRide.contentOwner', action: 'seeRidesAsOwner' } as const;
    case 'offer_running':
      return { text: 'hasActiveRide.contentRider', action: 'seeRidesAsRider' } as const;
    case 'positive_balance':
      return { text: 'hasMoneyInWallet.content', action: 'seeTransactions' } as const;
    default:
      // Accounts that are too young, and reasons that this version does not know, are for the support.
      return {};
  }
}
