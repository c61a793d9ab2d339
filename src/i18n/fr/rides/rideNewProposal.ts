/** The form in which a carrier makes an offer. */
export const rideNewProposal = {
  form: {
    title: 'Faire ma proposition',
    deliveryPrice: 'Prix de la livraison :',
    prePaidTitle: 'Réservation instantanée',
    prePaidDescription:
      '1. Sélectionnez les créneaux\n2. En appuyant sur “je livre”, vous vous engagez à effectuer cette livraison\n3. Velmaro transmet immédiatement vos coordonnées à l’expéditeur (et au destinataire)',
    noFreeSlot: "Aucun créneau n'est disponible pour le moment.",
    fields: {
      price: {
        label: 'Ma proposition',
      },
      sellerAvailabilities: {
        label: "Créneau d'enlèvement",
        placeholder: 'Sélectionnez une date et un créneau',
      },
      buyerAvailabilities: {
        label: 'Créneau de livraison',
        placeholder: 'Sélectionnez une date et un créneau',
      },
      message: {
        label: 'Message',
        placeholder: 'Votre message',
        defaultValue:
          'Bonjour {{ownerFirstName}},\nVotre annonce m’intéresse. Je suis disponible pour effectuer cette livraison.\nQuelles sont les disponibilités de l’expéditeur et du destinataire ?\nMerci de votre réponse !\nÀ bientôt !\n{{currentUserFirstName}}',
      },
    },
    actions: {
      toastSuccessCreated: 'Votre proposition a été envoyée 💬',
      toastSuccessReserved: 'La réservation a été effectuée 📦',
      submit: {
        prePaid: 'Je livre',
        regular: 'Valider',
      },
    },
  },
} as const;
