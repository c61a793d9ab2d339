/*
 * Describes six house moves of one sender from Strasbourg, from a small economy move to a finished
 * and rated one, with the cases that show each of them. The rides state only what sets them apart,
 * and a map adds the shared owner, environment, age and window. Three stories then bring in one
 * moving company: a proposal, a booking to come and a completed move. Each case shows the same
 * ride first to the sender and then to the company.
 */
import type { SeededRide } from '../rides';
import { tellBooking } from './bookings';
import type { CaseGroup } from './case';

/**
 * ETIENNE becomes the owner of all six rides through the map, and SANDRINE is the carrier in all
 * three stories. Her firstname in lower case is also how cases here and in the objects group refer
 * to her.
 */
const [ETIENNE, SANDRINE] = [21, 51];

/**
 * Only the number, title and route are compulsory, since the map supplies the rest of the common
 * fields. Used with satisfies, it still rejects a misspelt field in a ride at compile time.
 */
type Move = Partial<SeededRide> & Pick<SeededRide, 'id' | 'title' | 'route'>;

/**
 * The defaults come before the spread, so a ride's own values win; with the order turned round,
 * each ride would get age 6 and the window [5, 20]. Ride 1505 needs its own age 14 because its
 * booking has age 9, and a ride of age 6 would be younger than its booking. Ride 1506 goes back
 * further: age 40, window [-30, -18], booking age 33, and pickup and delivery both 24 days ago.
 * Story 3501 is written out in steps because it stops at the proposal of 630, which leaves ride
 * 1502 with an offer to answer.
 */
export const MOVES: CaseGroup = {
  title: 'Déménagements',
  people: [
    { id: ETIENNE, firstname: 'Étienne', lastname: 'Carrel', gender: 'M', customer_role: 'sender' },
    {
      id: SANDRINE,
      firstname: 'Sandrine',
      lastname: 'Maillard',
      gender: 'F',
      role: 'company_owner',
      business_name: 'Maillard Déménagements',
      identity_validated: true,
      kyc_validated: true,
    },
  ],
  rides: (
    [
      {
        id: 1501,
        title: 'Déménagement 12 m³',
        route: ['Strasbourg', 'Nancy'],
        volume: 12,
        price_formula: 'economic',
        from: { need_help_floor: 1 },
        to: { need_help_floor: 0 },
        photos: 1,
      },
      {
        id: 1502,
        title: 'Déménagement 25 m³',
        route: ['Strasbourg', 'Dijon'],
        volume: 25,
        price_formula: 'standard',
        from: { need_help_floor: 4, need_help_elevator: true },
        to: { need_help_floor: 2 },
        rider_extra_information: 'Rue étroite à l’arrivée : un camion de 20 m³ passe, pas plus grand.',
      },
      {
        id: 1503,
        title: 'Déménagement 45 m³',
        route: ['Strasbourg', 'Lyon'],
        volume: 45,
        price_formula: 'all_included',
        has_heavy_objects: true,
        from: { need_help_floor: 6, need_help_elevator: true, need_help_furniture_lift: true },
        to: { need_help_floor: 3, need_help_furniture_lift: true },
        photos: 5,
      },
      {
        id: 1504,
        title: 'Déménagement',
        route: ['Strasbourg', 'Metz'],
        price_formula: 'standard',
        things: [
          { like: 'Canapé 3 places', photos: 2 },
          { like: 'Machine à laver' },
          { like: 'Matelas', qty: 2 },
          { like: 'Carton de livres', title: 'Carton', qty: 18, photos: 0 },
          { like: 'Plante verte', qty: 3 },
        ],
        from: { need_help_floor: 2 },
        to: { need_help_floor: 0 },
        photos: 0,
      },
      {
        id: 1505,
        title: 'Déménagement 20 m³',
        route: ['Strasbourg', 'Mulhouse'],
        volume: 20,
        price_formula: 'standard',
        age: 14,
        window: [0, 9],
        from: { need_help_floor: 5, need_help_elevator: true },
        to: { need_help_floor: 1 },
      },
      {
        id: 1506,
        title: 'Déménagement 8 m³',
        route: ['Strasbourg', 'Besançon'],
        volume: 8,
        price_formula: 'economic',
        age: 40,
        window: [-30, -18],
        from: { need_help_floor: 3 },
        to: { need_help_floor: 0 },
      },
    ] satisfies Move[]
  ).map((ride) => ({ owner_id: ETIENNE, environment: 'relocation', age: 6, window: [5, 20], ...ride })),
  stories: [
    {
      id: 3501,
      ride: 1502,
      carrier: SANDRINE,
      steps: [
        [
          '2 09:30',
          'carrier',
          'says',
          'Bonjour M. Carrel, nous avons un camion de 20 m³ et deux déménageurs le 12.',
        ],
        ['2 09:34', 'carrier', 'proposes', 630],
      ],
    },
    tellBooking({
      id: 3502,
      ride: 1505,
      carrier: SANDRINE,
      days: [3, 3],
      age: 9,
      says: 'Bonjour, équipe de trois personnes disponible, cartons fournis.',
    }),
    tellBooking({
      id: 3503,
      ride: 1506,
      carrier: SANDRINE,
      days: [-24, -24],
      age: 33,
      says: 'Bonjour, nous passons par Besançon le même jour, c’est plus économique.',
      then: [
        ['24 08:30', 'carrier', 'picksUp'],
        ['24 17:15', 'carrier', 'confirmsDelivery'],
        ['23 10:00', 'owner', 'rates', 5, 'Équipe ponctuelle et soigneuse, rien n’a été abîmé.'],
        ['23 12:20', 'carrier', 'rates', 5, 'Cartons prêts et bien fermés, un client idéal.'],
      ],
    }),
  ],
  cases: [
    ['Formule économique', ['etienne', 'ride/1501'], ['sandrine', 'ride/1501']],
    ['Formule standard, une offre reçue', ['etienne', 'ride/1502'], ['sandrine', 'ride/1502']],
    [
      'Formule tout compris, monte-meuble aux deux bouts',
      ['etienne', 'ride/1503'],
      ['sandrine', 'ride/1503'],
    ],
    ['Avec inventaire', ['etienne', 'ride/1504'], ['sandrine', 'ride/1504']],
    ['Réservé', ['etienne', 'ride/1505'], ['sandrine', 'ride/1505']],
    ['Terminé', ['etienne', 'ride/1506'], ['sandrine', 'ride/1506']],
  ],
};
