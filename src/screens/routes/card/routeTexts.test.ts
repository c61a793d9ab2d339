import type { Route } from '@/api/records/route';
import '@/i18n/signedInTexts';
import { getTranslate } from '@/i18n/translate';
import { getRouteTimes, getRouteTitle } from './routeTexts';

const t = getTranslate('routes', '');
const recurring = { kind: 'recurring', vehicule_type: null, date_outward_path: null, date_return_path: null };
const once = { ...recurring, kind: 'ponctual', date_outward_path: '2026-12-17T12:00:00Z' };

test.each([
  [{ ...once, vehicule_type: 'bus' }, 'Le jeudi 17 décembre 2026 - Bus', ['17 décembre']],
  [
    { ...once, date_return_path: '2026-12-19T12:00:00Z' },
    'Le jeudi 17 décembre 2026',
    ['17 décembre - 19 décembre'],
  ],
  [
    { ...recurring, outward_path_weekdays: [4, 0, 2, 0] },
    'Les lundis, mercredis et vendredis',
    ['Aller : Ve / Lu / Me / Lu'],
  ],
  [
    { ...recurring, outward_path_weekdays: [4], return_path_weekdays: [5, 6], vehicule_type: 'truck_12' },
    'Tous les vendredis - Camion 12 m³',
    ['Aller : Tous les vendredis', 'Retour : Sa / Di'],
  ],
  [
    { ...recurring, outward_path_weekdays: [0, 1, 2, 3, 4, 5, 6] },
    'Tous les jours',
    ['Aller : Lu / Ma / Me / Je / Ve / Sa / Di'],
  ],
  [{ ...recurring, outward_path_weekdays: null, vehicule_type: 'spaceship' }, 'Inconnu', []],
])('%# when a route is taken', (fields, title, times) => {
  const route = fields as Route;
  expect(getRouteTitle({ route, t }).replace(/\s+/g, ' ')).toBe(title);
  expect(getRouteTimes({ route, t })).toEqual(times);
});
