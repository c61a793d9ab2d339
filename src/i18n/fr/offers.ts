/** The states of proposals. The texts of the form that makes an offer are in `rides/rideNewProposal.ts`. */
export const offers = {
  offerProposalStates: {
    created: 'En attente',
    rejected: 'Rejetée',
    accepted: 'Acceptée',
    cancelled: 'Annulée',
  },
} as const;
