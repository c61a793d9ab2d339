export const welcome = {
  welcomeSlideShow: {
    skipSlide: 'Passer',
    slides: {
      goToSearchButton: 'Rechercher un colis à livrer',
      shopOwner: {
        '0': {
          title: 'Déposez votre annonce',
          description:
            'Remplissez notre formulaire pour décrire votre besoin (type d’objet, dimensions ...). Utilisez notre outil de suggestion de prix pour fixer un tarif approprié.',
        },
        '1': {
          title: 'Sélectionnez votre transporteur',
          description:
            'Recevez des propositions de livraison pour votre annonce. Sélectionnez votre transporteur et définissez les détails de votre envoi via la messagerie.',
        },
        '2': {
          title: 'Envoyez votre colis en toute sécurité',
          description:
            "Une fois les frais d'acheminement payés, il ne vous reste plus qu’à suivre votre envoi. Velmaro assure la sécurité de votre colis tout au long du trajet jusqu’à sa réception.",
        },
      },
      companyOwner: {
        '0': {
          title: 'Trouvez des annonces en un clic !',
          description:
            'Enregistrez vos trajets et recevez instantanément les annonces qui correspondent à votre recherche.',
        },
        '1': {
          title: 'Augmentez votre chiffre d’affaires',
          description:
            "Maximisez vos revenus en complétant votre chargement avec Velmaro. Parce qu'un véhicule qui circule partiellement à vide n'est bénéfique ni pour votre rentabilité ni pour l'environnement.",
        },
        '2': {
          title: 'Comptez sur nous pour vous aider',
          description:
            'Notre équipe dédiée aux transporteurs pros est là pour vous aider en cas de besoin. Votre succès est notre priorité. Nous sommes fiers de vous accompagner dans vos livraisons.',
        },
      },
      customer: {
        sender: {
          '0': {
            title: 'Déposez votre annonce',
            description:
              'Remplissez notre formulaire pour décrire votre besoin (type d’objet, dimensions ...). Utilisez notre outil de suggestion de prix pour fixer un tarif approprié.',
          },
          '1': {
            title: 'Faites jusqu’à 80% d’économie',
            description:
              'Recevez des propositions de livraison à bas prix et écologiques pour votre colis. Sélectionnez un transporteur et définissez les détails de votre envoi via la messagerie.',
          },
          '2': {
            title: 'Envoyez votre colis en toute sécurité',
            description:
              'Une fois vos frais d’envoi payés, il ne vous reste plus qu’à suivre votre colis. Bénéficiez de l’assurance Velmaro afin de sécuriser votre envoi jusqu’à sa réception.',
          },
        },
        rider: {
          '0': {
            title: 'Recherchez des annonces',
            description:
              'Recherchez des annonces disponibles sur votre trajet dans un périmètre personnalisable. Recevez des suggestions d’annonces en accord avec votre itinéraire et votre véhicule.',
          },
          '1': {
            title: 'Rentabilisez vos trajets',
            description:
              'Positionnez-vous sur une annonce et discutez des modalités du transport avec l’annonceur. Une fois la livraison finalisée, les fonds sont instantanément crédité sur votre compte.',
          },
          '2': {
            title: 'Soyez alerté(e) en cas d’opportunité',
            description:
              'Vous avez déjà un trajet de programmé ? Enregistrez une alerte de trajet et recevez quotidiennement des suggestions d’annonces qui pourraient vous intéresser !',
          },
        },
      },
    },
  },
} as const;
