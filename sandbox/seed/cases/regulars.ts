/*
 * Generates enough history for one sender and one regular carrier to fill more than a page of each
 * list. Rides and their stories come in pairs from a single index, which picks titles, towns,
 * carriers, dates and ratings by remainders, so the data varies but is the same relative to today
 * on each run. The pairs are split into the group's rides and stories. The complete hook then adds
 * wallet movements and saved addresses, which no story produces.
 */
import type { TransactionType } from '../../../src/api/enumerations/payments';
import { writeTransaction } from '../../rules/wallet';
import { findTown } from '../../tables/towns';
import type { SeededRide } from '../rides';
import type { Story } from '../stories';
import { tellBooking } from './bookings';
import { CARRIERS } from './carriers';
import type { CaseGroup } from './case';

const [SOLENE, YANN] = [18, 31];
/**
 * Numbers run on from here, 1701 to 1732 for rides and 3701 to 3732 for stories. A higher COUNT
 * takes more of both ranges, which must stay free of other groups.
 */
const FIRST = { ride: 1701, story: 3701 };
const COUNT = 32;

const TITLES: [title: string, like: string][] = [
  ['Chevet des années 50', 'Chaise'],
  ['Miroir soleil', 'Miroir'],
  ['Table bistrot', 'Table en chêne'],
  ['Suspension en opaline', 'Lampadaire'],
  ['Malle en osier', 'Malle ancienne'],
  ['Fauteuil scandinave', 'Fauteuil'],
  ['Horloge formica', 'Horloge'],
  ['Enfilade en teck', 'Buffet'],
];
const TOWNS = ['Brest', 'Lorient', 'Nantes', 'Saint-Malo', 'Le Mans', 'Angers', 'Caen', 'Tours'];
/**
 * The four extra towns bring the address book to twelve entries. Every name must be known to
 * findTown.
 */
const ADDRESS_TOWNS = [...TOWNS, 'Rennes', 'Poitiers', 'La Rochelle', 'Rouen'];
const CUSTOMERS = ['Maison Kerdavid', 'Hôtel des Remparts', 'Mme Fournier', 'Café du Port', 'M. Jaouen'];
/**
 * A fixed length in milliseconds, so going back across a change to or from summer time shifts the
 * local hour by one.
 */
const DAY = 24 * 3600 * 1000;
const GREETINGS = [
  'Bonjour Solène, je passe par Rennes en début de semaine.',
  'Bonjour, toujours partant pour vos meubles !',
  'Bonjour, j’ai de la place à l’arrière, avec des couvertures.',
];
const REVIEWS = [
  'Tout s’est passé comme prévu, merci !',
  'Meuble bien protégé et arrivé à l’heure.',
  'Personne sérieuse, échanges rapides.',
  'Petit retard, mais j’ai été prévenue.',
];

/** The past deliveries of one owner, mostly with the same carrier, so that both have lists of several pages. */
const DELIVERIES = Array.from({ length: COUNT }, (_, index): { ride: SeededRide; story: Story } => {
  const [title, like] = TITLES[index % TITLES.length] ?? ['', ''];
  // Deliveries lie six days apart, going back from age 8 at index 0 to age 194 at index 31.
  const age = 8 + index * 6;
  // Pickup comes five days after the booking and delivery a day later: age 8 gives 3 and 2. Even
  // the newest delivery is therefore two days old, and its window, [-8, -1], has closed.
  const [pickup, delivery] = [age - 5, age - 6];
  const isReversed = index % 5 === 4;
  // 3 and 8 share no factor, so steps of three pass through all eight towns before one returns:
  // Brest, Saint-Malo, Caen, Nantes and so on.
  const town = TOWNS[(index * 3) % TOWNS.length] ?? '';
  const ride = FIRST.ride + index;
  // The ride has age + 1, so that it exists a day before it is booked. Every third story, from
  // index 2, goes to another carrier, and the remaining 22 go to YANN. The owner gives 4 instead
  // of 5 at indexes 3, 10, 17, 24 and 31, and the carrier gives 3 at 5, 14 and 23, so that
  // averages are not perfect. The carrier's remainder of 3 leaves out the fourth review, whose
  // feminine "prévenue" suits the owner only.
  return {
    ride: {
      id: ride,
      owner_id: SOLENE,
      title,
      route: isReversed ? [town, 'Rennes'] : ['Rennes', town],
      things: [{ like, title, photos: 1 + (index % 3) }],
      age: age + 1,
      window: [-age, -pickup + 2],
    },
    story: tellBooking({
      id: FIRST.story + index,
      ride,
      carrier: index % 3 === 2 ? (CARRIERS[index % CARRIERS.length]?.id ?? YANN) : YANN,
      days: [-pickup, -delivery],
      age,
      says: GREETINGS[index % GREETINGS.length] ?? '',
      then: [
        [`${pickup} 09:40`, 'carrier', 'picksUp'],
        [`${delivery} 16:10`, 'carrier', 'confirmsDelivery'],
        [
          `${delivery} 19:30`,
          'owner',
          'rates',
          5 - (index % 7 === 3 ? 1 : 0),
          REVIEWS[index % REVIEWS.length] ?? '',
        ],
        [
          `${delivery} 20:15`,
          'carrier',
          'rates',
          5 - (index % 9 === 5 ? 2 : 0),
          REVIEWS[(index + 1) % 3] ?? '',
        ],
      ],
    }),
  };
});

