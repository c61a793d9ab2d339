/*
 * Describes prepaid rides, which a carrier books directly by taking a slot, without a proposal or
 * an answer from the owner. One list holds the rides of a gallery and of a partner, and a map
 * marks them all as automatic. A small helper writes the opening of each story, and the steps
 * passed to it carry the ride on to pickup, delivery, ratings or cancellation. The cases then
 * cover each stage for both owners.
 */
import type { SeededRide } from '../rides';
import type { Story } from '../stories';
import type { CaseGroup } from './case';

/**
 * AGATHE is the default owner of the list and the one person this group creates. PARTNER is only
 * referred to, for rides 1211 to 1214, so that account must already be seeded.
 */
const [AGATHE, PARTNER] = [16, 15];

/** A story in which a carrier takes a slot of a prepaid ride, which books the ride at once. */
function takeSlot(
  { age, ...story }: Omit<Story, 'steps'> & { age: number },
  ...later: Story['steps']
): Story {
  // The age is taken out of the story and used only to date the first two steps: age 12 gives "12
  // 09:20" for the message and "12 09:21" for the booking. The later steps are appended as given,
  // without sorting, so the caller must pass them in time order and date them after the booking.
  return {
    ...story,
    steps: [
      [`${age} 09:20`, 'carrier', 'says', 'Bonjour, je passe sur ce créneau.'],
      [`${age} 09:21`, 'carrier', 'books'],
      ...later,
    ],
  };
}

/**
 * The owner is optional here and falls back to AGATHE in the map. Rides 1205 and 1214 have windows
 * that closed 3 days ago and yesterday, no story, and "expired" written in directly. Ride 1206
 * gives two empty availability lists on purpose: leaving the fields out, as the other rides do, is
 * not the same thing, and its case needs a ride with no free slot.
 */
const RIDES: (Omit<SeededRide, 'owner_id'> & { owner_id?: number })[] = [
  {
    id: 1201,
    title: 'Miroir vénitien',
    route: ['Lyon', 'Annecy'],
    things: [{ like: 'Miroir', photos: 2 }],
    age: 3,
  },
  {
    id: 1202,
    title: 'Horloge de parquet',
    route: ['Lyon', 'Dijon'],
    things: [{ like: 'Horloge' }],
    age: 5,
    window: [0, 3],
  },
  {
    id: 1203,
    title: 'Paire de chaises Louis XVI',
    route: ['Lyon', 'Grenoble'],
    things: [{ like: 'Chaise', qty: 2, photos: 3 }],
    age: 6,
    window: [-2, 3],
    delivery_options: [{ title: 'handling_1', applicable_on_pickup: true, applicable_on_delivery: true }],
  },
  {
    id: 1204,
    title: 'Tapis d’Aubusson',
    route: ['Lyon', 'Clermont-Ferrand'],
    things: [{ like: 'Tapis' }],
    age: 16,
    window: [-12, -5],
  },
  {
    id: 1205,
    title: 'Console en noyer',
    route: ['Lyon', 'Valence'],
    things: [{ like: 'Bureau' }],
    age: 20,
    window: [-14, -3],
    state: 'expired',
  },
  {
    id: 1206,
    title: 'Malle cabine',
    route: ['Lyon', 'Avignon'],
    things: [{ like: 'Malle ancienne' }],
    age: 4,
    seller_availabilities: [],
    buyer_availabilities: [],
  },
  {
    id: 1207,
    title: 'Fauteuil club',
    route: ['Lyon', 'Chambéry'],
    things: [{ like: 'Fauteuil' }],
    age: 8,
    window: [0, 4],
  },
  {
    id: 1211,
    owner_id: PARTNER,
    title: 'Matelas 140 × 190',
    route: ['Lille', 'Amiens'],
    things: [{ like: 'Matelas' }],
    age: 4,
    window: [0, 3],
  },
  {
    id: 1212,
    owner_id: PARTNER,
    title: 'Étagère en pin',
    route: ['Lille', 'Reims'],
    things: [{ like: 'Étagère' }],
    age: 5,
    window: [-1, 2],
  },
  {
    id: 1213,
    owner_id: PARTNER,
    title: 'Bureau d’angle',
    route: ['Lille', 'Rouen'],
    things: [{ like: 'Bureau' }],
    age: 12,
    window: [-8, -2],
  },
  {
    id: 1214,
    owner_id: PARTNER,
    title: 'Commode trois tiroirs',
    route: ['Lille', 'Paris'],
    things: [{ like: 'Commode' }],
    age: 15,
    window: [-11, -1],
    state: 'expired',
  },
];

