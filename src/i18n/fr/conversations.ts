export const conversations = {
  searchableConversations: {
    screenHeaderTitle: 'Messagerie',
    noConversation: "Vous n'avez pas de discussion en cours",
    queryField: {
      placeholder: 'Rechercher un contact, une annonce ...',
    },
    listItem: {
      lastActivityAt: {
        sameDay: '{{date, HH:mm}}',
        differentDays: '{{date, dd MMMM}}',
      },
      title: {
        label: '{{ title }} de {{ fromAddress }} à {{ toAddress }}',
      },
      swipe: {
        delete: {
          label: 'Supprimer',
          success: {
            title: 'La conversation a été supprimée.',
          },
          error: {
            title: 'Une erreur est survenue. Veuillez réessayer ou nous contacter',
          },
        },
      },
    },
    filters: {
      all: 'Voir tout',
      inbox: 'Boîte de réception',
      unread: 'Non lus',
      in_progress: 'Livraisons en cours',
      awaiting_response: 'Discussions en attente',
      trash: 'Supprimées',
    },
    selectingConversationsOptions: {
      cancel: 'Annuler',
      delete: 'Supprimer',
    },
    conversationsHasBeenDeleted: {
      success: 'La conversation a été supprimée.',
      success_other: 'Les conversations ont été supprimées.',
    },
  },
  conversation: {
    doesNotExists: "Cette conversation n'existe plus.",
    commons: {
      riderPricePart: 'Dont {{riderPrice}} € pour le transporteur',
    },
    inputCard: {
      textField: {
        placeholder: 'Écrire un message',
      },
    },
    content: {
      header: {
        summary: {
          riderPrice: 'dont {{price}} € pour le porteur',
        },
        actions: {
          title: 'Que souhaitez-vous faire ?',
          goToRide: {
            buttonLabel: "Détails de l'annonce",
          },
          goToProfile: {
            buttonLabel: 'Profil de {{ name }}',
          },
          callButton: {
            label: 'Appeler',
          },
          report: {
            buttonLabel: 'Signaler cette conversation',
            toastSuccess: "Cette conversation a signalée auprès de l'équipe Velmaro 🦸🏻",
            modalContents: {
              title: 'Signaler cette conversation',
              content: 'Prévenez Velmaro si votre interlocuteur a un comportement inapproprié.',
              actions: {
                dismiss: 'Annuler',
              },
            },
          },
        },
        warningMessage: {
          content:
            'Pour protéger votre paiement, communiquez avec votre interlocuteur et payez uniquement via le site ou l’application Velmaro.',
        },
      },
      sections: {
        sectionTime: {
          sameYear: '{{date, d MMMM}}',
          previousYears: '{{date, d MMMM yyyy}}',
        },
        message: {
          seen: 'Vu',
          receivedAt: "Reçu à {{date, HH':'mm}}",
          sentAt: "Envoyé à {{date, HH':'mm}}",
        },
      },
      footer: {
        actions: {
          otherPrice: 'Un autre prix a été proposé entre-temps. Vérifiez-le dans la conversation.',
          bookRider: {
            buttonLabel: 'Réserver',
            modalContents: {
              title: 'Une petite minute !',
              riderPrice: 'Dont {{price}}€ pour le transporteur',
              content: {
                default:
                  "Avant de valider votre réservation, avez-vous discuté des détails de l'acheminement avec votre interlocuteur ?",
                withoutPrice:
                  "Avant de valider votre réservation, avez-vous discuté du prix et des détails de l'acheminement avec votre interlocuteur ?",
              },
              actions: {
                cancel: 'Annuler',
                confirm: 'Oui, je réserve',
              },
            },
          },
          acceptOffer: {
            buttonLabel: 'Accepter',
          },
          rejectOffer: {
            buttonLabel: 'Refuser',
          },
          confirmCancellation: {
            buttonLabel: "Confirmer l'annulation",
          },
          contestCancellation: {
            buttonLabel: 'Contester',
          },
          makeOffer: {
            buttonLabel: 'Faire une offre',
            modalContents: {
              regularOffer: {
                title: 'Faire une offre',
              },
              counterOffer: {
                title: 'Faire une contre proposition',
              },
              form: {
                buttonLabel: 'Envoyer ma proposition',
              },
            },
          },
        },
        cancellation: {
          currentUserCancelled:
            'Vous avez annulé pour la raison suivante : <Highlighted>{{reason}}</Highlighted>. Nous demandons confirmation à votre interlocuteur.',
          error: 'Une erreur est survenue lors de votre choix. Veuillez réessayer ou nous contacter',
          unknownCancelReason: 'Inconnu',
          currentUserDidNotCancelled: {
            awaitingModeration:
              'Cette annulation a été contestée. Une personne de la relation client Velmaro va entrer en contact avec vous pour régler le litige.',
            riderCancelled:
              'Le transporteur a annulé pour la raison suivante : <Highlighted>{{reason}}</Highlighted>.\nConfirmez-vous ce motif d’annulation ?',
            rideOwnerCancelled:
              'L’expéditeur a annulé pour la raison suivante : <Highlighted>{{reason}}</Highlighted>.\nConfirmez-vous ce motif d’annulation ?',
            canConfirmBeforeDate:
              "Vous avez jusqu'au <Highlighted>{{date, dd MMMM 'à' HH'h'mm}}</Highlighted> pour confirmer.",
            actions: {
              confirm: {
                buttonLabel: 'Confirmer',
                modalContents: {
                  title: 'Êtes-vous sûr ?',
                  asRideOwnerNoRefundForRider:
                    'Votre annonce sera supprimée et vous serez remboursé de {{amount}}€',
                  asRideOwnerPartRefundForRider:
                    'En confirmant, le transporteur sera dédommagé de 50% de sa part et les frais de mise en relation seront conservés.  Votre annonce sera supprimée et vous serez remboursé de {{amount}}€',
                  asRider:
                    'La livraison sera annulée et vous ne pourrez plus vous proposer sur cette annonce.',
                },
              },
              contest: {
                buttonLabel: 'Contester',
                modalContents: {
                  title: 'Êtes-vous sûr ?',
                  asRideOwner:
                    'Si vous contestez, le transporteur et vous serez contactés par l’équipe Velmaro pour résoudre le litige.',
                  asRider:
                    "Si vous contestez, l'expéditeur et vous serez contactés par l’équipe Velmaro pour résoudre le litige.",
                },
              },
            },
          },
        },
      },
    },
  },
} as const;
