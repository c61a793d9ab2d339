/*
 * Lists rides that each stress one aspect of how an object or vehicle is displayed: many items, no
 * photo, high floors, flexible ends, a closing window, a very long title or a vehicle. A map adds
 * the shared owner and age, and the cases pair the owner's view with a carrier's view. The group
 * has no stories, so it brings no offers of its own. Two cases at the end reuse rides 1001 and
 * 1057, which belong to other people.
 */
import type { SeededRide } from '../rides';
import type { CaseGroup } from './case';

/**
 * Owner of every ride in the list, given once in the map instead of in each entry.
 */
const JULIETTE = 23;

/**
 * An entry can leave out the owner and the age because the map fills them in; the three compulsory
 * fields have no sensible shared value.
 */
type Ride = Partial<SeededRide> & Pick<SeededRide, 'id' | 'title' | 'route'>;

/**
 * A thing names a model with "like" and then states what differs: the surfboard is like a "Tapis"
 * but has its own title and measures 275 by 55 by 10. Where an exact weight is given, weight is
 * set to null beside it, so that the thing carries one weight and not two. Windows are day offsets
 * from today, and three cases depend on the second number: [-3, 0] ends today, [-2, 1] tomorrow
 * and [0, 2] the day after tomorrow.
 */
const RIDES: Ride[] = [
  {
    id: 1601,
    title: 'Mobilier de salle à manger',
    route: ['Bordeaux', 'Poitiers'],
    things: [
      { like: 'Table en chêne', photos: 5 },
      { like: 'Chaise', title: 'Chaise cannée', qty: 6, weight: null, exact_weight: 4.5, photos: 2 },
      { like: 'Buffet', title: 'Buffet en merisier', weight: null, exact_weight: 62, photos: 3 },
      { like: 'Miroir', photos: 0 },
    ],
    has_heavy_objects: true,
  },
  {
    id: 1602,
    title: 'Carton de vaisselle',
    route: ['Bordeaux', 'La Rochelle'],
    things: [{ like: 'Carton de livres', title: 'Carton de vaisselle', photos: 0 }],
  },
  {
    id: 1603,
    title: 'Machine à laver',
    route: ['Bordeaux', 'Toulouse'],
    things: [{ like: 'Machine à laver' }],
    from: { need_help: true, need_help_floor: 7, need_help_elevator: true },
    to: { need_help: true, need_help_floor: 12, need_help_elevator: true, need_help_furniture_lift: true },
    rider_extra_information:
      'Ascenseur de 80 cm de large au départ. Les brides de transport sont remises en place.',
  },
  {
    id: 1604,
    title: 'Planche de surf',
    route: ['Bayonne', 'Nantes'],
    things: [{ like: 'Tapis', title: 'Planche de surf', length: 275, width: 55, height: 10, photos: 0 }],
    from: { is_flexible: true },
    to: { is_flexible: true },
  },
  {
    id: 1605,
    title: 'Ordinateur portable',
    route: ['Bordeaux', 'Paris'],
    things: [{ like: 'Ordinateur portable' }],
    window: [-3, 0],
  },
  {
    id: 1606,
    title: 'Appareil photo argentique',
    route: ['Bordeaux', 'Limoges'],
    things: [{ like: 'Appareil photo', photos: 4 }],
    window: [-2, 1],
  },
  {
    id: 1607,
    title: 'Guitare classique',
    route: ['Bordeaux', 'Pau'],
    things: [{ like: 'Guitare' }],
    window: [0, 2],
  },
  {
    id: 1608,
    title: 'Fauteuil chiné en brocante, accoudoirs en bois sculpté et tissu à fleurs d’origine',
    route: ['Clermont-Ferrand', 'Bourg-en-Bresse'],
    things: [{ like: 'Fauteuil', photos: 2 }],
    owner_status: 'recipient',
  },
  {
    id: 1611,
    title: 'Scooter 125',
    route: ['Bordeaux', 'Bayonne'],
    environment: 'vehicule',
    things: [{ like: 'Scooter', title: 'Scooter 125', photos: 2 }],
    is_passenger: true,
  },
  {
    id: 1612,
    title: 'Citadine en panne',
    route: ['Bordeaux', 'Angers'],
    environment: 'vehicule',
    things: [{ like: 'Voiture', title: 'Citadine cinq portes', photos: 4 }],
    rider_extra_information: 'Elle roule, mais ne démarre plus : un plateau avec treuil est nécessaire.',
  },
  {
    id: 1613,
    title: 'Moto de collection',
    route: ['Bordeaux', 'Orléans'],
    environment: 'vehicule',
    things: [{ like: 'Moto', title: 'Moto de 1974', photos: 3 }],
  },
];

/**
 * No ride sets its own age, so all have 5, and the earliest window, [-3, 0], still opens after the
 * ride was put online. An entry with a window starting before -5 would need an older age of its
 * own. Most carrier views use lea; the broken-down car uses sandrine, the moving company of the
 * moves group, so that case depends on her being seeded too.
 */
export const OBJECTS: CaseGroup = {
  title: 'Objets et véhicules',
  people: [{ id: JULIETTE, firstname: 'Juliette', lastname: 'Aubin', gender: 'F', customer_role: 'sender' }],
  rides: RIDES.map((ride) => ({ owner_id: JULIETTE, age: 5, ...ride })),
  cases: [
    ['Plusieurs objets, poids exacts, jusqu’à cinq photos', ['juliette', 'ride/1601'], ['lea', 'ride/1601']],
    ['Sans photo', ['juliette', 'ride/1602'], ['lea', 'ride/1602']],
    [
      'Étages élevés, ascenseur et aide aux deux bouts, remarques',
      ['juliette', 'ride/1603'],
      ['lea', 'ride/1603'],
    ],
    ['Départ et arrivée flexibles', ['juliette', 'ride/1604'], ['lea', 'ride/1604']],
    ['Dernier jour aujourd’hui', ['juliette', 'ride/1605'], ['lea', 'ride/1605']],
    ['Dernier jour demain', ['juliette', 'ride/1606'], ['lea', 'ride/1606']],
    ['Dernier jour après-demain', ['juliette', 'ride/1607'], ['lea', 'ride/1607']],
    ['Titre très long, publiée par le destinataire', ['juliette', 'ride/1608'], ['lea', 'ride/1608']],
    ['Scooter, avec son propriétaire comme passager', ['juliette', 'ride/1611'], ['lea', 'ride/1611']],
    ['Voiture', ['juliette', 'ride/1612'], ['sandrine', 'ride/1612']],
    ['Moto', ['juliette', 'ride/1613'], ['lea', 'ride/1613']],
    ['Cinq photos, aide au 2e étage', ['sophie', 'ride/1001'], ['lea', 'ride/1001']],
    ['Sans coordonnées', ['lea', 'ride/1057']],
  ],
};
