export const offers = {
  offerProposalStates: {
    created: 'En attente',
    rejected: 'Rejetée',
    accepted: 'Acceptée',
    cancelled: 'Annulée',
  },
} as const;
