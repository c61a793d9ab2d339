import { SUPPORT_EMAIL } from '../supportEmail';

export const commons = {
  anErrorOccurred: "Une erreur s'est produite 😕",
  pleaseContactSupport: `Une erreur s'est produite 😕. Si le problème persiste, vous pouvez nous contacter par e-mail : ${SUPPORT_EMAIL}`,
  throttled: 'Veuillez réessayer dans quelques secondes.',
  or: 'ou',
  and: 'et',
  signOut: 'Déconnexion',
  phone: 'Téléphone',
  you: 'vous',
  cancel: 'Annuler',
  needNetworkAccess:
    "L'application nécessite un accès à un internet. Merci de vous connecter et de réessayer.",
  close: 'Fermer',
  goBack: 'Retour',
  tryAgain: 'Réessayer',
  understood: "J'ai compris",
  unknown: 'Inconnu',
  couponNotFound: 'Ce code n’est pas valide.',
  maintenance: {
    title: 'L’application est\nen cours de maintenance',
    description:
      'Notre équipe travaille actuellement pour optimiser le service. Nous sommes désolés du désagrément.',
  },
  datePicker: {
    buttonPlaceholder: 'JJ/MM/AAAA',
    validate: 'Valider',
    delete: 'Supprimer',
  },
  genders: {
    M: 'Homme',
    F: 'Femme',
  },
  phoneNumber: {
    copied: 'Numéro copié !',
  },
  pickImageButton: {
    label: 'Ajouter une photo',
    maxPictureAlert: 'Vous ne pouvez pas ajouter plus de 5 photos par objet',
  },
  avatar: {
    rate: {
      new: 'Nouveau',
    },
  },
  searchModal: {
    input: {
      placeholder: 'Écrivez quelque chose...',
    },
  },
  geocodingModalScreen: {
    input: {
      placeholder: 'Saisissez une adresse',
    },
    deliveryPoints: {
      title: 'Adresse enregistrée',
      title_other: 'Adresses enregistrées',
    },
    recentLocations: {
      title: 'Recherche récente',
      title_other: 'Recherches récentes',
    },
  },
  rideObjectSuggestionsModal: {
    suggestions: 'Suggestions',
    input: {
      placeholder: 'Guitare, fauteuil, scooter, etc...',
    },
    noSuggestion: {
      buttonLabel: 'Continuer avec ce titre',
    },
  },
  wizardScreen: {
    footer: {
      actions: {
        cancel: 'Annuler',
        previous: 'Retour',
        next: 'Suivant',
        validate: 'Valider',
        someFieldsAreInvalid: 'Certains champs sont invalides',
      },
    },
    shouldContinueWithDraftModal: {
      title: 'Reprendre votre progression ?',
      content:
        "Vous avez débuté la création d'une annonce le {{updatedAt, dd MMMM 'à' HH'h'mm}}, souhaitez-vous la reprendre ?",
      actions: {
        keepDraft: 'Garder ma progression',
        reset: 'Reprendre de zéro',
      },
    },
  },
  complexLocationFields: {
    geocodedLocation: {
      label: 'Ville ou adresse',
      placeholder: 'Ville ou adresse complète',
    },
    toggleCustomLocation: {
      useGeocodedLocation: 'Utiliser le pré-remplissage',
      useCustomLocation: "Saisir l'adresse manuellement",
    },
  },
  captureOrPickImageModal: {
    title: 'Que souhaitez-vous faire ?',
    actions: {
      pickImageFromLibraryButton: {
        label: 'Choisir depuis ma galerie',
        max5Pictures: 'Vous ne pouvez pas ajouter plus de 5 photos par objet',
      },
      captureNewImage: {
        label: 'Prendre une nouvelle photo',
        cameraAccessNotAllowed: "Vous avez refusé l'accès à votre caméra.",
      },
    },
  },
  pickDocumentButton: {
    title: 'Que souhaitez-vous faire ?',
    label: 'Sélectionner un document',
  },
  confirmPickUpDeliveryButton: {
    pickUp: 'Confirmer la collecte',
    delivery: {
      owner: 'Voir le code de confirmation',
      rider: 'Confirmer la livraison',
    },
  },
  confirmPickUpDeliveryModal: {
    pickup: {
      toastSuccess: 'La collecte du colis a été pris en compte 🚛',
      owner: {
        title: 'Confirmer la prise en charge',
        content: 'Par cette action, vous confirmez que le bien a été récupéré par le transporteur.',
        actions: {
          confirmPickUpButton: {
            label: 'Confirmer la prise en charge',
          },
          cancelButton: {
            label: 'Annuler',
          },
        },
      },
      rider: {
        title: 'Confirmer la prise en charge',
        content:
          'Par cette action, vos interlocuteurs seront prévenus que le bien a été récupéré par vos soins.',
        actions: {
          confirmPickUpButton: {
            label: 'Confirmer la prise en charge',
          },
          cancelButton: {
            label: 'Annuler',
          },
        },
      },
    },
    delivery: {
      owner: {
        title: 'Confirmer la livraison',
        content:
          'Pour confirmer la livraison, vous pouvez transmettre le code de retrait ci-dessous au transporteur ou confirmer vous-même la livraison.\n\n⚠️ Le transporteur sera immédiatement payé à la confirmation. Ne confirmez que si la livraison a vraiment eu lieu.',
        actions: {
          sendCodeToRiderButton: {
            label: 'Envoyer le code au transporteur',
            message: 'Voici le code pour confirmer la livraison : {{code}}',
            copied: 'Code copié !',
          },
          confirmDeliveryButton: {
            label: 'Confirmer la livraison',
            toastSuccess: 'La livraison a été confirmée 🎉',
          },
          cancelButton: {
            label: 'Annuler',
          },
        },
      },
      rider: {
        title: 'Confirmer la livraison',
        content:
          'Afin de confirmer la livraison, merci de renseigner le <Highlighted>code remis par le destinataire</Highlighted> du bien lors de la livraison. Vous pourrez ensuite déclencher le virement depuis votre espace paiement.',
        form: {
          fields: {
            code: {
              label: 'Code de confirmation',
              placeholder: 'XXXX',
            },
          },
        },
        actions: {
          confirmDeliveryButton: {
            label: 'Confirmer la livraison',
            toastSuccess: 'La livraison a été confirmée 🎉',
          },
          cancelButton: {
            label: 'Annuler',
          },
        },
      },
    },
  },
  legalStatuses: {
    business: 'SAS / SARL / SA / EURL...',
    soletrader: 'Entreprise individuelle / EIRL / Auto entrepreneur...',
  },
  imagesPicker: {
    imageModal: {
      title: 'Que souhaitez-vous faire ?',
      actions: {
        remove: 'Supprimer cette image',
        update: 'Remplacer cette image',
      },
    },
  },
  connectedBottomTab: {
    items: {
      ridesSearch: 'Recherche',
      publish: 'Publier',
      conversations: 'Messagerie',
      currentUserProfile: 'Menu',
      invoices: 'Factures',
      routes: 'Trajets',
      userRelatedRides: {
        owner: 'Annonces',
        rider: 'Livraisons',
      },
    },
  },
  completeRoles: {
    customer: 'Particulier',
    shop_owner: 'Expéditeur professionnel',
    developer: 'Expéditeur professionnel',
    company_owner: 'Transporteur professionnel',
  },
  goToPublishRideScreenButton: {
    regular: 'Publier une annonce',
    prePaid: 'Publier une annonce pré-payée',
  },
  goToSearchButton: {
    label: 'Voir toutes les annonces',
  },
  editRideButton: {
    label: "Éditer l'annonce",
  },
  leaveReview: {
    buttonLabel: 'Laisser un avis',
    toastSuccess: 'Votre avis a été publié ⭐️',
    modalContents: {
      locations: 'De {{from}}\nà {{to}}',
      title: {
        default: "Évaluez l'utilisateur",
        withUser: 'Évaluez votre dernière livraison avec {{nickname}}',
      },
      form: {
        fields: {
          comment: {
            placeholder:
              "Thomas a été réactif et arrangeant. La livraison s'est bien passée, je le recommande sans hésiter ! C'est une personne de confiance !",
          },
        },
        actions: {
          cancel: 'Plus tard',
          submit: "Envoyer l'avis",
        },
      },
    },
  },
  newTermsOfService: {
    title: 'Mise à jour de nos CGU',
    content:
      "Nos Conditions Générales d'Utilisation évoluent ! Vous devez accepter cette nouvelle version afin de pouvoir continuer à utiliser le service Velmaro.",
    termsOfServiceButtonLabel: 'Afficher les CGU',
    confirmLabel: 'OK pour moi',
  },
  requestIdentityDocuments: {
    title: 'Validation de votre identité',
    subtitle: 'Vous souhaitez transporter des colis en tant que transporteur professionnel ?',
    contentRequestCompanyInfos:
      "1. Nous avons besoin de connaître votre SIRET et l'adresse de votre entreprise",
    contentRequestCompanyInfos2:
      '2. Nous devons valider les justificatifs pour valider votre identité et celle de votre entreprise.',
    requestCompanyInfosButtonLabel: 'Renseigner mon entreprise',
    contentRequestDocuments:
      "Nous devons tout d'abord vérifier votre identité ainsi que celle de votre entreprise.",
    requestDocumentsButtonLabel: 'Transmettre mes documents',
    tips: 'Astuce : connectez-vous avec votre téléphone mobile et photographiez vos documents\nUne fois vos documents transmis, notre équipe les validera au plus vite. Vous pourrez alors réaliser votre première livraison.',
  },
  currentLocation: {
    label: 'Position actuelle',
    requestPermissionAlert: {
      title: 'Permission de localisation',
      message: 'Pour accéder à cette fonctionnalité, veuillez autoriser la localisation',
      button: 'OK',
    },
    couldNotFindLocationToast: {
      title: 'Impossible de trouver votre position',
      subTitle: 'Veuillez vérifier que la localisation est activée sur votre téléphone',
    },
  },
  userRating: {
    new: 'Nouveau',
    rate: '{{rate}}/5 - {{count}} avis',
  },
  userProfileSummary: {
    lastSignInDate: 'Dernière connexion le {{date, dd/MM/yyyy}}',
  },
  goToConversationButton: {
    label: 'Voir la discussion',
  },
  goToRideButton: {
    label: "Voir l'annonce",
  },
  goToRideProposalsButton: {
    label: 'Voir la discussion (1)',
    label_other: 'Voir les discussions ({{count}})',
  },
  republishRideButton: {
    label: "Republier l'annonce",
    modalContents: {
      title: "Republier l'annonce",
      content:
        'Afin de republier votre annonce, veuillez renseigner une nouvelle intervalle de date pendant laquelle la livraison devra avoir lieu.',
      standbyContent:
        'En republiant votre annonce, vous recevrez de nouvelles propositions de transport. Merci de prendre le temps de répondre à tous les nouveaux messages que vous recevrez.',
      actions: {
        cancel: {
          label: 'Annuler',
        },
        confirmRepublish: {
          label: 'Republier',
          success: 'Votre annonce a été republiée ✅',
          otherDates: 'Vos dates n’ont pas pu être enregistrées. Vérifiez celles de l’annonce.',
        },
      },
    },
  },
  pickupDeliveryInfos: {
    addressCopied: 'Adresse copiée ✅',
  },
  illustratedError: {
    title: 'Oups !',
    message: 'Nous sommes désolés, une erreur s’est produite.',
    goBackButton: {
      label: 'Revenir en arrière',
    },
  },
  weekDaysField: {
    selectAll: 'Tout sélectionner',
    unselectAll: 'Tout désélectionner',
  },
  goToUserRelatedRidesButton: {
    rider: 'Voir mes livraisons',
    owner: 'Voir mes annonces',
  },
  documentRules: {
    title: 'Pour garantir une validation rapide des documents, transmettez des photos ou des scans :',
    inColor: 'En couleur',
    complete: 'Complets (toutes les pages, recto et verso)',
    lisible: 'Lisibles (nets, bien cadrés et sans reflet)',
    format: 'Les formats acceptés sont {{formats}}.',
    maxSize: 'La taille maximum autorisée est de 7Mo.',
  },
  controlledNamedFields: {
    firstName: {
      label: 'Prénom',
      placeholder: 'Camille',
    },
    lastName: {
      label: 'Nom',
      placeholder: 'Martin',
    },
    complementaryInfos: {
      label: 'Informations complémentaires',
      placeholder:
        "Pour que tout se passe bien, soyez le plus précis possible concernant :\n • Vos disponibilités (le soir, le mardi, le weekend...)\n • L'environnement (rue étroite, chargement par la fenêtre...)\n • Les principaux objets (grande table de 3mx2m...)\n • Les objets à démonter",
    },
    phone: {
      label: 'Numéro de téléphone',
      placeholder: '06 00 00 00 00',
    },
    address: {
      label: 'Adresse',
      placeholder: '12 rue des Lilas',
    },
    addressComplement: {
      label: "Complément d'adresse",
      placeholder: 'Bâtiment A, 2ème étage',
    },
    postalCode: {
      label: 'Code postal',
      placeholder: '75003',
    },
    city: {
      label: 'Ville',
      placeholder: 'Paris',
    },
    country: {
      label: 'Pays',
      placeholder: 'France',
    },
    email: {
      label: 'Adresse e-mail',
      placeholder: 'camille.martin@exemple.fr',
    },
    password: {
      label: 'Mot de passe',
      placeholder: "C'est secret !",
    },
    birthDate: {
      label: 'Date de naissance',
      placeholder: 'JJ/MM/AAAA',
    },
    nationality: {
      label: 'Nationalité',
      placeholder: 'France',
    },
    fullName: {
      label: 'Nom',
      placeholder: 'Camille Martin',
    },
    iban: {
      label: 'IBAN',
      placeholder: 'FR76 1111 1111 1111 1111 1111 111',
    },
  },
  genericConfirmModal: {
    title: 'Êtes-vous sûr ?',
    actions: {
      cancel: 'Annuler',
      confirm: 'Confirmer',
    },
  },
  minMaxFileSizeToast: {
    max: 'Votre fichier est trop volumineux, la taille maximum autorisée est de {{size}}.',
    min: 'Votre fichier est trop petit, la taille minimum autorisée est de {{size}}.',
  },
  customerSubRole: {
    modalContent: {
      title: 'Nouveau 🌟',
      content:
        "Pour rendre l'utilisation de l'application plus simple, nous l'adaptons désormais à votre profil. Vous pourrez changer via le menu. Quel est votre choix aujourd'hui ?",
      setSubRoleButton: {
        label: {
          sender: 'Expéditeur / destinataire',
          rider: 'Co-transporteur',
        },
      },
    },
  },
  createNewRoutePressable: {
    routeCreatedToast: 'Votre alerte a bien été enregistrée !',
    anErrorOccurred: "Une erreur est survenue lors de l'enregistrement de l'alerte.",
    routeCreatedModalContents: {
      title: 'Votre alerte a bien été enregistrée',
      description: 'Vous serez notifié lorsque de nouvelles annonces correspondantes seront publiées.',
      close: 'OK, super !',
      goToAlerts: 'Voir mes alertes',
    },
    createAlertButton: {
      label: 'Créer une alerte',
    },
  },
} as const;
