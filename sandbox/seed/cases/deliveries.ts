/*
 * Builds ten rides from Toulouse by one sender, gives each a booking story that stops at a chosen
 * point of delivery or cancellation, and lists the screens where the result can be seen. The rides
 * start as short tuples that a map turns into full rides. Stories point to rides by number, and
 * cases point to rides and conversations by number. The complete hook works on the offers and
 * rides those stories concern, so they must be in the store before it runs. Several cases lean on
 * rides and people that are not in this group.
 */
import { setDeliveryState } from '../../rules/deliveries';
import { tellBooking } from './bookings';
import type { CaseGroup } from './case';

/**
 * THIBAULT owns every ride of the group through the map below, while BRUNO is the carrier of story
 * 3409 alone. The other stories name their carrier by a plain number, so those people must exist
 * even though this group does not list them.
 */
const [THIBAULT, BRUNO] = [19, 44];

/**
 * Days count from today in two notations. Window and days use signed offsets, while text steps
 * count back with positive numbers: ride 1409 has the window [-8, -1], story 3409 plans days [-4,
 * -3], and its steps "4 10:30" and "3 15:10" fall on those same two days. All rides have age 11
 * and the oldest booking has age 9, so no booking comes before its ride. The satisfies clause
 * keeps each row a typed tuple; plain inference would give mixed arrays, and the map could not
 * tell a number from a title.
 */
