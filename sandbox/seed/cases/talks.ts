import { trash } from '../../rules/conversations';
import type { CaseGroup } from './case';
import { seedLongTalk } from './long-talk';

const NADIA = 17;

export const TALKS: CaseGroup = {
  title: 'Discussions et offres',
  people: [{ id: NADIA, firstname: 'Nadia', lastname: 'Chevalier', gender: 'F', customer_role: 'sender' }],
  rides: [
    {
      id: 1101,
      owner_id: NADIA,
      title: 'Canapé en velours',
      route: ['Nantes', 'Rennes'],
      things: [{ like: 'Canapé 3 places', photos: 3 }],
      share: 90,
      age: 4,
      window: [2, 14],
      rider_extra_information: 'Les pieds se dévissent. Une couverture est fournie pour le protéger.',
    },
    {
      id: 1102,
      owner_id: NADIA,
      title: 'Piano droit',
      route: ['Nantes', 'Angers'],
      things: [{ like: 'Piano droit', photos: 2 }],
      share: 180,
      age: 75,
      window: [-60, 6],
      has_heavy_objects: true,
    },
    {
      id: 1103,
      owner_id: NADIA,
      title: 'Lampe d’atelier',
      route: ['Nantes', 'Tours'],
      things: [{ like: 'Lampadaire' }],
      share: 27,
      age: 9,
      window: [-4, 5],
    },
  ],
  stories: [
    {
      id: 3101,
      ride: 1101,
      carrier: 32,
      isUnread: true,
      steps: [
        [95, 'carrier', 'says', 'Bonjour Nadia, je fais Nantes-Rennes tous les jeudis en fourgon.'],
        [94, 'carrier', 'says', 'Le canapé est au rez-de-chaussée ?'],
      ],
    },
    {
      id: 3102,
      ride: 1101,
      carrier: 33,
      steps: [
        ['1 09:12', 'carrier', 'says', 'Bonjour, votre canapé passe-t-il par une porte de 80 cm ?'],
        ['1 12:40', 'owner', 'says', 'Bonjour Chloé, oui, sur la tranche et sans les pieds.'],
        ['1 12:52', 'carrier', 'says', 'Parfait, je regarde mon planning et je reviens vers vous.'],
      ],
    },
    {
      id: 3103,
      ride: 1101,
      carrier: 34,
      isUnread: true,
      steps: [
        [210, 'carrier', 'says', 'Bonjour, je peux le prendre samedi matin, à deux pour le porter.'],
        [209, 'carrier', 'proposes', 108],
      ],
    },
    {
      id: 3104,
      ride: 1101,
      carrier: 35,
      steps: [
        ['2 18:20', 'carrier', 'says', 'Bonjour Nadia, disponible la semaine prochaine avec un utilitaire.'],
        ['2 18:21', 'carrier', 'proposes', 126],
        ['2 20:05', 'owner', 'refuses'],
        ['2 20:06', 'owner', 'says', 'Merci, mais c’est au-dessus de mon budget.'],
      ],
    },
    {
      id: 3105,
      ride: 1101,
      carrier: 36,
      isUnread: true,
      steps: [
        ['2 08:30', 'carrier', 'says', 'Bonjour, je descends à vide vendredi, ça peut vous arranger.'],
        ['2 08:31', 'carrier', 'proposes', 108],
        [180, 'owner', 'says', 'Bonjour Antoine, vendredi me va très bien.'],
        [179, 'owner', 'proposes', 105],
      ],
    },
    {
      id: 3106,
      ride: 1101,
      carrier: 37,
      steps: [
        [
          '3 10:02',
          'carrier',
          'says',
          'Bonjour, je déménage ma sœur à Rennes dimanche, il reste de la place.',
        ],
        ['3 10:03', 'carrier', 'proposes', 99],
        ['2 19:15', 'owner', 'proposes', 95],
        ['1 08:05', 'carrier', 'accepts'],
        ['1 08:06', 'carrier', 'says', 'Ça marche pour ce prix !'],
      ],
    },
    {
      id: 3107,
      ride: 1101,
      carrier: 38,
      steps: [
        ['3 14:00', 'carrier', 'says', 'Bonjour, transport avec sangles et couvertures, possible dès lundi.'],
        ['3 14:02', 'carrier', 'proposes', 117],
        ['3 17:45', 'owner', 'proposes', 85],
        ['2 07:50', 'carrier', 'refuses'],
        ['2 07:51', 'carrier', 'says', 'À ce prix je ne couvre pas le péage, désolé.'],
      ],
    },
    {
      id: 3108,
      ride: 1101,
      carrier: 39,
      steps: [
        ['3 11:30', 'carrier', 'says', 'Bonjour, je peux passer mercredi en fin de journée.'],
        ['3 11:31', 'carrier', 'proposes', 90],
        ['2 16:00', 'carrier', 'withdraws'],
      ],
    },
    {
      id: 3109,
      ride: 1101,
      carrier: 40,
      steps: [
        ['3 09:00', 'carrier', 'says', 'Bonjour Nadia, j’ai un camion avec hayon.'],
        ['3 09:01', 'carrier', 'proposes', 135],
        ['3 12:10', 'owner', 'proposes', 90],
        ['3 12:30', 'carrier', 'refuses'],
        ['3 12:31', 'carrier', 'proposes', 117],
        ['3 18:00', 'owner', 'refuses'],
        ['2 09:30', 'carrier', 'proposes', 99],
      ],
    },
    {
      id: 3110,
      ride: 1101,
      carrier: 41,
      isUnread: true,
      steps: [
        [
          60,
          'owner',
          'says',
          'Bonjour Anaïs, votre trajet passe par Nantes et Rennes : mon canapé vous tente ?',
        ],
      ],
    },
    {
      id: 3111,
      ride: 1101,
      carrier: 42,
      steps: [
        [
          '2 21:40',
          'carrier',
          'says',
          'Bonsoir ! Je rentre à Rennes un week-end sur deux avec le break de mes parents. Il faudrait que je mesure le coffre, banquettes rabattues, pour être sûr que le canapé entre. Auriez-vous les dimensions exactes, emballage compris ? Si ça ne passe pas, un ami peut me prêter une remorque bâchée, mais seulement à partir du 15.',
        ],
        ['2 21:58', 'owner', 'says', '2,10 m sur 90 cm, et 80 cm de haut.\nSans les pieds : 68 cm.'],
      ],
    },
    {
      id: 3112,
      ride: 1101,
      carrier: 43,
      steps: [
        ['1 13:20', 'carrier', 'says', 'Bonjour, toujours disponible ?'],
        ['1 13:31', 'owner', 'says', 'Oui !'],
        ['1 13:32', 'carrier', 'says', '👍'],
      ],
    },
    {
      id: 3113,
      ride: 1102,
      carrier: 40,
      days: [1, 1],
      steps: [
        [
          '74 10:00',
          'carrier',
          'says',
          'Bonjour Nadia, j’ai déjà transporté plusieurs pianos, le vôtre m’intéresse.',
        ],
        ['74 10:01', 'carrier', 'proposes', 180],
        ['73 18:30', 'owner', 'books'],
      ],
    },
    {
      id: 3114,
      ride: 1103,
      carrier: 35,
      days: [0, 0],
      isUnread: true,
      steps: [
        [
          '3 17:10',
          'carrier',
          'says',
          'Bonjour, la lampe tient debout dans mon coffre, je vous la livre à Tours.',
        ],
        ['3 19:02', 'owner', 'books'],
        ['2 08:15', 'owner', 'says', 'Réservé ! Vous pouvez sonner à « Chevalier », 1er étage.'],
        [42, 'carrier', 'says', 'Je pars dans une demi-heure.'],
        [41, 'carrier', 'says', 'Vous avez un carton pour l’abat-jour ?'],
      ],
    },
  ],
  complete(store) {
    seedLongTalk(store, 3113);
    trash(store.conversations.require(5108), NADIA);
  },
  cases: [
    [
      'Une annonce avec douze discussions, chacune à une autre étape',
      ['nadia', 'ride/1101'],
      ['nadia', 'ride-proposals-and-matching-routes/1101/proposals'],
    ],
    [
      'Premier message sans prix, non lu',
      ['nadia', 'conversation/1101/5101'],
      ['mehdi', 'conversation/1101/5101'],
    ],
    [
      'Offre du transporteur à refuser ou à réserver',
      ['nadia', 'conversation/1101/5103'],
      ['remi', 'conversation/1101/5103'],
    ],
    [
      'Offre du transporteur refusée',
      ['nadia', 'conversation/1101/5104'],
      ['fatou', 'conversation/1101/5104'],
    ],
    [
      'Dernière proposition faite par le propriétaire, à accepter par le transporteur',
      ['nadia', 'conversation/1101/5105'],
      ['antoine', 'conversation/1101/5105'],
    ],
    [
      'Proposition du propriétaire acceptée',
      ['nadia', 'conversation/1101/5106'],
      ['laura', 'conversation/1101/5106'],
    ],
    [
      'Proposition du propriétaire refusée',
      ['nadia', 'conversation/1101/5107'],
      ['jerome', 'conversation/1101/5107'],
    ],
    [
      'Offre retirée, discussion dans la corbeille de Nadia',
      ['nadia', 'conversation/1101/5108'],
      ['samira', 'conversation/1101/5108'],
    ],
    ['Longue négociation', ['nadia', 'conversation/1101/5109'], ['benoit', 'conversation/1101/5109']],
    [
      'Transporteur contacté par le propriétaire',
      ['nadia', 'conversation/1101/5110'],
      ['anais', 'conversation/1101/5110'],
    ],
    ['Message très long', ['nadia', 'conversation/1101/5111'], ['maxime', 'conversation/1101/5111']],
    [
      '500 messages, livraison en cours',
      ['nadia', 'conversation/1102/5113'],
      ['benoit', 'conversation/1102/5113'],
    ],
    [
      'Livraison en cours, deux messages non lus',
      ['nadia', 'conversation/1103/5114'],
      ['fatou', 'conversation/1103/5114'],
    ],
    ['Offre d’une personne bannie', ['sophie', 'conversation/1005/5006']],
    [
      'Annonce réservée aux professionnels, offre à 600 €',
      ['sophie', 'conversation/1004/5005'],
      ['marc', 'conversation/1004/5005'],
    ],
    ['Annonce réservée aux professionnels, vue par un particulier', ['lea', 'ride/1004']],
    ['Professionnel sans pièce d’identité validée', ['nora', 'ride/1004']],
  ],
};