export const REGULARS: CaseGroup = {
  title: 'Plus d’une page de tout',
  people: [
    { id: SOLENE, firstname: 'Solène', lastname: 'Aubert', gender: 'F', customer_role: 'sender' },
    {
      id: YANN,
      firstname: 'Yann',
      lastname: 'Le Goff',
      gender: 'M',
      customer_role: 'rider',
      identity_validated: true,
      kyc_validated: true,
      bank_account_owner: 'Yann Le Goff',
      bank_account_number: 'FR5714508000301234567890175',
      address1: '3 Quai des Tanneurs',
      postal_code: '35000',
      city: 'Rennes',
    },
  ],
  rides: DELIVERIES.map(({ ride }) => ride),
  stories: DELIVERIES.map(({ story }) => story),
  complete(store) {
    const now = store.clock.now().getTime();
    const movements: [user_id: number, type: TransactionType, amount: number, days: number][] = [
      [YANN, 'PayOut', 6000, 90],
      [YANN, 'PayOut', 8000, 30],
      [SOLENE, 'Recharge', 4000, 2],
    ];
    for (const [user_id, type, amount, days] of movements) {
      // A payout leaves the user's side and a recharge arrives on it, so the same user goes under
      // from_id or to_id according to the type.
      const side = type === 'PayOut' ? 'from_id' : 'to_id';
      // No date is passed to writeTransaction, so it runs with the store's clock set back to the
      // wanted day. Called outside runAt, all three movements would fall on the day of seeding.
      store.clock.runAt(new Date(now - days * DAY), () =>
        writeTransaction(store, { user_id, type, amount, [side]: user_id }),
      );
    }
    for (const [index, name] of ADDRESS_TOWNS.entries()) {
      // The town's name is renamed because the address calls it city and "name" is already taken
      // by the loop; its other fields go into the address unchanged.
      const { name: city, ...town } = findTown(name);
      // Five customer titles are shared among twelve addresses, so titles repeat while towns and
      // street numbers differ. Adding 10 to the index keeps the end of the phone number at two
      // digits, 10 to 21. Update dates go back nine days at a time, from now to 99 days ago, which
      // gives the list a clear order.
      store.deliveryPoints.add({
        user_id: SOLENE,
        title: CUSTOMERS[index % CUSTOMERS.length] ?? '',
        phone: `+33 6 00 00 01 ${10 + index}`,
        email: null,
        extra_information: index % 3 === 0 ? 'Sonner deux fois' : null,
        geo_point: { street_number: String(3 + index * 4), street_name: 'Rue du Moulin', city, ...town },
        updated_at: new Date(now - index * 9 * DAY).toISOString(),
      });
    }
  },
  cases: [
    [
      'Expéditrice : annonces, discussions, factures, avis, adresses',
      ['solene', 'user-related-rides/all-all'],
      ['solene', 'conversations-list'],
      ['solene', 'invoices'],
      ['solene', 'infos'],
    ],
    [
      'Transporteur : livraisons, discussions, paiements, avis, trajets',
      ['yann', 'user-related-rides/all-all'],
      ['yann', 'conversations-list'],
      ['yann', 'transactions'],
      ['yann', 'routes'],
    ],
    ['45 annonces en ligne', ['gaston', 'user-related-rides/all-all']],
    ['Rien encore', ['lea', 'user-related-rides/all-all'], ['lea', 'conversations-list'], ['lea', 'routes']],
  ],
};
