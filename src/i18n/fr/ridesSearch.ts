export const ridesSearch = {
  resetQueries: {
    buttonLabel: 'Réinitialiser',
  },
  saveSearch: {
    buttonLabel: "Enregistrer l'alerte",
  },
  defaultContent: {
    noRideFound: {
      title: "Il n'y a pas de résultat.",
      content: 'Essayez de changer vos critères de recherche !',
    },
  },
  mapContent: {
    mapView: {
      ridesClusterModal: {
        title: '{{count}} colis au départ de cette zone',
      },
    },
  },
  listContent: {
    cta: {
      mapButton: 'Voir la carte',
    },
    bottomModal: {
      header: {
        ridesCount: '<Highlighted>{{count}}</Highlighted> annonces',
      },
    },
  },
  queriesPaper: {
    locationField: {
      placeholder: 'Rechercher une ville, département, région...',
      aroundLocationFieldValue: 'Autour de {{formattedLocation}}',
    },
    route: {
      placeholder: 'Mon trajet',
      aroundLocation: 'Autour de {{address}}',
      onRoute: '{{fromAddress}} - {{toAddress}}',
    },
    quickFilters: {
      seeAll: 'Voir tout',
      userRoutes: 'Sur mes trajets',
      urgent: 'Urgentes',
      aroundUser: 'Autour de moi',
      prePaid: 'Résa instantanées',
      forPros: 'Pour les pros',
    },
    selectRoutesModal: {
      title: {
        default: 'Visualisez les annonces qui sont sur vos trajets suivants :',
        noActiveRoute: 'Vous n’avez pas de trajet actif',
      },
      noActiveRouteContent:
        'Pour afficher les annonces qui correspondent à vos trajets, vous devez tout d’abord enregistrer vos trajets.',
      saveRouteButton: 'Enregistrer mes trajets',
      applyButton: {
        label: 'Appliquer',
      },
    },
  },
  queriesModal: {
    ridesSearchQueries: {
      screenHeaderTitle: 'Ma recherche',
    },
    ridesSearchFilters: {
      screenHeaderTitle: 'Filtres',
    },
    routeQueries: {
      screenHeaderTitle: {
        edit: 'Editer mon trajet',
        create: 'Créer mon trajet',
      },
    },
    form: {
      fields: {
        minimumAskingPrice: {
          label: 'Prix minimum',
          inputLabel: 'Prix minimum accepté (€)',
          placeholder: '60',
        },
        locationType: {
          aroundLocation: 'Autour de',
          onRoute: 'Sur un trajet',
        },
        locations: {
          toLocation: {
            label: 'Lieu d’arrivée',
            placeholder: 'Saisissez une ville ou une adresse',
          },
          fromLocation: {
            placeholder: 'Saisissez une ville ou une adresse',
            label: {
              aroundLocation: 'Ville ou adresse',
              onRoute: 'Lieu de départ',
            },
          },
          waypoints: {
            placeholder: 'Saisissez une ville ou une adresse',
            addWaypoint: 'Ajouter une étape',
            label: 'Étape {{index}}',
          },
        },
        radius: {
          ray: 'Dans un rayon de <Highlighted>{{value}} km</Highlighted>',
          detour: 'Détour possible de <Highlighted>{{value}} km</Highlighted>',
        },
        modeOfTransport: {
          title: 'Mode de transport',
          format: {
            label: 'Taille maximum des colis',
          },
          vehicleAvailableVolume: {
            label: 'Volume disponible (m³)',
          },
          vehicleType: {
            label: 'Votre véhicule',
            items: {
              bus: 'Bus',
              train: 'Train',
              bikeScooterMotorcycle: 'Vélo / scooter / moto',
              carSmallTrunk: 'Petite voiture (coffre < 200L)',
              carBigTrunk: 'Voiture (coffre > 200L)',
              break: 'Break / monospace',
              utility: 'Utilitaire',
            },
          },
          proVehicle: {
            label: 'Votre véhicule',
            items: {
              truck_3: 'Camion 3 m³',
              truck_5: 'Camion 5 m³',
              truck_8: 'Camion 8 m³',
              truck_10: 'Camion 10 m³',
              truck_12: 'Camion 12 m³',
              truck_14: 'Camion 14 m³',
              truck_20: 'Camion 20 m³',
              truck_30: 'Camion 30 m³',
              truck_40: 'Camion 40 m³',
            },
          },
        },
        frequency: {
          title: 'Fréquence du trajet',
          dates: {
            startDate: {
              label: 'Date aller',
            },
            endDate: {
              label: 'Date retour',
            },
          },
          frequencyType: {
            once: 'Ponctuel',
            recurring: 'Régulier',
          },
          weekDays: {
            from: 'Trajet aller',
            to: 'Trajet retour',
          },
        },
      },
      actions: {
        cancelButton: {
          cancel: 'Annuler',
          reset: 'Réinitialiser',
        },
        applyButton: {
          label: {
            default: 'Appliquer',
            withRides: 'Voir 1 annonce',
            withRides_other: 'Voir les {{count}} annonces',
            noRide: '0 annonce',
          },
        },
      },
    },
  },
} as const;
