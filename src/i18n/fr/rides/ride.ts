import { SUPPORT_EMAIL } from '../../supportEmail';

export const ride = {
  unavailable: "Cette annonce n'est plus disponible.",
  photos: {
    title: 'Photos',
  },
  shareAction: {
    message: 'Voici une annonce sur Velmaro !',
    linkCopied: 'Lien copié ✅',
  },
  smallInfos: {
    reference: 'Réf. {{rideId}}',
    objects: '{{count}} objet',
    objects_other: '{{count}} objets',
  },
  offersMadeByOthers: {
    noOffer: 'Personne ne s’est encore proposé, <Highlighted>soyez le premier !</Highlighted>',
    count: '<Highlighted>{{count}}</Highlighted> proposition en cours',
    count_other: '<Highlighted>{{count}}</Highlighted> propositions en cours',
  },
  actions: {
    commons: {
      cancelDelivery: {
        termsOfServiceAnchor: 'Politique de remboursement',
        toastSuccess: "Votre demande d'annulation a été prise en compte.",
        buttonLabel: 'Annuler la livraison',
        termsChanged: 'Les conditions d’annulation ont changé. Vérifiez-les avant de confirmer.',
        deliveryIsOver: 'La livraison n’est plus en cours. Fermez cette fenêtre pour voir où elle en est.',
        reasonsModal: {
          title: 'Je souhaite annuler',
        },
        removeRideModal: {
          title: 'Confirmation',
          description:
            'Vous indiquez ne plus avoir besoin de la livraison.\nVotre annonce sera supprimée et vous serez remboursé de {{refundAmount}}€',
          confirmCta: 'Confirmer',
          error: 'Une erreur est survenue lors de la suppression. Veuillez réessayer ou nous contacter',
        },
        removeLateRideModal: {
          title: 'Confirmation',
          description:
            'Vous indiquez ne plus avoir besoin de la livraison.\nLe transporteur sera donc dédommagé de 50% de sa part et les frais de mise en relation seront conservés.\nVotre annonce sera supprimée et vous serez remboursé de {{refundAmount}}€',
          confirmCta: 'Confirmer',
        },
        republishOrRefundRideModal: {
          title: 'Confirmation',
          description: "Vous êtes sur le point d'annuler votre livraison.",
          prompt: 'Que souhaitez vous faire ?',
          choice1:
            '- Remettre votre annonce en ligne pour trouver un nouveau transporteur sans avoir à payer à nouveau.',
          choice2: '- Obtenir un remboursement et supprimer votre annonce.',
          republishCta: 'Remise en ligne',
          refundCta: 'Remboursement',
        },
        republishRideConfirmationModal: {
          title: 'Confirmation',
          description:
            "Votre annonce va être remise en ligne afin que vous puissiez trouver une nouvelle personne. Vous pourrez ensuite la sélectionner sans avoir à effectuer un nouveau paiement.\nN'ayez crainte, si vous ne trouvez personne, vous pourrez toujours demander le remboursement.",
          confirmCta: 'Confirmer',
          cancelCta: 'Annuler',
          error: 'Une erreur est survenue lors de la remise en ligne. Veuillez réessayer ou nous contacter',
        },
        refundRideConfirmationModal: {
          title: 'Confirmation',
          description: 'Votre annonce sera supprimée et vous serez remboursé de {{refundAmount}}€',
          confirmCta: 'Confirmer',
          cancelCta: 'Annuler',
          error: 'Une erreur est survenue lors du remboursement. Veuillez réessayer ou nous contacter',
        },
        riderCancellationModal: {
          title: 'Confirmation',
          description: 'La livraison sera annulée et vous ne pourrez plus vous proposer sur cette annonce.',
          confirmCta: 'Confirmer',
          canBeContested:
            "En cas de contestation de la part de votre interlocuteur, votre demande d'annulation sera envoyée à nos équipes et une indemnisation pourra vous être versée, conformément à nos Conditions Générales d'Utilisation.",
          error: "Une erreur est survenue lors de l'annulation. Veuillez réessayer ou nous contacter",
        },
        prepaidCancellationModal: {
          title: 'Confirmation',
          description: "La livraison sera annulée avec ce transporteur et l'annonce sera remise en ligne.",
          confirmCta: 'Remise en ligne',
          error: "Une erreur est survenue lors de l'annulation. Veuillez réessayer ou nous contacter",
        },
        prepaidDeleteCancellationModal: {
          title: 'Confirmation',
          description: 'Votre annonce sera supprimée et vous serez remboursé de {{refundAmount}}€',
          confirmCta: 'Confirmer',
          error: "Une erreur est survenue lors de l'annulation. Veuillez réessayer ou nous contacter",
        },
        prepaidLateDeleteCancellationModal: {
          title: 'Confirmation',
          description:
            'Vous indiquez ne plus avoir besoin de la livraison.\nNous allons donc supprimer votre annonce et prélever les frais de mise en relation ainsi que la moitié de la contribution porteur conformément à nos CGU.',
          confirmCta: 'Confirmer',
          error: "Une erreur est survenue lors de l'annulation. Veuillez réessayer ou nous contacter",
        },
      },
      reportAClaim: {
        buttonLabel: 'Déclarer un sinistre',
        modal: {
          title: 'Déclarer un sinistre',
          riderContent:
            "En cas de sinistre, c'est à l'expéditeur de le déclarer sur Velmaro. Vous pouvez lui rappeler si besoin.",
          ownerContent: `Un sinistre doit être déclaré sous une semaine au maximum, par e-mail à ${SUPPORT_EMAIL}.\n\nVotre e-mail doit indiquer :\n• Vos nom et prénom\n• L’adresse e-mail de votre compte Velmaro\n• La liste des biens concernés et leur date d’achat\n• Les circonstances exactes du sinistre (date, lieu, nature : casse, vol ou perte)\n• Le détail des dommages\n\nJoignez-y :\n• Les photos des biens avant le transport\n• Les photos des dommages\n• La facture ou le ticket de caisse des biens\n• Un devis de remplacement ou de réparation\n• En cas de vol, le dépôt de plainte (obligatoire)\n\nPlus votre dossier est complet, plus vous avez de chances d’être indemnisé.`,
        },
      },
      otherRequest: {
        buttonLabel: 'Autre demande',
        modal: {
          title: 'Autre demande',
          content: `Écrivez-nous à ${SUPPORT_EMAIL} en indiquant :\n\n1. La référence ou le lien de l’annonce dans l’objet de l’e-mail\n2. Vos prénom et nom ainsi que l’adresse e-mail de votre compte Velmaro\n3. Une description précise du problème rencontré\n\nNous vous répondrons sous 24 heures, hors week-ends et jours fériés.`,
          sendEmailButton: 'Envoyer un mail',
        },
      },
      reportRide: {
        buttonLabel: 'Signaler cette annonce',
        modal: {
          title: 'Signaler cette annonce',
          radioButtons: {
            ride_object_unauthorized: "Il s’agit d'un objet non autorisé à co-transporter",
            privacy_data: 'L’annonce contient des coordonnées personnelles (téléphone, adresse précise …)',
            ride_has_error: 'L’annonce comporte une erreur',
            other: 'Autre',
          },
          reportButton: 'Envoyer un signalement',
          toastSuccess: 'Merci, votre signalement a bien été envoyé à notre équipe de modération.',
        },
      },
    },
    default: {
      goToProposal: {
        prePaid: {
          buttonLabel: 'Réserver un créneau',
        },
        withoutPrice: {
          buttonLabel: 'Discuter',
        },
        withPrice: {
          buttonLabel: 'Me proposer',
        },
      },
      cancelOffer: {
        buttonLabel: 'Annuler ma proposition',
        modalContents: {
          title: 'Souhaitez-vous annuler votre proposition ?',
          content: 'Nous informerons votre interlocuteur que vous ne souhaitez plus transporter ses biens.',
          actions: {
            dismiss: {
              buttonLabel: 'Retour',
            },
            confirm: {
              buttonLabel: 'Annuler ma proposition',
              successToast: 'Votre proposition a été annulée.',
            },
          },
        },
      },
    },
    reservedForPros: {
      title: 'Cette annonce est réservée aux professionnels',
      content:
        'Vous êtes un transporteur professionnel ? Vous pouvez lever cette limite. Pour le faire, prenez rendez-vous avec un conseiller Velmaro.',
      bookMeeting: 'Prendre RDV',
      validate: "J'ai compris",
    },
    owner: {
      /** Despite its name, this text is for rides in the state `api_pending`. */
      standby: "Pour que l'annonce soit publiée, les disponibilités doivent être renseignées.",
      deleteRide: {
        buttonLabel: "Supprimer l'annonce",
        modalContents: {
          title: 'Supprimer mon annonce',
          actions: {
            cancel: {
              label: 'Annuler',
            },
            confirmDeletion: {
              label: "Supprimer l'annonce",
              toastSuccess: 'Votre annonce a été supprimée.',
            },
          },
          content: {
            regular: 'Si vous ne cherchez plus de (co)transporteurs, vous pouvez supprimer votre annonce.',
            prePaid:
              'Si vous ne cherchez plus de (co)transporteurs, vous pouvez supprimer votre annonce. Le montant de la livraison vous sera remboursé intégralement.',
          },
        },
      },
      proposals: {
        seeAllProposalsButton: {
          label: 'Voir toutes les discussions',
        },
        title: 'Vous avez <0>1</0> discussion en cours',
        title_other: 'Vous avez <0>{{count}}</0> discussions en cours',
        noResult: 'Aucune discussion n’est en cours',
      },
    },
    rider: {
      informOfArrival: {
        buttonLabel: 'Prévenir de mon arrivée par SMS',
        modalContents: {
          title: 'Prévenir de mon arrivée par SMS',
          button: {
            label: 'Envoyer le SMS',
          },
          sendSMS: 'Bonjour, j’arrive dans environ {{ delay }} pour votre livraison Velmaro. {{ name }}',
          noPhoneNumber: "L'utilisateur n'a pas rempli son numéro de téléphone",
          noDefaultSMSApp: "Nous n'avons pas réussi à lancer votre application de SMS",
          contents: {
            toPickUp:
              "Prévenez l'expéditeur du colis par SMS de votre arrivée prochaine pour qu'il soit prêt. Dans combien de temps pensez-vous être à destination ?",
            toDeliver:
              "Prévenez le destinataire du colis par SMS de votre arrivée prochaine pour qu'il soit prêt. Dans combien de temps pensez-vous être à destination ?",
          },
        },
      },
      seeMap: {
        buttonLabel: "Voir l'itinéraire",
        sameLocations: {
          title: 'Itinéraire non disponible',
          content: "Les lieux de départ et d'arrivée sont identiques.",
        },
      },
    },
  },
  deliveryRange: {
    title: 'Livraison souhaitée',
    range: '{{from, dd MMM}} - {{to, dd MMM}}',
  },
  tracking: {
    title: 'Suivi',
    sellerTrackingNumber: "Numéro de suivi de l'expéditeur :",
    buyerTrackingNumber: 'Numéro de suivi du destinataire :',
    history: {
      title: "Historique de l'annonce",
      item: {
        date: "{{date, ' • ' dd/MM/yyyy 'à' HH:mm}}",
        createdRide: 'Annonce créée',
        createdRideWithApplicationName: 'Annonce créée via {{applicationName}}',
        searchingForRider: "Recherche d'un transporteur",
        gotAvailabilities: 'Récupération des disponibilités',
        cancelledWithRider: 'Annulation avec le transporteur',
        attributingRider: "Attribution d'un transporteur",
        deliveryDone: 'Livraison effectuée',
        cancelledDelivery: 'La livraison a été annulée par le site sur lequel la commande a été effectuée.',
        pickedUp: 'Collecte effectuée',
      },
    },
  },
  relocationFormulaDetails: {
    title: 'Détails',
    content: {
      formulaDetail: 'Détail de la formule :',
      volume: 'Volume : <Highlighted>{{volume}}</Highlighted> m³',
      relocationFormula: 'Formule de déménagement : <Highlighted>{{formulaTranslation}}</Highlighted>',
      warning: "Important: afin de faire un devis au plus juste, pensez à bien lire l'annonce ⭐",
      formulas: {
        economic: 'Économique (camion avec chauffeur)',
        standard: 'Standard (le déménageur fait tout sauf les cartons)',
        all_included: "Tout inclus (le déménageur s'occupe de tout)",
      },
      sections: {
        expeditor: 'L’expéditeur :',
        rider: 'Le transporteur :',
        economic: {
          expeditor: {
            bulletPoint1:
              'S’occupe de faire les cartons, le démontage des meubles et la protection des objets fragiles.',
            bulletPoint2: 'Se charge du transport des biens jusqu’au pied du camion.',
          },
          rider: {
            bulletPoint1: 'Vient avec le camion et aide à charger et décharger.',
          },
        },
        standard: {
          expeditor: {
            bulletPoint1: 'S’occupe de faire les cartons.',
          },
          rider: {
            bulletPoint1: "Fournit le matériel d'emballage avant le déménagement (cartons ...).",
            bulletPoint2:
              'Se charge de fournir les cartons et de protéger les meubles et les objets fragiles.',
            bulletPoint3:
              'S’occupe du chargement et du déchargement des biens entre le logement et le camion.',
          },
        },
        all_included: {
          rider: {
            bulletPoint1:
              'Fournit le matériel d’emballage et emballe puis déballe tous les biens à transporter (fragile inclus).',
            bulletPoint2: 'Démonte, protège puis remonte les meubles.',
            bulletPoint3:
              'S’occupe du chargement et du déchargement des biens entre le logement et le camion.',
          },
        },
      },
    },
  },
} as const;
