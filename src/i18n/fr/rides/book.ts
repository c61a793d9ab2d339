export const book = {
  offerIsOver: 'Cette proposition n’est plus disponible.',
  steps: {
    insurance: {
      label: 'Assurance',
    },
    summary: {
      label: 'Récapitulatif',
      deliveryChanged: 'Le lieu ou la date a changé. Vérifiez le récapitulatif avant de continuer.',
    },
    route: {
      label: 'Trajet',
      kinds: {
        start: 'Départ',
        destination: 'Arrivée',
      },
      fields: {
        place: {
          start: {
            address: {
              label: 'Adresse de départ',
            },
            firstAndLastName: {
              label: 'Prénom et nom de l’expéditeur',
              placeholder: 'Camille MARTIN',
            },
            phoneNumber: {
              label: 'Numéro de téléphone de l’expéditeur',
            },
            complementaryInfos: {
              placeholder:
                "Précisez ici toute information utile à l'enlèvement (exemple : retrait dans une boutique, interphone...)",
            },
          },
          destination: {
            address: {
              label: 'Adresse d’arrivée',
            },
            firstAndLastName: {
              label: 'Prénom et nom du destinataire',
              placeholder: 'Dominique BERNARD',
            },
            phoneNumber: {
              label: 'Numéro de téléphone du destinataire',
            },
            complementaryInfos: {
              placeholder:
                'Précisez ici toute information utile à la livraison (exemple : retrait dans une boutique, interphone...)',
            },
          },
        },
        time: {
          deliveryDate: {
            label: 'Date de livraison (optionnel)',
          },
          pickupDate: {
            label: 'Date d’enlèvement',
            modalContents: {
              title: "Date d'enlèvement",
              actions: {
                understood: 'Compris',
              },
              content: "Il s'agit de la date retenue en cas d'annulation avant la date de livraison.",
            },
          },
          pickupSlot: {
            start: {
              label: 'Créneau d’enlèvement (optionnel)',
              placeholder: 'Matin, après-midi ...',
            },
            destination: {
              label: 'Créneau de livraison (optionnel) ',
              placeholder: 'Matin, après-midi ...',
            },
          },
        },
        saveAddress: {
          label: 'Enregistrer cette adresse pour mes prochaines livraisons',
          disabledLabel: 'Les addresses saisies manuellement ne peuvent pas être enregistrées',
        },
      },
    },
    payment: {
      label: 'Paiement',
      fields: {
        coupon: {
          title: 'Code promo ?',
          fields: {
            coupon: {
              placeholder: 'Saisir un code',
              buttonLabel: 'Valider',
              success: '🎉 La promotion a bien été appliquée !',
            },
          },
        },
        amount: {
          title: 'Montant',
          refundTotal: 'Total remboursé TTC',
          total: 'Total à payer TTC',
          riderPrice: 'Part versée au porteur',
          coupon: 'Code promotion',
          fees: 'Frais de mise en relation',
          insurance: "Assurance (Jusqu'à {{upTo}} €)",
          alreadyPaid: 'Déjà payé',
          freeInsurance: 'Assurance (valeur inférieure à 150€)',
          gift: 'Offerte',
          walletAmountUsed: 'Déduit du Porte-monnaie',
        },
        insurance: {
          fields: {
            confirmInsuranceChoice: {
              content: {
                withPaidInsurance:
                  'Je confirme que j’ai lu les conditions d’assurance et que je choisis l’assurance jusqu’à {{upTo}} €. <LinkToTerms>Lire les conditions</LinkToTerms>',
                withFreeInsurance:
                  "Je confirme que j'ai lu les conditions d'assurance et que je choisis l'assurance jusqu'à 150€. <LinkToTerms>Lire les conditions</LinkToTerms>",
              },
            },
            insuredContactInfos: {
              title: "Informations de l'assuré",
              fields: {
                firstName: {
                  label: "Prénom de l'assuré",
                  placeholder: 'Camille',
                },
                lastName: {
                  label: "Nom de l'assuré",
                  placeholder: 'Martin',
                },
                birthDate: {
                  label: "Date de naissance de l'assuré",
                },
                address: {
                  geocoded: {
                    label: "Adresse complète de l'assuré",
                    placeholder: '12 rue des Lilas, 75003 Paris',
                  },
                  customAddress: {
                    placeholder: '12 rue des Lilas',
                  },
                  customPostalCode: {
                    placeholder: '75003',
                  },
                  customCity: {
                    placeholder: 'Paris',
                  },
                  customCountry: {
                    placeholder: 'France',
                  },
                },
              },
            },
          },
        },
        payment: {
          title: 'Paiement sécurisé 🔐',
          content:
            'Vous êtes sur une page respectant les normes de sécurité bancaire. Vos données personnelles sont chiffrées et sécurisées.',
          noMethod: 'Aucun moyen de paiement n’est disponible pour cette réservation.',
          amountChanged: 'Le montant a changé. Vérifiez-le avant de continuer.',
          payButton: {
            floa4x: {
              label: 'Payer en 4 fois',
            },
            credit_card: {
              label: 'Payer {{amount}}€',
            },
          },
          choices: {
            payWithCreditCard: {
              title: 'Carte bancaire',
              options: {
                existingCard: {
                  title: 'Payer avec une carte enregistrée',
                  fields: {
                    creditCardsSelect: {
                      label: 'Sélectionnez une carte',
                      itemLabel: '{{number}} - Exp. {{expirationDate, MM/yyyy}}',
                    },
                  },
                },
                newCard: {
                  title: 'Payer avec une nouvelle carte',
                  fields: {
                    cardNumber: {
                      label: 'Numéro de carte',
                      placeholder: '1234 5678 9012 3456',
                    },
                    cardExpirationDate: {
                      label: "Date d'expiration",
                      placeholder: 'MM/AA',
                    },
                    cardVerificationNumber: {
                      label: 'CVC',
                      placeholder: '123',
                    },
                    registerCreditCard: {
                      label: 'Enregistrer ma carte bancaire pour payer plus rapidement la prochaine fois.',
                    },
                  },
                },
              },
            },
            payInInstallments: {
              fieldsExplanation:
                'Veuillez renseigner les informations suivantes afin de vérifier l’éligibilité de votre demande auprès de FLOA Bank',
              fields: {
                region: {
                  label: 'Lieu de naissance',
                  placeholder: '75 - Paris',
                  foreign: "Né à l'étranger",
                },
                maidenName: {
                  label: 'Nom de naissance',
                },
              },
              title: 'Paiement par carte en {{installmentsCount}} fois',
              financingCost: 'Coût du financement : {{amount}} €',
              totalCost: 'Total : {{amount}} €',
              legalText:
                "Afin de valider mon mode de paiement, je confirme accepter que mes données personnelles soient transmises et traitées par FLOA dans le cadre de ma demande de paiement en plusieurs fois. <LinkToFLOAPrivacy>Plus d'informations ici.</LinkToFLOAPrivacy>\nJe confirme également avoir pris connaissance et accepté <LinkToFLOATerms>les conditions générales du paiement en plusieurs fois de FLOA.</LinkToFLOATerms>",
              requiredFields: '*Champs obligatoires',
            },
          },
          errorCodes: {
            cannot_pay_during_payin_processing:
              'Une erreur est survenue, nous vous invitons à renouveler le paiement dans une quinzaine de minutes.',
          },
        },
      },
    },
  },
} as const;