export const DELIVERIES: CaseGroup = {
  title: 'Livraisons et annulations',
  people: [
    { id: THIBAULT, firstname: 'Thibault', lastname: 'Renaud', gender: 'M', customer_role: 'sender' },
    { id: BRUNO, firstname: 'Bruno', lastname: 'Texier', gender: 'M', customer_role: 'rider' },
  ],
  rides: (
    [
      [1401, 'Vélo de course', 'Toulouse', 'Pau', 'Vélo', [-2, 5]],
      [1402, 'Barbecue à gaz', 'Toulouse', 'Bordeaux', 'Barbecue', [-1, 4]],
      [1403, 'Trottinette électrique', 'Toulouse', 'Montpellier', 'Trottinette électrique', [-1, 4]],
      [1404, 'Machine à coudre', 'Toulouse', 'Perpignan', 'Carton de livres', [-9, 2]],
      [1405, 'Chevet en rotin', 'Toulouse', 'Nîmes', 'Chaise', [1, 9]],
      [1406, 'Ampli de basse', 'Toulouse', 'Limoges', 'Télévision', [0, 7]],
      [1407, 'Poussette double', 'Toulouse', 'Bayonne', 'Poussette', [0, 6]],
      [1408, 'Tableau encadré', 'Toulouse', 'Marseille', 'Tableau', [-2, 3]],
      [1409, 'Violoncelle d’étude', 'Toulouse', 'Avignon', 'Violon', [-8, -1]],
      [1410, 'Plante d’intérieur', 'Toulouse', 'Poitiers', 'Plante verte', [2, 12]],
    ] satisfies [number, string, string, string, string, [number, number]][]
  ).map(([id, title, from, to, like, window]) => ({
    id,
    owner_id: THIBAULT,
    title,
    route: [from, to],
    things: [{ like }],
    age: 11,
    window,
  })),
  stories: [
    tellBooking({
      id: 3401,
      ride: 1401,
      carrier: 36,
      days: [0, 1],
      age: 7,
      says: 'Bonjour, j’ai un porte-vélo fermé à clé.',
      then: [
        ['2 09:00', 'carrier', 'cancels', 'i_did_not_agree_with_ride_owner'],
        ['1 18:20', 'owner', 'contests'],
      ],
    }),
    tellBooking({
      id: 3402,
      ride: 1402,
      carrier: 32,
      days: [-1, 0],
      age: 6,
      says: 'Bonjour, il ira debout dans le fourgon, bouteille débranchée.',
      then: [[320, 'owner', 'cancels', 'i_do_not_need_delivery']],
    }),
    tellBooking({
      id: 3403,
      ride: 1403,
      carrier: 33,
      days: [-1, 0],
      age: 6,
      says: 'Bonjour, je descends à Montpellier en break.',
      then: [[260, 'carrier', 'cancels', 'no_news_from_ride_owner']],
    }),
    tellBooking({
      id: 3404,
      ride: 1404,
      carrier: 37,
      days: [2, 3],
      age: 8,
      says: 'Bonjour, un carton de plus ne me dérange pas.',
      then: [
        ['6 11:00', 'carrier', 'cancels', 'can_not_ride_anymore'],
        ['6 13:30', 'owner', 'agrees'],
      ],
    }),
    tellBooking({
      id: 3405,
      ride: 1405,
      carrier: 39,
      days: [3, 4],
      age: 4,
      says: 'Bonjour, je fais l’aller-retour ce week-end.',
    }),
    tellBooking({
      id: 3406,
      ride: 1406,
      carrier: 34,
      days: [0, 0],
      age: 4,
      says: 'Bonjour, musicien aussi, j’en prendrai soin !',
    }),
    tellBooking({
      id: 3407,
      ride: 1407,
      carrier: 41,
      days: [0, 1],
      age: 5,
      says: 'Bonjour, elle entre pliée dans mon coffre ?',
    }),
    tellBooking({
      id: 3408,
      ride: 1408,
      carrier: 42,
      days: [-1, 0],
      age: 5,
      says: 'Bonjour, j’ai du papier bulle et un carton plat.',
      then: [['1 09:50', 'owner', 'picksUp']],
    }),
    tellBooking({
      id: 3409,
      ride: 1409,
      carrier: BRUNO,
      days: [-4, -3],
      age: 9,
      says: 'Bonjour, il aura sa place attachée sur la banquette.',
      then: [
        ['4 10:30', 'carrier', 'picksUp'],
        ['3 15:10', 'carrier', 'confirmsDelivery'],
        ['3 20:45', 'owner', 'rates', 5, 'Un grand merci, l’instrument est arrivé accordé !'],
      ],
    }),
    tellBooking({
      id: 3410,
      ride: 1410,
      carrier: 35,
      days: [3, 4],
      age: 9,
      says: 'Bonjour, elle voyagera à l’abri du vent.',
      then: [
        ['7 12:00', 'owner', 'cancels', 'rider_cannot_ride_anymore', 'republish'],
        ['7 14:00', 'carrier', 'agrees'],
      ],
    }),
  ],
  // Makes the changes that are not written as story steps. The offer numbers here are the story
  // numbers, so a story renumbered above must be renumbered here and in the cases too:
  // conversation 5401 goes with story 3401 and ride 1401.
  complete(store) {
    // Story 3407 has no steps after its booking, so the waiting state shown to thibault and anais
    // is set by hand.
    setDeliveryState(store, store.offers.require(3407), 'waiting_for_pick_up');
    // Story 3408 ends with the owner's picksUp step of yesterday at 09:50; this moves the offer on
    // to the state that its case presents as ready to deliver.
    setDeliveryState(store, store.offers.require(3408), 'to_deliver');
    // Ride 1406 is planned for pickup and delivery today, days [0, 0], so it also serves the
    // same-day cancellation case. A change to its contact or its days touches both cases.
    const { delivery_information: information } = store.rides.require(1406);
    // If the ride has no delivery information, or none for the departure, the change is skipped
    // without an error and the case about the phone number loses its point.
    if (information?.from) information.from.contact_phone = '';
    // "0000" is a valid code: the app must not take its number 0 for a missing one.
    store.rides.require(1408).delivery_confirmation_code = '0000';
  },
  cases: [
    ['À collecter', ['sophie', 'ride/1010'], ['karim', 'ride/1010']],
    ['En attente de collecte', ['thibault', 'ride/1407'], ['anais', 'ride/1407']],
    ['Collectée, code 2750', ['sophie', 'ride/1011'], ['ines', 'ride/1011']],
    ['À livrer, code 0000', ['thibault', 'ride/1408'], ['maxime', 'ride/1408']],
    ['Livrée, avis à laisser', ['emma', 'ride/1041'], ['bruno', 'ride/1409']],
    ['Livrée, avis laissés', ['sophie', 'ride/1013'], ['karim', 'ride/1013']],
    ['À collecter, sans numéro de téléphone', ['remi', 'ride/1406']],
    ['À annuler avant le jour de collecte', ['thibault', 'ride/1405'], ['samira', 'ride/1405']],
    [
      'À annuler le jour même : le transporteur est dédommagé',
      ['thibault', 'ride/1406'],
      ['remi', 'ride/1406'],
    ],
    [
      'Annulation à confirmer ou à contester',
      ['sophie', 'conversation/1012/5010'],
      ['tom', 'conversation/1012/5010'],
    ],
    [
      'Annulation tardive de l’expéditeur, réponse attendue',
      ['mehdi', 'conversation/1402/5402'],
      ['thibault', 'conversation/1402/5402'],
    ],
    [
      'Annulation tardive du transporteur, réponse attendue',
      ['thibault', 'conversation/1403/5403'],
      ['chloe', 'conversation/1403/5403'],
    ],
    ['Annulation contestée', ['thibault', 'conversation/1401/5401'], ['antoine', 'conversation/1401/5401']],
    ['Annulée et remboursée', ['thibault', 'ride/1404'], ['laura', 'ride/1404']],
    ['De nouveau en ligne, déjà payée, à supprimer contre remboursement', ['thibault', 'ride/1410']],
    [
      'Expirée ; en pause ; refusée par la modération',
      ['sophie', 'ride/1008'],
      ['sophie', 'ride/1007'],
      ['sophie', 'ride/1006'],
    ],
  ],
};
