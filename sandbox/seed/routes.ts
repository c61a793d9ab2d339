import type { RouteRecord, Waypoint } from '../store/records';
import type { Store } from '../store/store';
import { findTown, type Town, TOWNS } from '../tables/towns';

const CARRIER_ID = 2;
const DAY = 24 * 3600 * 1000;
const EVERY_DAY = [0, 1, 2, 3, 4, 5, 6];

/** The alerts of the main carrier, latest first. */
export function seedRoutes(store: Store): void {
  const now = store.clock.now().getTime();
  const [paris, ...others] = TOWNS;
  if (!paris) return;
  const fromParis = (town: Town) => ({ towns: [paris, town], vehicule_type: 'utility', volume: 2 });
  const routes: (Partial<RouteRecord> & { towns: Town[] })[] = [
    {
      towns: ['Ajaccio', 'Toulon', 'Aix-en-Provence', 'Marseille'].map(findTown),
      vehicule_type: 'bus',
      outward_path_weekdays: [0, 2],
      return_path_weekdays: [5],
      min_price: 1550,
      volume: 0.05,
    },
    ...others.slice(0, 13).map(fromParis),
    { ...fromParis(findTown('Rouen')), state: 'on_hold' },
    {
      ...fromParis(findTown('Amiens')),
      state: 'expired',
      kind: 'ponctual',
      date_outward_path: new Date(now - 10 * DAY).toISOString(),
      outward_path_weekdays: [],
    },
    { ...fromParis(findTown('Tours')), state: 'deleted' },
  ];
  for (const [index, { towns, ...route }] of routes.entries()) {
    store.routes.add({
      user_id: CARRIER_ID,
      state: 'active',
      kind: 'recurring',
      waypoints: towns.map((town, position) => createWaypoint(store, town, position)),
      ray: 20,
      vehicule_type: null,
      volume: null,
      min_price: 0,
      date_outward_path: null,
      date_return_path: null,
      outward_path_weekdays: EVERY_DAY,
      return_path_weekdays: [],
      created_at: new Date(now - (index + 1) * DAY).toISOString(),
      ...route,
    });
  }
}

function createWaypoint(store: Store, { name, lat, lng }: Town, position: number): Waypoint {
  return { id: store.newPartId(), title: name, lat, lng, position };
}
