import { SUPPORT_EMAIL } from '../supportEmail';

export const authentication = {
  sessionExpired: 'Session expirée, merci de vous re-connecter.',
  signIn: {
    signInWithPlatform: 'Connectez-vous à partir de votre réseau social',
    registerLinkLabel: 'Pas de compte? Inscrivez-vous',
    form: {
      error:
        "Mot de passe ou identifiant invalide. Si vous n'avez pas encore de compte <0>inscrivez-vous</0>",
      forgotPasswordLabel: 'Mot de passe oublié',
      buttonLabel: 'Connexion',
    },
    smallLinks: {
      faq: 'FAQ',
      contact: 'Contact',
    },
  },
  register: {
    screenHeaderTitle: 'Inscription',
    stepperStepsLabels: {
      profile: 'Profil',
      infos: 'Informations',
      contact: 'Validation',
    },
    keepsRole: `Votre compte existe déjà, avec le profil que vous aviez choisi d’abord. Ce choix ne peut plus changer ici : continuez ainsi, ou écrivez-nous à ${SUPPORT_EMAIL}.`,
    steps: {
      email: {
        createWithPlatform: 'Créez votre compte à partir de votre réseau social',
        oAuthTitle: 'Continuer avec {{provider}}',
        nextButtonLabel: "Je m'inscris",
        legalText:
          'Les informations demandées sont nécessaires à la création de votre compte et à l’utilisation des services de Velmaro. Elles font l’objet d’un traitement informatique par la société qui exploite Velmaro. Conformément à la loi n°\u00a078-17 du 6\u00a0janvier 1978, dite «\u00a0Informatique et Libertés\u00a0», vous disposez d’un droit d’accès, de rectification et d’opposition au traitement de vos données. Pour en savoir plus, consultez notre <0>charte de confidentialité</0>',
        signInLinkLabel: 'Déjà un compte? Connectez-vous',
        fields: {
          acceptTOS: {
            text: "J'accepte <0>les conditions générales d'utilisation</0> du site.",
          },
          signupNewsletter: {
            text: "J'accepte de recevoir des informations sur l'actualité de Velmaro.",
          },
        },
      },
      senderOrRider: {
        title: 'Je suis',
        fields: {
          kind: {
            kinds: {
              sender: 'Expéditeur ou destinataire',
              rider: 'Transporteur',
            },
          },
        },
      },
      customerOrPro: {
        title: "Je m'inscris en tant que",
        fields: {
          kind: {
            kinds: {
              customer: 'Particulier',
              pro: 'Professionnel',
            },
          },
        },
      },
      informations: {
        title: 'À propos de moi',
        companyTitle: 'À propos de mon entreprise',
        fields: {
          birthdate: {
            info: 'La date de naissance doit être exacte pour que votre compte fonctionne correctement. Cette information ne sera pas visible sur le site.',
          },
          passwordConfirmation: {
            label: 'Confirmation de mot de passe',
          },
          referredByCode: {
            label: 'Code de parrainage (Optionnel)',
            placeholder: 'Code de parrainage',
          },
          companyName: {
            label: "Nom de l'entreprise",
            placeholder: 'VELMARO',
          },
          companyLegalStatus: {
            label: 'Forme juridique',
            placeholder: 'Sélectionnez une option',
          },
          companySIRET: {
            label: 'SIRET',
            placeholder: '80000000000000',
          },
          companyAddress1: {
            label: "Adresse de l'entreprise",
            placeholder: '12 rue des Lilas',
          },
          companyAddress2: {
            label: "Complément d'adresse (optionnel)",
          },
        },
      },
      contact: {
        substeps: {
          phone: {
            title: 'Mon numéro de téléphone',
            info: "Votre numéro de téléphone sera communiqué au transporteur ou à l'expéditeur pour organiser avec lui le dépôt et le retrait du colis.",
            actionInfo: 'Nous allons vous envoyer un code de validation par SMS pour vérifier votre numéro.',
          },
          code: {
            title: 'Mon numéro de téléphone',
            info: 'Je saisis le code à 6 chiffres reçu par SMS au {{phoneNumber}}',
            changeNumberLinkLabel: 'Modifier le numéro',
            resendCodeLinkLabel: 'Renvoyer le code',
            fields: {
              code: {
                label: 'Code de vérification',
                placeholder: '123456',
              },
            },
          },
          phoneNotAvailable: {
            title: 'Ce numéro est déjà utilisé',
            info: 'Ce numéro de téléphone est déjà associé à un autre compte Velmaro',
            fields: {
              changePhone: 'Je saisis un autre numéro de téléphone',
              signIn: 'Je me connecte avec {{email}}',
              contact: 'Contacter Velmaro',
            },
            contactModalContents: {
              title: 'Contacter Velmaro',
              content: `Vous n'arrivez toujours pas à vous connecter ? Écrivez-nous à <0>${SUPPORT_EMAIL}</0> en indiquant:\n\n- Le problème que vous rencontrez\n- Vos nom et prénom\n- Votre adresse e-mail\n- Votre numéro de téléphone\n\nNous vous répondrons au plus vite.`,
              actions: {
                dismissButton: {
                  label: 'Compris',
                },
              },
            },
          },
        },
      },
    },
  },
  forgotPassword: {
    screenHeaderTitle: 'Mot de passe oublié',
    hint: 'Renseignez l’adresse e-mail affiliée à votre compte Velmaro afin de vous envoyer les instructions de récupération de votre mot de passe',
    registerLinkLabel: 'Pas de compte? Inscrivez-vous',
    form: {
      submitButtonLabel: 'Envoyer les instructions',
    },
  },
} as const;
