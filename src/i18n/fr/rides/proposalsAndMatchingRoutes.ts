export const proposalsAndMatchingRoutes = {
  tabs: {
    proposals: 'Propositions reçues',
    matchingRoutes: 'Transporteurs faisant ce trajet',
  },
  noResult: {
    content: {
      proposals:
        "Modifiez votre annonce afin d'augmenter vos chances d'avoir des propositions de transporteurs",
      matchingRoutes:
        "Modifiez votre annonce afin d'augmenter vos chances de trouver un transporteur correspondant.",
    },
  },
  matchingRouteUserItem: {
    sendMessageToMatchingRouteUserModal: {
      title: 'Envoyer un message à {{nickName}}',
      form: {
        fields: {
          message: {
            label: 'Votre message',
          },
        },
        actions: {
          send: 'Envoyer',
        },
      },
    },
  },
} as const;