/**
 * The shared fields stand before the spread, so that a partner ride keeps its own owner. Ages and
 * days must agree from ride to story: ride 1204 has age 16, is booked 12 days ago for days [-9,
 * -8], is picked up 9 days ago and delivered 8 days ago, all inside its window [-12, -5]. A story
 * with no further steps, such as 3201, stays at booked and waits for pickup. Story 3204 ends on
 * the carrier's cancellation with no reply from the owner, which is what its case shows; an added
 * "agrees" step would close it.
 */
export const PREPAID: CaseGroup = {
  title: 'Annonces prépayées',
  people: [
    {
      id: AGATHE,
      firstname: 'Agathe',
      lastname: 'Lenoir',
      gender: 'F',
      role: 'shop_owner',
      business_name: 'Galerie Lenoir',
    },
  ],
  rides: RIDES.map((ride) => ({ owner_id: AGATHE, is_automatic: true, ...ride })),
  stories: [
    takeSlot({ id: 3201, ride: 1202, carrier: 32, days: [0, 1], age: 2 }),
    takeSlot({ id: 3202, ride: 1203, carrier: 33, days: [-1, 0], age: 3 }, ['1 10:40', 'carrier', 'picksUp']),
    takeSlot(
      { id: 3203, ride: 1204, carrier: 32, days: [-9, -8], age: 12 },
      ['9 11:05', 'carrier', 'picksUp'],
      ['8 16:30', 'carrier', 'confirmsDelivery'],
      ['8 19:00', 'owner', 'rates', 5, 'Tapis livré roulé et emballé, client ravi.'],
      ['7 08:30', 'carrier', 'rates', 5, 'Galerie très accueillante, tout était prêt.'],
    ),
    takeSlot({ id: 3204, ride: 1207, carrier: 36, days: [1, 2], age: 4 }, [
      150,
      'carrier',
      'cancels',
      'auto/can_not_ride_anymore',
    ]),
    takeSlot({ id: 3211, ride: 1211, carrier: 33, days: [0, 1], age: 2 }),
    takeSlot({ id: 3212, ride: 1212, carrier: 36, days: [-1, 0], age: 3 }, ['1 09:15', 'carrier', 'picksUp']),
    takeSlot(
      { id: 3213, ride: 1213, carrier: 33, days: [-6, -5], age: 8 },
      ['6 10:00', 'carrier', 'picksUp'],
      ['5 15:20', 'carrier', 'confirmsDelivery'],
      ['5 18:00', 'carrier', 'rates', 4, 'Quai de chargement un peu difficile à trouver.'],
    ),
  ],
  cases: [
    ['En ligne, avec ses créneaux', ['agathe', 'ride/1201'], ['lea', 'ride/1201']],
    ['Réservée, à collecter', ['agathe', 'ride/1202'], ['mehdi', 'ride/1202']],
    ['Collectée, en route, aide aux deux bouts', ['agathe', 'ride/1203'], ['chloe', 'ride/1203']],
    ['Livrée', ['agathe', 'ride/1204'], ['mehdi', 'ride/1204']],
    ['Expirée', ['agathe', 'ride/1205']],
    ['Sans créneau libre', ['agathe', 'ride/1206'], ['lea', 'ride/1206']],
    ['Annulée par le transporteur, réponse attendue', ['agathe', 'ride/1207'], ['antoine', 'ride/1207']],
    ['En attente des disponibilités', ['claire', 'ride/1033']],
    ['D’un partenaire : en ligne, créneaux donnés en heures', ['lea', 'ride/1035']],
    ['D’un partenaire : à collecter', ['chloe', 'ride/1211']],
    ['D’un partenaire : collectée', ['antoine', 'ride/1212']],
    ['D’un partenaire : livrée', ['chloe', 'ride/1213']],
    ['D’un partenaire : expirée', ['lea', 'ride/1214']],
  ],
};
