import type { AccountDeletionCheck } from '@/api/records/user';

/**
 * Text of the sheet, and its button: it deletes the account, or opens the screen where the user can resolve what
 * prevents that.
 */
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
      // For accounts that are too new, and for unknown reasons, the sheet refers to the support team.
      return {};
  }
}
