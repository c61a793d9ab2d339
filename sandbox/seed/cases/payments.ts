/*
 * Sets up six rides of one sender from Caen to show the moments around payment: an offer to
 * accept, a booking with a promotion code, with an insurance or in four parts, and a paid ride
 * that is online again. Stories that stop at a proposal are written out step by step, while booked
 * ones go through tellBooking. The complete hook then prepares one unbooked ride. Cases about the
 * wallet, saved cards and pending payment rely on people and rides from outside this group.
 */
import { createDeliveryInformation } from '../delivery-information';
import { tellBooking } from './bookings';
import type { CaseGroup } from './case';

/**
 * Owner of all six rides. The carriers are plain numbers, so they must exist among the people
 * seeded elsewhere.
 */
const MANON = 20;

/**
 * Ride 1304 depends on the order of three stories. Offer 3304 is booked at 81 seven days ago, then
 * cancelled with "republish" and agreed to five days ago. Only afterwards do 3305 and 3306 arrive,
 * two days and one day ago, so they meet a ride that is already paid: 63 is 18 below the first
 * price and 108 is 27 above it, which gives one case with money to return and one with money to
 * add. In 3302 and 3307, the code and the insurance come five minutes before "books", because they
 * have to be part of that booking.
 */
export const PAYMENTS: CaseGroup = {
  title: 'Réservation et paiement',
  people: [{ id: MANON, firstname: 'Manon', lastname: 'Lefèvre', gender: 'F', customer_role: 'sender' }],
  rides: [
    {
      id: 1301,
      owner_id: MANON,
      title: 'Armoire normande',
      route: ['Caen', 'Rouen'],
      things: [{ like: 'Armoire', photos: 3 }],
      share: 117,
      age: 3,
    },
    {
      id: 1302,
      owner_id: MANON,
      title: 'Lit bébé',
      route: ['Caen', 'Rennes'],
      things: [{ like: 'Lit bébé' }],
      age: 7,
      window: [0, 8],
    },
    {
      id: 1303,
      owner_id: MANON,
      title: 'Réfrigérateur américain',
      route: ['Caen', 'Le Havre'],
      things: [{ like: 'Réfrigérateur', photos: 2 }],
      share: 126,
      age: 9,
      window: [0, 6],
    },
    {
      id: 1304,
      owner_id: MANON,
      title: 'Table de ferme',
      route: ['Caen', 'Le Mans'],
      things: [{ like: 'Table en chêne', photos: 2 }],
      share: 72,
      age: 12,
    },
    {
      id: 1305,
      owner_id: MANON,
      title: 'Télévision 55 pouces',
      route: ['Caen', 'Paris'],
      things: [{ like: 'Télévision' }],
      age: 8,
      window: [0, 5],
    },
    {
      id: 1306,
      owner_id: MANON,
      title: 'Petite bibliothèque',
      route: ['Caen', 'Saint-Malo'],
      things: [{ like: 'Étagère' }],
      share: 36,
      age: 5,
    },
  ],
  stories: [
    {
      id: 3301,
      ride: 1301,
      carrier: 43,
      steps: [
        [
          '1 17:30',
          'carrier',
          'says',
          'Bonjour, j’ai l’habitude des armoires : je la démonte et je la remonte.',
        ],
        ['1 17:32', 'carrier', 'proposes', 135],
      ],
    },
    tellBooking({
      id: 3302,
      ride: 1302,
      carrier: 39,
      days: [1, 1],
      age: 4,
      says: 'Bonjour, le lit entre dans mon coffre une fois plié.',
      then: [
        ['3 08:40', 'owner', 'adds', 'BIENVENUE5'],
        ['3 08:45', 'owner', 'books'],
      ],
    }),
    tellBooking({
      id: 3303,
      ride: 1303,
      carrier: 40,
      days: [2, 2],
      age: 5,
      price: 135,
      says: 'Bonjour, je peux le transporter debout, avec un diable et des sangles.',
      then: [['4 09:00', 'owner', 'books', 'floa4x']],
    }),
    tellBooking({
      id: 3304,
      ride: 1304,
      carrier: 41,
      days: [1, 2],
      age: 8,
      price: 81,
      says: 'Bonjour, je passe par Le Mans samedi.',
      then: [
        ['7 08:45', 'owner', 'books'],
        ['5 12:00', 'owner', 'cancels', 'no_news_from_rider', 'republish'],
        ['5 20:10', 'carrier', 'agrees'],
      ],
    }),
    {
      id: 3305,
      ride: 1304,
      carrier: 34,
      steps: [
        ['2 11:00', 'carrier', 'says', 'Bonjour, je peux la prendre mardi, à un prix plus doux.'],
        ['2 11:01', 'carrier', 'proposes', 63],
      ],
    },
    {
      id: 3306,
      ride: 1304,
      carrier: 36,
      steps: [
        ['1 15:00', 'carrier', 'says', 'Bonjour, livraison à l’étage comprise, à deux.'],
        ['1 15:01', 'carrier', 'proposes', 108],
      ],
    },
    tellBooking({
      id: 3307,
      ride: 1305,
      carrier: 32,
      days: [1, 1],
      age: 3,
      says: 'Bonjour, elle voyagera debout, calée entre deux matelas.',
      then: [
        ['2 08:40', 'owner', 'insures', 7],
        ['2 08:45', 'owner', 'books'],
      ],
    }),
    {
      id: 3308,
      ride: 1306,
      carrier: 35,
      days: [2, 3],
      steps: [
        ['1 10:00', 'carrier', 'says', 'Bonjour, je passe par Saint-Malo après-demain.'],
        ['1 10:02', 'carrier', 'proposes', 45],
      ],
    },
  ],
  // Story 3308 ends at a proposal and books nothing, yet its case needs a booking form with
  // addresses and slots already filled in. The hook supplies them, so that the owner can go
  // straight to payment.
  complete(store) {
    const ride = store.rides.require(1306);
    // The information is built from the ride itself, so ride 1306 must be in the store with its
    // final route and window before this runs. Assigning it replaces whatever delivery information
    // the ride had.
    ride.delivery_information = createDeliveryInformation(store, ride);
  },
  cases: [
    [
      'À réserver : par carte ou en 4 fois',
      ['manon', 'conversation/1301/5301'],
      ['paul', 'conversation/1022/5014'],
    ],
    ['À réserver : adresses et créneaux déjà remplis', ['manon', 'conversation/1306/5308']],
    ['À réserver : le porte-monnaie paie tout', ['paul', 'conversation/1021/5013']],
    ['À réserver : le porte-monnaie paie une partie', ['paul', 'conversation/1022/5014']],
    [
      'De nouveau en ligne, déjà payée : moins cher, trop-perçu à rendre',
      ['manon', 'conversation/1304/5305'],
    ],
    ['De nouveau en ligne, déjà payée : plus cher, reste à payer', ['manon', 'conversation/1304/5306']],
    ['Paiement qui reste en attente', ['sophie', 'ride/1009'], ['ines', 'ride/1009']],
    ['Réservée avec un code promotion', ['manon', 'ride/1302'], ['samira', 'ride/1302']],
    ['Réservée en 4 fois', ['manon', 'ride/1303'], ['benoit', 'ride/1303']],
    ['Réservée avec une assurance', ['manon', 'ride/1305'], ['mehdi', 'ride/1305']],
    ['Cartes enregistrées : valable, expirée, jamais débitée', ['paul', 'transactions']],
  ],
};
