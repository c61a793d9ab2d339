export const checkout = {
  success: {
    seeConversationButtonLabel: 'Voir la conversation',
    seeRidesListButtonLabel: 'Voir mes annonces',
    title: 'Merci',
    subTitle: {
      installments: 'Votre demande de paiement en 4 fois a bien été acceptée.',
      withPayment: 'Votre paiement a été validé.',
      withoutPayment: 'La réservation a bien été effectuée.',
    },
    content: {
      default:
        'Aucun paiement n’est encore versé au transporteur : nous vous demanderons de le débloquer une fois la livraison effectuée.\n\nVous pouvez dès maintenant organiser la livraison avec le transporteur.',
      installments:
        'Quelles sont les prochaines étapes ?\n\n1. Vous pouvez dès maintenant organiser la livraison avec le transporteur : ses coordonnées se trouvent sur la page de l’annonce.\n\n2. Le transporteur ne sera payé qu’une fois la livraison confirmée.',
    },
  },
  fail: {
    seeConversationButtonLabel: 'Voir la conversation',
    seeRidesListButtonLabel: 'Voir mes annonces',
    title: 'Echec du paiement',
    subTitle: 'Votre paiement a été refusé par votre banque.',
    content:
      'Vous pouvez réessayer en appuyant sur “Réserver” depuis la conversation.\nSi le problème persiste, essayez un autre moyen de paiement ou contactez votre banque.',
  },
  otherRider: {
    title: 'Annonce déjà réservée',
    subTitle: 'Un autre transporteur a été choisi depuis un autre appareil.',
    content: 'Ce paiement n’a donc pas été effectué.',
  },
} as const;
