import type { RouteRecord } from '../../store/records';
import { findTown } from '../../tables/towns';
import type { CaseGroup } from './case';

const [YANN, SANDRINE] = [31, 51];
const DAY = 24 * 3600 * 1000;

type Alert = Partial<Omit<RouteRecord, 'waypoints' | 'date_outward_path' | 'date_return_path'>> & {
  towns: string[];
  /** Days of the way there and back, counted from today. */
  days?: [there: number, back?: number];
};

const ALERTS: Alert[] = [
  { towns: ['Rennes', 'Brest'], days: [6], vehicule_type: 'big_trunk', volume: 0.5 },
  { towns: ['Rennes', 'Bordeaux'], days: [9, 12], vehicule_type: 'break', volume: 1, min_price: 2500 },
  {
    towns: ['Rennes', 'Lorient', 'Brest'],
    outward_path_weekdays: [0, 1, 2, 3, 4],
    return_path_weekdays: [0, 1, 2, 3, 4],
    vehicule_type: 'utility',
    volume: 2,
    min_price: 1000,
  },
  { towns: ['Rennes'], ray: 50, outward_path_weekdays: [5, 6], vehicule_type: 'small_trunk', volume: 0.5 },
  { towns: ['Rennes', 'Caen'], outward_path_weekdays: [4], vehicule_type: 'train', volume: 0.05 },
  { towns: ['Saint-Malo', 'Rennes'], outward_path_weekdays: [6], vehicule_type: 'moto', volume: 0.01 },
  {
    towns: ['Rennes', 'Nantes'],
    outward_path_weekdays: [2],
    vehicule_type: 'utility',
    volume: 2,
    state: 'on_hold',
  },
  { towns: ['Rennes', 'Le Mans'], days: [-8], vehicule_type: 'break', volume: 1, state: 'expired' },
  {
    towns: ['Rennes', 'Angers'],
    outward_path_weekdays: [1],
    vehicule_type: 'utility',
    volume: 2,
    state: 'deleted',
  },
  ...['Tours', 'Rouen', 'Le Havre', 'Amiens', 'Poitiers', 'La Rochelle', 'Orléans'].map((town) => ({
    towns: ['Rennes', town],
    outward_path_weekdays: [0],
    vehicule_type: 'utility',
    volume: 2,
  })),
  {
    user_id: SANDRINE,
    towns: ['Strasbourg', 'Mulhouse', 'Besançon'],
    outward_path_weekdays: [0, 1, 2, 3, 4],
    vehicule_type: 'truck_20',
    volume: 12,
    min_price: 15_000,
  },
  { user_id: SANDRINE, towns: ['Strasbourg'], ray: 100, days: [4], vehicule_type: 'truck_8', volume: 8 },
];

export const ALERT_CASES: CaseGroup = {
  title: 'Trajets et alertes',
  complete(store) {
    const now = store.clock.now().getTime();
    const toDate = (days?: number) => (days === undefined ? null : new Date(now + days * DAY).toISOString());
    for (const [index, { towns, days, ...alert }] of ALERTS.entries()) {
      store.routes.add({
        id: 101 + index,
        user_id: YANN,
        state: 'active',
        kind: days ? 'ponctual' : 'recurring',
        waypoints: towns.map(findTown).map(({ name, lat, lng }, position) => {
          return { id: store.newPartId(), title: name, lat, lng, position };
        }),
        ray: 20,
        vehicule_type: null,
        volume: null,
        min_price: 0,
        date_outward_path: toDate(days?.[0]),
        date_return_path: toDate(days?.[1]),
        outward_path_weekdays: [],
        return_path_weekdays: [],
        created_at: new Date(now - (index + 1) * DAY).toISOString(),
        ...alert,
      });
    }
  },
  cases: [
    [
      'Ponctuel, aller-retour, régulier, autour d’une ville, en pause, expiré, supprimé',
      ['yann', 'routes'],
      ['yann', 'rides-search/false/101'],
    ],
    ['Quatorze alertes actives', ['karim', 'routes']],
    ['Alertes d’un professionnel, en camion', ['sandrine', 'routes']],
    ['Annonces de la carte : groupes, prix, urgentes', ['karim', 'rides-search/false/ ']],
  ],
};
