export const routes = {
  screenHeaderTitle: 'Alertes',
  myRoutes: 'Mes trajets',
  commons: {
    vehicles: {
      bus: 'Bus',
      train: 'Train',
      bike: 'Vélo / Scooter / Moto',
      carSmallTrunk: 'Petite voiture (coffre de moins de 200L)',
      carBigTrunk: 'Grande voiture (coffre de plus de 200L)',
      break: 'Break / Monospace',
      utility: 'Utilitaire',
      truck3: 'Camion 3 m³',
      truck5: 'Camion 5 m³',
      truck8: 'Camion 8 m³',
      truck10: 'Camion 10 m³',
      truck12: 'Camion 12 m³',
      truck14: 'Camion 14 m³',
      truck20: 'Camion 20 m³',
      truck30: 'Camion 30 m³',
      truck40: 'Camion 40 m³',
    },
  },
  routesRidesCount: {
    ridesCount: {
      title: '{{ridesCount}} colis 📦',
      subTitle: 'correspondent à tous vos trajets actifs',
    },
    noRides: {
      title: 'Le saviez-vous ? 💡',
      subTitle:
        'En élargissant vos critères ou en créant d’autres trajets, vous augmenterez vos chances de trouver des colis à transporter.',
    },
    goToSearchRidesUserRoutesFilterButton: 'Voir tous les colis',
  },
  filters: {
    all: 'Voir tout',
    active: 'Actives',
    onHold: 'En pause',
    expired: 'Expirées',
    deleted: 'Supprimées',
  },
  states: {
    active: 'Active',
    onHold: 'En pause',
    expired: 'Expirée',
    deleted: 'Supprimée',
  },
  empty: {
    noResult:
      'Augmentez les opportunités de livraison en créant des alertes sur vos trajets ou autour de chez vous',
    seeRidesAroundMe: 'Voir les annonces autour de moi',
    seeRidesWithPriceMoreThan100: 'Voir les annonces de + de 100€',
  },
  routesItem: {
    vehicleAndVolume: {
      volume: '{{volume}} m³',
    },
    minimumPrice: {
      label: 'Min. {{minPrice}} €',
    },
    time: {
      formatted: '{{date, dd MMMM}}',
      punctual: 'Le {{date,  EEEE dd MMMM yyyy}}',
      everyday: 'Tous les jours',
      specificWeekDay: 'Tous les {{formattedDay}}',
      someWeekDays: 'Les {{joinedFormattedWeekDays}} et {{lastFormattedWeekDay}}',
      outward: 'Aller :',
      return: 'Retour :',
    },
    matchingRidesCountSticker: {
      label: '<Highlighted>{{count}}</Highlighted> objet sur la route',
      label_other: '<Highlighted>{{count}}</Highlighted> objets sur la route',
    },
    location: {
      aroundLocation: 'Autour de {{address}}',
      aroundLocationRadius: 'Dans un rayon de {{radius}} km',
      onRoute: '{{fromAddress}} - {{toAddress}}',
      onRouteRadius: 'Détour de {{radius}} km',
      withWaypoints: 'via {{count}} ville étape',
      withWaypoints_other: 'via {{count}} villes étapes',
    },
    modal: {
      title: 'Que souhaitez-vous faire ?',
      actions: {
        activateRoute: {
          buttonLabel: "Réactiver l'alerte",
        },
        editRoute: {
          buttonLabel: "Modifier l'alerte",
          success: 'Alerte modifiée avec succès',
          error: "Erreur lors de la modification de l'alerte",
        },
        changeStateButton: {
          on_hold: {
            buttonLabel: 'Mettre en pause',
            stateChanged: 'Votre alerte a été mise en pause 🔕',
          },
          active: {
            buttonLabel: 'Remettre en ligne',
            stateChanged: 'Votre alerte a été réactivée 🔔',
          },
          deleted: {
            buttonLabel: 'Supprimer',
            stateChanged: 'Votre alerte a été supprimée.',
          },
          error: 'Une erreur est survenue.',
        },
      },
    },
  },
} as const;
