export const commons = {
  urgent: 'Urgent',
  prePaid: 'Réservation instantanée',
  lift: 'Ascenseur',
  needHelp: "Besoin d'assistance",
  manHandling: 'Manutention',
  needFurnitureLift: 'Monte-meuble nécessaire',
  flexible: 'Lieu flexible',
  volumeValue: '{{volume}} m³',
  manHandlingIds: {
    '0': 'Au pied du véhicule',
    '1': 'Besoin 1 pers',
    '2': 'Besoin 2 pers',
  },
  deliveryTime: {
    inRange: 'À livrer entre le {{from, dd/MM}} et le {{to, dd/MM}}',
    beforeDate: 'À livrer avant le {{date, dd/MM}}',
    today: "À livrer aujourd'hui",
    tomorrow: "À livrer d'ici demain",
  },
  floors: {
    '0': 'Rez-de-chaussée',
    '1': '1er étage',
    '2': '2ème étage',
    '3': '3ème étage',
    '4': '4ème étage',
    '5': '5ème étage',
    '6': '6ème étage',
    '7': '7ème étage et +',
  },
  offerPriceField: {
    label: 'Prix',
    add: 'Augmenter le prix',
    remove: 'Diminuer le prix',
    stateMessages: {
      tooLow: 'Attention vous diminuez vos chances de trouver un transporteur rapidement.',
      lower: 'Attention vous diminuez vos chances de trouver un transporteur rapidement.',
      low: 'Attention vous diminuez vos chances de trouver un transporteur rapidement.',
      recommended: 'Votre prix est dans la moyenne',
      high: 'Vous maximisez vos chances de trouver une personne intéressée !',
    },
  },
  deliveryInfos: {
    title: 'Informations de livraison',
    price: 'Prix de livraison',
    publicPrice: 'Prix de livraison',
    pickup: {
      title: 'Départ',
    },
    delivery: {
      title: 'Arrivée',
    },
    date: '{{date, dd MMM}}',
    detailedPrice: {
      modalContents: {
        title: 'Détails du prix',
        content: {
          rider: 'Part porteur : <Highlighted>{{value}}</Highlighted> €',
          insurance: 'Assurance : <Highlighted>{{value}}</Highlighted> €',
          fees: 'Frais Velmaro : <Highlighted>{{value}}</Highlighted> €',
          coupon: 'Code promo : <Highlighted>{{value}}</Highlighted> €',
        },
      },
    },
  },
  formats: {
    s: {
      label: 'Taille S',
      description: 'Tient dans une boîte à chaussures (téléphone, clés, doudou…)',
    },
    m: {
      label: 'Taille M',
      description: 'Tient dans une valise cabine (ordinateur, caisse de vin, platine vinyle…)',
    },
    l: {
      label: 'Taille L',
      description:
        'L’équivalent de 4 petites valises cabine.\nTient dans le coffre d’une voiture (tableau, télévision, lit parapluie...)',
    },
    xl: {
      label: 'Taille XL',
      description: 'Tient dans un break ou un monospace (commode, fauteuil, table basse…)',
    },
    xxl: {
      label: 'Taille XXL',
      description: 'Nécessite un petit utilitaire (scooter, armoire, canapé, lit…)',
    },
    xxxl: {
      label: 'Taille XXXL',
    },
    unknown: {
      label: 'Taille inconnue',
    },
  },
  weights: {
    less_than_5_kg: '< 5 kg',
    between_5_and_30_kg: '5 à 30 kg',
    between_30_and_100_kg: '30 à 100 kg',
    more_than_100_kg: '> 100 kg',
  },
  states: {
    api_pending: 'En attente de disponibilité',
    published: 'En ligne',
    moderated: 'Refusée',
    standby: 'En pause',
    completed: 'Livrée',
    expired: 'Expirée',
    rejected: 'Refusée',
    other_rider: 'Déjà réservée',
    cancelled: 'Annulée',
    created: 'En attente',
    creating: 'En attente',
    creating_prepaid: 'En attente de paiement',
    removed: 'Supprimée',
    pending_cancelled: "En cours d'annulation",
    messaging: 'Discussion en cours',
    waiting_for_pick_up: 'En attente de collecte',
    to_pick_up: 'À enlever',
    picked_up: 'Enlevé',
    to_deliver: 'À livrer',
    waiting_for_payment: 'Paiement en cours',
  },
  smallRide: {
    userNamePlaceholder: 'Prénom N.',
    phoneNumberPlaceholder: '06 xx xx xx xx',
    dates: '{{date, dd MMM}}',
  },
  timeWindow: {
    slots: {
      morning: 'Matin',
      afternoon: 'Après-midi',
      evening: 'Soirée',
      all_day: 'Toute la journée',
    },
    hours: 'entre {{startTime}}h et {{endTime}}h',
  },
  insurance: {
    label: 'Choisissez votre assurance',
    subLabel:
      'en fonction de la valeur des biens transportés.\n<Highlighted>Mutuaide</Highlighted> assure vos biens contre la casse et le vol.',
    fields: {
      commons: {
        seeConditions: 'Voir les conditions d’assurance',
        deliveryPrice: 'Prix de la livraison',
        select: 'Sélectionner',
        selected: 'Sélectionné',
      },
      free: {
        label: "Assurance Velmaro offerte jusqu'à 150€",
      },
      paid: {
        fields: {
          insuranceSelect: {
            title: 'Assurez vos biens',
            selectItemLabel: "Jusqu'à {{coverageInEuros}}€ - Prix {{priceInEuros}}€",
          },
        },
        label: 'Assurance optionnelle au-delà de 150€',
      },
    },
  },
  contactInfos: {
    withoutPrice: 'Prix à discuter',
    userNamePlaceholder: 'Prénom N.',
    phoneNumberPlaceholder: '06 xx xx xx xx',
    stickersByOfferState: {
      created: 'Nouveau',
      accepted: 'Acceptée',
      rejected: 'Refusée',
      cancelled: 'Annulée',
    },
  },
  publishingRideModal: {
    actions: {
      seeRide: {
        label: 'Voir mon annonce',
      },
      goBack: {
        label: 'Retour',
      },
    },
    edit: {
      success: {
        title: 'Annonce modifiée !',
        content:
          "Votre annonce a été modifiée avec succès, nous vous notifierons lorsqu'un (co)transporteur prendra contact avec vous !",
      },
      inProgress: {
        title: 'Nous modifions votre annonce...',
        content: 'Merci de patienter, cette opération peut prendre un certain temps.',
      },
    },
    publish: {
      success: {
        title: 'Annonce en ligne !',
        content: "Nous vous notifierons lorsqu'un (co)transporteur prendra contact avec vous !",
      },
      inProgress: {
        title: 'Nous publions votre annonce...',
        content: 'Merci de patienter, cette opération peut prendre un certain temps.',
      },
    },
  },
} as const;
