export const profile = {
  currentUserProfile: {
    screenHeaderTitle: 'Mon profil',
    dashboard: {
      title: 'Mes activités',
      offersSummary: 'livraison en cours',
      offersSummary_other: 'livraisons en cours',
      ridesSummary: 'envoi en cours',
      ridesSummary_other: 'envois en cours',
      monthEarning: 'gagné en {{ month }} {{ year }}',
      monthEarning_other: 'gagnés en {{ month }} {{ year }}',
      yearEarning: 'gagné en {{ year }}',
      yearEarning_other: 'gagnés en {{ year }}',
      didYouKnow: {
        title: '🌳 Le saviez-vous ?',
        titleCompanyOwner: '💡 Le saviez-vous ?',
        description: {
          customer:
            'Avec Velmaro, rentabilisez tous vos trajets et adoptez une démarche green ! Chaque livraison permet de sauver <Highlighted>25kg de CO2.</Highlighted>',
          shop_owner:
            'Avec Velmaro, adoptez une démarche green ! Chaque livraison permet de sauver <Highlighted>25kg de CO2.</Highlighted>',
          company_owner:
            'Avec Velmaro, en moyenne <Highlighted>5000€</Highlighted> de revenus additionnels chaque mois !',
        },
      },
      noActivity: {
        title: 'Vous n’avez pas d’activité en cours.',
        seeRides: 'Consultez les nouvelles annonces',
        publishRide: 'Déposez une annonce',
        createRoute: 'Créez une alerte sur vos trajets fréquents',
      },
    },
    payment: {
      title: 'Mes paiements',
    },
    settings: {
      title: 'Paramètres',
      cards: {
        informations: 'Mes informations',
        percent: ' - <Highlighted>{{percent}}%</Highlighted> complet',
        notifications: 'Notifications',
        usefulInfos: 'Informations utiles',
        switchSubRole: {
          sender: 'Passer en mode cotransporteur',
          rider: 'Passer en mode expéditeur',
        },
      },
      switchSubRole: {
        confirmButton: 'Valider',
        sender: {
          title: 'Passer en mode cotransporteur pour',
          content:
            '•  Rechercher des colis à transporter\n•  Créer et gérer vos trajets\n•  Gérer vos livraisons et vos paiements',
        },
        rider: {
          title: 'Passer en mode expéditeur pour',
          content: '•  Déposer de nouvelles annonces\n•  Suivre les annonces',
        },
      },
    },
    ctas: {
      entries: {
        contact: 'Contactez-nous',
        storeReview: "Donnez 5 étoiles à l'app",
      },
    },
    referral: {
      button: {
        label: 'Parrainer un ami',
      },
      modalContents: {
        title: 'Parrainez vos amis',
        content:
          'Vous aimez le concept de Velmaro et vous avez envie de le partager à vos proches ? \nCopiez le code ci-dessous et transmettez-le leur par mail ou par SMS.',
        copied: 'Code copié !',
        actions: {
          cancelButton: {
            label: 'Annuler',
          },
          shareButton: {
            label: 'Partager',
            shareMessage:
              "Découvre Velmaro ! Ça devrait te plaire : c'est une solution de livraison économique et écologique pour tout ce qu'on ne peut pas envoyer par la Poste. Inscris-toi avec mon code de parrainage {{code}} !",
          },
        },
      },
    },
  },
  informations: {
    screenHeaderTitle: 'Mes informations',
    entries: {
      personalInformations: 'Informations personnelles',
      password: 'Mot de passe',
      deliveryPoints: "Carnet d'adresses",
      companyInformations: 'Informations de mon entreprise',
      companyDocuments: 'Documents professionnels',
      bankDetails: 'Informations bancaires',
    },
    removeAccountButton: {
      label: 'Supprimer mon compte',
      modalContents: {
        accountRemovable: {
          title: 'Supprimer mon compte',
          content:
            'En supprimant votre compte, toutes les informations relatives à vos annonces et livraisons seront perdues. Toutes vos annonces seront supprimées et vous ne pourrez plus accéder à vos discussions et factures. Êtes-vous sûr de vouloir supprimer votre compte ?',
        },
        hasActiveRide: {
          title: 'Supprimer mon compte',
          contentRiderAndOwner:
            'Vous avez une annonce et une livraison en cours. Veuillez valider ou annuler votre livraison et annonce en cours pour pouvoir supprimer votre compte.',
          contentRider:
            'Vous avez une livraison en cours. Veuillez valider ou annuler votre livraison en cours pour pouvoir supprimer votre compte.',
          contentOwner:
            'Vous avez une annonce en cours. Veuillez valider ou annuler votre annonce en cours pour pouvoir supprimer votre compte.',
        },
        hasAlreadyPaidRide: {
          title: 'Supprimer mon compte',
          content:
            'Vous avez une annonce pour laquelle vous avez déjà payé. Veuillez supprimer votre annonce pour pouvoir obtenir remboursement et supprimer votre compte.',
        },
        hasMoneyInWallet: {
          title: 'Supprimer mon compte',
          content:
            "Vous disposez d'argent sur votre portefeuille Velmaro. Veuillez vider votre portefeuille Velmaro en effectuant un virement vers votre compte personnel pour pouvoir supprimer votre compte.",
        },
        actions: {
          confirmAccountRemoval: {
            label: 'Supprimer mon compte',
          },
          seeRidesAsOwner: {
            label: 'Consulter mes annonces',
          },
          seeRidesAsRider: {
            label: 'Consulter mes livraisons',
          },
          seeTransactions: {
            label: 'Consulter mon portefeuille',
          },
          cancel: {
            label: 'Annuler',
          },
        },
      },
    },
  },
  editPassword: {
    screenHeaderTitle: 'Mot de passe',
    successfullyEditedPasswordAlert: 'Votre mot de passe a bien été modifié.',
    form: {
      buttonLabel: 'Modifier',
      fields: {
        currentPassword: {
          label: 'Mot de passe actuel',
        },
        password: {
          label: 'Nouveau mot de passe',
        },
        passwordConfirmation: {
          label: 'Confirmez le nouveau mot de passe',
        },
      },
    },
  },
  personalInformations: {
    screenHeaderTitle: 'Infos personnelles',
    form: {
      successTitle: 'Information',
      success: 'Vos informations ont bien été enregistrées.',
      emailSuccess:
        "Pour que la modification soit prise en compte, vous devez confirmer votre nouvelle adresse à partir de l'e-mail que nous venons de vous envoyer.",
      unknownError: 'Une erreur est survenue, veuillez réessayer ou nous contacter.',
      understoodCta: "J'ai compris",
      fields: {
        avatar: {
          toastSuccess: 'Votre photo de profil a été mise à jour.',
        },
        gender: {
          label: 'Genre',
          placeholder: 'Civilité',
        },
        nationality: {
          placeholder: 'Sélectionnez une option',
        },
        phone: {
          label: 'Téléphone',
          placeholder: '06 00 00 00 00',
          editButton: {
            label: 'Modifier',
          },
        },
        businessName: {
          label: "Nom de l'entreprise",
          placeholder: 'Velmaro',
        },
        identity: {
          ensureRectoVerso:
            'Assurez-vous que vous avez bien sélectionné le recto ET le verso avant de cliquer sur le bouton “Enregistrer”.',
          ensureCorrectName:
            'La pièce d’identité doit être au nom du titulaire du compte Velmaro. Si ce n’est pas le cas, modifiez les informations suivantes avant de transmettres le document.',
          title: {
            company: "Pièce d'identité du gérant",
            customer: "Pièce d'identité",
          },
          fields: {
            identityType: {
              label: 'Type de document',
              items: {
                ci: "Carte d'identité - recto verso",
                driving_licence: 'Permis de conduire - recto verso',
                passport: 'Passeport',
                residence_permit: 'Titre de séjour - recto verso',
              },
            },
          },
        },
      },
    },
  },
  companyInfos: {
    screenHeaderTitle: "Infos de l'entreprise",
    success: 'Les informations de votre entreprise ont bien été enregistrées.',
    confirmUboDeclarationSubmissionModal: {
      title: 'Une petite minute !',
      content:
        'Avant de valider, veuillez vous assurer que tous vos actionnaires qui détiennent plus de 25% de la société ont été renseignés.',
      confirmLabel: 'Oui, je confirme',
      cancelLabel: 'Non, je les ajoute',
    },
    sections: {
      general: {
        title: 'Informations générales',
        fields: {
          title: {
            label: 'Raison sociale',
            placeholder: 'Velmaro',
          },
          legalStatus: {
            label: 'Forme juridique',
            placeholder: 'Sélectionnez',
          },
          siret: {
            label: 'SIRET',
            placeholder: '123 456 789 00001',
          },
          subjectToVAT: {
            label: 'Je suis assujetti(e) à la TVA 20%',
          },
          vatNumber: {
            label: 'Numéro de TVA',
            placeholder: 'FR 00 000 000 000',
          },
        },
      },
      ubo: {
        hint: 'Avec Velmaro, vous êtes payé le jour de la livraison. Afin de débloquer vos paiements, notre prestataire bancaire a besoin des deux informations suivantes. La transmission de ces informations est une obligation légale (article 3.2 de nos CGU).',
        companyStatuses: {
          title: 'Statuts de la société',
          hint: 'Les statuts de la société doivent être complets (toutes les pages), à jour et signés. \nVous pouvez les télécharger à partir du site <PappersLink>Pappers</PappersLink>.',
        },
        uboDeclarationState: {
          waiting: 'Déclaration soumise',
          validated: 'Déclaration validée',
          refused: 'Déclaration refusée',
          incomplete: 'Déclaration incomplète',
        },
        associates: {
          title: 'Associés de la société',
          hint: 'Indiquez tous les associés (vous y compris) qui détiennent plus de 25% de la société.',
          associate: 'Actionnaire #{{index}}',
          fields: {
            birthCity: {
              label: 'Ville de naissance',
              placeholder: 'Paris',
            },
            country: {
              placeholder: 'Sélectionnez une option',
            },
            birthCountry: {
              label: 'Pays de naissance',
              placeholder: 'Sélectionnez une option',
            },
            nationality: {
              placeholder: 'Sélectionnez une option',
            },
          },
          addAssociateButton: {
            label: 'Ajouter un actionnaire',
          },
        },
      },
    },
  },
  usefulInfos: {
    screenHeaderTitle: 'Informations utiles',
    seeTechnicalInfos: 'Voir les informations techniques',
    entries: {
      termsOfService: 'CGU',
      privacy: 'Charte de confidentialité',
      legals: 'Mentions légales',
      faq: 'FAQ',
    },
  },
  publicProfile: {
    screenHeaderTitle: 'Profil public',
    noActivity: '{{firstName}} n’a aucune activité en cours',
    infos: {
      labels: {
        phoneVerified: 'Téléphone vérifié',
        phoneToVerify: 'Téléphone à vérifier',
        emailVerified: 'E-mail vérifié',
        emailToVerify: 'E-mail à vérifier',
        identityValidated: "Pièce d'identité vérifiée",
        offersDone: '1 Livraison effectuée',
        offersDone_other: '{{count}} Livraisons effectuées',
        ridesDone: '1 Colis expédié',
        ridesDone_other: '{{count}} Colis expédiés',
      },
    },
    ratings: {
      title: '<Highlighted>{{count}}</Highlighted> avis',
      rating: {
        createdAt: "Le {{date, dd/MM/yyyy}} à {{date, HH'h'mm}}",
      },
      seeAllRatingsButton: {
        label: 'Voir tous les avis',
      },
    },
    rides: {
      title: '<Highlighted>{{count}}</Highlighted> colis en attente de transporteur',
      seeAllRidesButton: {
        label: 'Voir toutes les annonces',
      },
    },
    routes: {
      title: '<Highlighted>{{count}}</Highlighted> trajet planifié',
      title_other: '<Highlighted>{{count}}</Highlighted> trajets planifiés',
      seeAllRoutesButton: {
        label: 'Voir tous les trajets',
      },
    },
  },
  publicUserRatings: {
    screenHeaderTitle: 'Tous les avis de {{firstName}}',
  },
  publicUserRides: {
    screenHeaderTitle: 'Toutes les annonces de {{firstName}}',
  },
  publicUserRoutes: {
    screenHeaderTitle: 'Tous les trajets de {{firstName}}',
  },
  legalDocuments: {
    screenHeaderTitle: 'Documents professionnels',
    success: 'Vos documents ont bien été enregistrés.',
    sections: {
      kbis: {
        title: 'Kbis de moins de 3 mois',
        hint: 'Vérifiez bien la date d’émission de votre Kbis, un Kbis de plus de 3 mois sera refusé. \nVous pouvez commander gratuitement le Kbis de votre société sur le site <MonIdenumLink>MonIdenum</MonIdenumLink> et recevoir par courrier électronique.',
        fields: {
          siret: {
            placeholder: '123 456 789 00012',
          },
        },
      },
      transportLicense: {
        title: 'Licence de transport de marchandises',
        hint: 'La licence de transport est obligatoire, la “capacité” de transport n’est pas suffisante.',
        fields: {
          expiryDate: {
            placeholder: 'JJ/MM/YYYY',
          },
        },
      },
      proInsurance: {
        title: 'Attestation d’assurance de transport de marchandises',
        hint: 'L’attestation d’assurance doit être en cours de validité.',
      },
      termsOfService: {
        title: 'Conditions Générales d’Utilisation de la société <DeEmphasized>(Facultatif)</DeEmphasized>',
        hint: "Ce sont les conditions générales de votre société de transport. Elles sont présentes sur vos devis et déterminent les différentes conditions, par exemple les conditions de paiement ou d'annulation.",
        existingTermsOfServiceLink: "Conditions générales d'utilisation",
      },
    },
    documentValidationStatus: {
      validating: 'En cours de validation',
      validated: 'Validé',
      failed: 'Refusé',
      invalidated:
        'Vous venez de modifier la rubrique “mes informations” de votre compte. Transmettez à nouveau le document en vérifiant qu’il correspond bien aux nouvelles informations de votre compte.',
      expired: 'Expiré',
      deniedReasons: {
        incomplete:
          'En effet, le document est incomplet. Soit il manque des pages (ou un verso de carte), soit certaines informations ne sont pas visibles (document tronqué ou mal cadré), soit le document n’est pas signé.',
        unreadable:
          'En effet, le document est illisible. Il est peut-être flou, trop sombre ou il y a des reflets... La photo ou le scan est peut-être de mauvaise qualité ou trop petit.',
        do_not_match_user_data:
          'En effet, certaines informations du document (prénom, nom, date de naissance, raison sociale…) ne correspondent pas aux informations que vous avez saisies dans la rubrique <PersonalInfosLink>“Informations personnelles”</PersonalInfosLink> de votre compte Velmaro. Modifiez ces informations et soumettez à nouveau le document.',
        not_accepted:
          'En effet, le type de document que vous avez soumis n’est pas accepté. Soit vous vous êtes trompé de document. Soit il provient d’un pays qui n’est pas encore accepté sur Velmaro.',
        expired:
          'En effet, le document est trop vieux. Soit sa date de validité a expiré, soit il n’est pas “à jour”.',
        has_expired:
          'En effet, le document est trop vieux. Soit sa date de validité a expiré, soit il n’est pas “à jour”.',
        missing: 'En effet, le document transmis est vide.',
        underage_person: "En effet, la pièce d'identité fournie est celle d'une personne mineure.",
        falsified: "En effet, le document fourni n'est pas un document valide.",
        out_of_date:
          'En effet, vous venez de modifier la rubrique “mes informations” de votre compte. Transmettez à nouveau le document en vérifiant qu’il correspond bien aux nouvelles informations de votre compte.',
        false_company: "Il y a une erreur concernant l'entreprise.",
      },
    },
  },
  bankDetails: {
    screenHeaderTitle: 'Informations bancaires',
    success: 'Vos coordonnées bancaires ont bien été enregistrées.',
    otherAccount: 'Un autre compte bancaire était déjà enregistré. Il n’a pas été remplacé.',
    creditCards: {
      title: 'Cartes bancaires enregistrées',
      noCard:
        "Aucune carte bancaire n'a été enregistrée pour le moment. Vous aurez la possibilité d'enregistrer votre carte bancaire lors de votre prochain paiement.",
      item: {
        expirationDate: 'Exp.{{expirationDate, MM/yy}}',
        deletionSuccess: 'Votre carte a bien été supprimée',
        modal: {
          title: 'Supprimer la carte enregistrée ?',
        },
      },
    },
    form: {
      title: 'Coordonnées bancaires',
      hint: 'Les informations du compte bancaire doivent être au <Highlighted>même nom que votre compte Velmaro.</Highlighted> Ces données sont nécessaires pour recevoir vos paiements en tant que (co)transporteur.',
      fields: {
        name: {
          label: 'Titulaire du compte',
        },
      },
    },
  },
  saveInfosFormFooter: {
    label: 'Enregistrer',
  },
  deliveryPoints: {
    screenHeaderTitle: "Carnet d'adresses",
    noDeliveryPoint: {
      content:
        'Aucune adresse de livraison n’a été enregistrée.\nVous aurez l’opportunité d’enregistrer une adresse lors de votre prochaine réservation.',
    },
    deliveryPointsItem: {
      modal: {
        title: 'Que souhaitez-vous faire ?',
        actions: {
          delete: {
            buttonLabel: 'Supprimer',
            success: 'Votre adresse a été supprimée',
          },
        },
      },
    },
  },
} as const;
