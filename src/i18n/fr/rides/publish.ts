export const publish = {
  screenHeaderTitle: 'Nouvelle annonce',
  shouldContinueWithDraftModal: {
    actions: {
      keepDraft: 'Reprendre mon annonce',
      reset: 'Créer une nouvelle annonce',
    },
    content:
      "Vous avez débuté la création d'une annonce le {{updatedAt, dd MMMM 'à' HH'h'mm}}, souhaitez-vous la reprendre ?",
  },
  displayedSteps: {
    package: 'Colis',
    route: 'Trajet',
    validation: 'Récapitulatif',
    content: 'Contenus',
    formula: 'Formule',
  },
  steps: {
    kind: {
      fields: {
        kind: {
          preLabel: 'Créez une nouvelle demande de livraison',
          label: 'Que souhaitez-vous faire livrer ?',
          kinds: {
            all: "Tous types d'objets",
            relocation: 'Déménagement',
            vehicle: 'Véhicule',
          },
        },
      },
    },
    package: {
      fields: {
        objects: {
          label: 'Que souhaitez-vous faire transporter ?',
          addObjectButton: {
            label: 'Ajouter un nouvel objet',
          },
          fields: {
            quantity: {
              label: 'Quantité',
              placeholder: 'Quantité',
            },
            title: {
              label: "Nom d'objet",
              placeholder: 'Guitare, fauteuil, scooter...',
            },
            dimensions: {
              title: 'Dimensions',
              preciseDimensionsAttractsMore:
                'Plus les dimensions seront précises, plus vous aurez de chance de trouver la personne idéale pour livrer votre bien !',
              dimensionsKnown: "Je connais les dimensions de l'objet",
              dimensionsNotKnown: 'Je ne connais pas les dimensions',
              length: {
                label: 'Longueur (cm)',
                placeholder: '100 cm',
              },
              width: {
                label: 'Largeur (cm)',
                placeholder: '100 cm',
              },
              height: {
                label: 'Hauteur (cm)',
                placeholder: '100 cm',
              },
            },
            weight: {
              title: 'Poids',
              weightKnown: 'Je connais le poids exact',
              weightNotKnown: 'Je ne connais pas le poids exact',
              exactWeight: {
                label: 'Poids (kg)',
                placeholder: '10 kg',
              },
            },
            images: {
              title: 'Photos',
              ridesWithPictureAttractsMore:
                'Les annonces avec photos sont prises en charge plus rapidement car elles permettent aux transporteurs d’avoir plus de précisions !',
            },
          },
        },
      },
    },
    route: {
      fields: {
        thoseInfosWillBeSharedWithRider:
          'Ces informations seront communiquées au (co)transporteur que vous aurez choisi pour la livraison.',
        thoseInfosWillBeSharedWithMover:
          "Ces informations seront communiquées aux déménageurs afin qu'ils puissent affiner leurs devis (selon nombre d'étages, ascenseur et nécessité d'un monte-meubles).",
        from: {
          label: 'Départ',
          flexible: 'Lieu de départ flexible ?',
        },
        to: {
          label: 'Arrivée',
          flexible: "Lieu d'arrivée flexible ?",
        },
        pickDatesRange: {
          title: 'Dates',
          label: 'Quand la livraison doit-elle être effectuée ?',
        },
        commons: {
          needHelp: "Besoin d'aide pour porter les biens ?",
          floor: 'Étage',
          floorModalTitle: 'Quel étage ?',
          hasLift: 'Il y a un ascenseur',
          needFurnitureLift: "Besoin d'un monte-meuble",
          contact: {
            from: {
              title: 'Expéditeur',
              fields: {
                email: {
                  label: "Adresse e-mail de l'expéditeur",
                },
              },
            },
            to: {
              title: 'Destinataire',
              fields: {
                email: {
                  label: 'Adresse e-mail du destinataire',
                },
              },
            },
          },
        },
        ownerStatus: {
          expeditor: 'Je suis expéditeur',
          receiver: 'Je suis destinataire',
        },
      },
    },
    validation: {
      loading: 'Merci de patienter, nous estimons le prix de votre annonce...',
      footer: {
        proposalTooLow: 'Votre prix est trop bas, merci de changer votre proposition.',
      },
      fields: {
        budget: {
          label: 'Quel est votre budget ?',
          price:
            'Le prix généralement proposé est compris entre {{min}} € et {{max}} €. Le prix moyen est de {{base}} €.',
          lessThanCompetitors: "Jusqu'à {{percent}} % moins cher que les prix du marché !",
        },
        describe: {
          label: 'Informations complémentaires',
          fields: {
            needToTravelWithObjects: 'Besoin de voyager avec les objets ?',
            thoseInfosArePublic:
              'Attention, ces informations sont publiques. Pour préserver votre vie privée, vous ne devez pas indiquer vos coordonnées (adresse e-mail, téléphone ou adresse).',
          },
        },
      },
    },
    relocationVolume: {
      fields: {
        knowsVolume: {
          true: {
            title: 'Je connais le volume',
            content:
              "Renseignez uniquement le volume à déménager et déposez votre demande en un clin d'oeil !",
          },
          false: {
            title: 'Je ne connais pas le volume',
            content: 'Sélectionnez cette option pour faire un inventaire en ligne des biens à déménager.',
          },
        },
        volume: {
          label: 'Volume à déménager (en m³)',
          placeholder: '30 (m³)',
          hint: {
            title: 'Comment estimer mon volume ?',
            table: {
              footer: 'Vous pourrez affiner le volume avec le déménageur.',
              headers: ['Superficie du logement', 'Volume total'],
              content: [
                ['Moins de 30m²', 'De 10 à 20m³'],
                ['Entre 30 et 50m²', 'De 20 à 30m³'],
                ['Entre 50 et 80m²', 'De 30 à 40m³'],
                ['Entre 80 et 100m²', 'Environ 50m³'],
                ['Supérieur à 100m²', 'Entre 80 et 100m³'],
              ],
            },
          },
        },
      },
    },
    relocationFormula: {
      priceTitle: 'Prix de la prestation',
      fields: {
        formulaPrice: {
          hint: 'Les prix indiqués à cette étape sont estimés. Choisissez la formule qui vous convient et les déménageurs vous enverront des devis plus précis.',
          economic: {
            title: 'Économique',
            items: [
              {
                title: 'Camion avec chauffeur',
                items: ['• Le chauffeur charge et décharge au pied du camion'],
              },
              {
                title: 'À faire soi-même',
                items: [
                  '• Les cartons, le démontage des meubles et la protection des objets fragiles.',
                  '• Transport de vos biens jusqu’au pas de la porte',
                ],
              },
            ],
          },
          standard: {
            title: 'Standard',
            items: [
              {
                title: "Faites vos cartons, le déménageur s'occupe du reste",
                items: [
                  '• Fourniture du matériel d’emballage (cartons...)',
                  '• Le déménageur protège et sécurise vos meubles',
                  '• Il charge et décharge entre le logement et le camion',
                ],
              },
              {
                title: 'À faire soi-même',
                items: ['• Les cartons'],
              },
            ],
          },
          all_included: {
            title: 'Tout inclus',
            items: [
              {
                title: 'Formule luxe : les déménageurs s’occupent de tout !',
                items: [
                  '• Fourniture du matériel d’emballage (cartons...)',
                  '• Emballage, déballage de vos affaires (fragile inclus)',
                  '• Démontage, protection et remontage des meubles',
                  '• Chargement et déchargement du logement au camion',
                ],
              },
            ],
          },
        },
      },
    },
    relocationValidation: {
      fields: {
        images: {
          title: 'Photos',
          hint: 'Les annonces avec photos sont prises en charge plus rapidement car elles permettent aux transporteurs d’avoir plus de précisions !',
        },
        complementaryInfos: {
          title: 'Informations complémentaires',
          hint: 'Attention, ces informations sont publiques. Pour préserver votre vie privée, vous ne devez pas indiquer vos coordonnées (adresse e-mail, téléphone ou adresses).',
        },
        hasHeavyObjects: {
          label: 'Avez-vous des objets particuliers ou de + de 80kg à déménager ?',
        },
      },
    },
  },
  photoAttachmentErrorToast: {
    title: "Une erreur est survenue lors de l'ajout d'une ou plusieurs images",
    subTitle: "Nous vous invitons à réessayer l'ajout des images ultérieurement.",
  },
} as const;
