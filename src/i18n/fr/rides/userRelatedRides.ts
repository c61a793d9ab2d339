export const userRelatedRides = {
  title: {
    rider: 'Livraisons',
    owner: 'Mes annonces',
  },
  searchableUserRelatedRides: {
    header: {
      queryField: {
        placeholder: 'Rechercher une annonce',
      },
    },
    rideOwner: {
      filters: {
        all: 'Voir tout',
        inProgress: 'Planifiées',
        coming: 'En attente de transporteur',
        finished: 'Terminées',
      },
      noRide: {
        title: 'Aucune annonce ne correspond à votre recherche.',
      },
    },
    rider: {
      filters: {
        all: 'Voir tout',
        inProgress: 'Planifiées',
        coming: 'Discussions en cours',
        finished: 'Terminées',
      },
      noRide: {
        title: 'Aucune livraison ne correspond à votre recherche.',
      },
    },
  },
} as const;
