export const transactions = {
  title: 'Mes paiements',
  noResult: 'Aucun paiement ne correspond à votre recherche',
  balance: {
    subTitle:
      'Retrouvez ici tout l’historique de vos transactions ainsi que le montant disponible sur votre porte-monnaie Velmaro !',
    description: 'de solde disponible',
    triggerPayout: 'Déclencher un virement',
    kycAlert:
      'Pour effectuer un virement vers votre compte bancaire, vous devez d’abord renseigner les informations de votre profil',
    documentsAreBeingChecked:
      'Vos documents sont en cours de validation. Vous pourrez effectuer un virement vers votre compte bancaire dès qu’ils seront validés.',
    kycCta: 'Compléter mes informations',
    rechargeWalletButton: 'Recharger le porte-monnaie',
  },
  rechargeWallet: {
    title: 'Recharger mon porte-monnaie Velmaro',
    firstPoint:
      'Vous pouvez effectuer un virement bancaire classique en renseignant les informations suivantes : IBAN / Nom du compte.',
    secondPoint:
      "Le solde de votre porte-monnaie Velmaro sera mis à jour une fois le virement reçu. Cela peut mettre jusqu'à 5 jours selon les délais bancaires classiques.",
    thirdPoint:
      'Lors de vos prochains paiements, plus besoin de saisir votre carte bancaire, le solde disponible sera automatiquement utilisé comme moyen de paiement !',
    showIban: {
      buttonLabel: 'Afficher l’IBAN de mon porte-monnaie',
      name: 'Nom : ',
      iban: 'IBAN : ',
      bic: 'BIC : ',
      ibanHasBeenCopied: 'IBAN copié ✅',
    },
  },
  payOutModal: {
    loading: {
      title: 'Transfert en cours',
      text: "L'opération peut prendre jusqu'à 1 ou 2 minutes. Ne quittez pas l'application, c'est bientôt terminé !",
    },
    success: {
      title: 'Transfert terminé',
      text: "L'argent a bien été transféré vers votre compte bancaire.",
    },
    error: {
      title: 'Echec du transfert',
      text: "Une erreur s'est produite lors du transfert de votre argent. Si le souci persiste, contactez le support.",
    },
  },
  transactionCard: {
    downloadInvoiceButton: {
      label: 'Facture',
    },
    ref: 'Ref. {{ref}}',
    actions: {
      doneAt: 'Validé le <Highlighted>{{date, dd/MM/yyyy}}</Highlighted>',
      paidAt: 'Payé le <Highlighted>{{date, dd/MM/yyyy}}</Highlighted>',
      receivedAt: 'Reçu le <Highlighted>{{date, dd/MM/yyyy}}</Highlighted>',
      refundedAt: 'Remboursé le <Highlighted>{{date, dd/MM/yyyy}}</Highlighted>',
    },
    title: {
      PayOut: 'Virement vers mon compte bancaire',
      PayOutRefund: 'Annulation de virement vers mon compte bancaire',
      Recharge: 'Rechargement de mon porte-monnaie',
    },
    invoiceFilename: 'Velmaro-Facture-{{date, dd-MM-yyyy}}',
  },
  filters: {
    search: {
      placeholder: 'Rechercher par un ID, un titre...',
    },
    period: {
      title: "Période d'affichage",
      last30Days: 'Les 30 derniers jours',
      currentMonth: 'Ce mois-ci',
      lastMonth: 'Le mois dernier',
      last2Months: 'Les 2 derniers mois',
      currentYear: 'Année en cours',
      lastYear: 'Année dernière',
      all: 'Toutes périodes',
    },
    type: {
      walletToWallet: 'Paiement reçu',
      payIn: 'Paiement effectué',
      payOut: 'Virement',
      refund: 'Remboursement',
      rechargeWallet: 'Rechargement',
    },
  },
  genericTransactionScreen: {
    awaitingPaymentStatus: {
      content: 'Merci de patienter, nous vérifions votre transaction…',
    },
  },
} as const;
