import type { ProVehicle, RouteKind, Vehicle } from '@/api/enumerations/routes';
import type { Route } from '@/api/records/route';
import type { Texts, WithTranslation } from '@/i18n/types';
import { weekDays } from '@/screens/ridesSearch/queriesModal/filters/weekDays';

type RouteArguments<Field extends keyof Route> = { route: Pick<Route, Field> } & WithTranslation<'routes'>;

const VEHICLE_KEYS: Record<Vehicle | ProVehicle, keyof Texts['routes']['commons']['vehicles']> = {
  bus: 'bus',
  train: 'train',
  moto: 'bike',
  small_trunk: 'carSmallTrunk',
  big_trunk: 'carBigTrunk',
  break: 'break',
  utility: 'utility',
  truck_3: 'truck3',
  truck_5: 'truck5',
  truck_8: 'truck8',
  truck_10: 'truck10',
  truck_12: 'truck12',
  truck_14: 'truck14',
  truck_20: 'truck20',
  truck_30: 'truck30',
  truck_40: 'truck40',
};

export function getRouteVehicleTranslation({
  vehicle,
  t,
}: { vehicle: Route['vehicule_type'] } & WithTranslation<'routes'>): string {
  const key = vehicle && VEHICLE_KEYS[vehicle];
  return key ? t(`commons.vehicles.${key}`) : t('unknown', { ns: 'commons' });
}

/** Returns the title of a saved route, such as "Les lundis et vendredis - Bus". */
export function getRouteTitle({ route, t }: RouteArguments<WhenField | 'vehicule_type'>): string {
  const time = getRouteFormattedTimeForKind({ route, t, kind: 'outward' });
  const vehicle = route.vehicule_type && getRouteVehicleTranslation({ vehicle: route.vehicule_type, t });
  // A non-breaking space keeps the dash on the first line.
  return [time, vehicle].filter(Boolean).join('\u00a0- ');
}

type WhenField =
  'kind' | 'date_outward_path' | 'date_return_path' | 'outward_path_weekdays' | 'return_path_weekdays';

/** Describes when the route is travelled in one direction. Returns an empty text when that is unknown. */
function getRouteFormattedTimeForKind({
  route,
  kind,
  t,
}: RouteArguments<WhenField> & { kind: 'outward' | 'return' }): string {
  if (isPunctual(route.kind)) {
    const date = route[`date_${kind}_path`];
    return date ? t('routesItem.time.punctual', { date: new Date(date) }) : '';
  }

  const days = [...new Set(route[`${kind}_path_weekdays`])]
    .sort((one, other) => one - other)
    .map(getPluralDay);
  const lastFormattedWeekDay = days.at(-1);
  if (!lastFormattedWeekDay) return '';
  if (days.length === weekDays.length) return t('routesItem.time.everyday');
  if (days.length === 1) return t('routesItem.time.specificWeekDay', { formattedDay: lastFormattedWeekDay });
  const joinedFormattedWeekDays = days.slice(0, -1).join(', ');
  return t('routesItem.time.someWeekDays', { joinedFormattedWeekDays, lastFormattedWeekDay });
}

/** Returns the lines that say when the route is travelled: its dates, or its days in each direction. */
export function getRouteTimes({ route, t }: RouteArguments<WhenField>): string[] {
  if (isPunctual(route.kind)) {
    const dates = [route.date_outward_path, route.date_return_path].filter((date) => date !== null);
    return [dates.map((date) => t('routesItem.time.formatted', { date: new Date(date) })).join(' - ')];
  }
  const { outward_path_weekdays: outwardDays, return_path_weekdays: returnDays } = route;
  return [
    ...(outwardDays?.length ? [`${t('routesItem.time.outward')} ${getFormattedDays(outwardDays, t)}`] : []),
    ...(returnDays?.length ? [`${t('routesItem.time.return')} ${getFormattedDays(returnDays, t)}`] : []),
  ];
}

/** Returns the days in short, such as "Lu / Me", or a single day in full. */
function getFormattedDays(days: number[], t: WithTranslation<'routes'>['t']): string {
  const [day] = days;
  return days.length === 1 && day !== undefined
    ? t('routesItem.time.specificWeekDay', { formattedDay: getPluralDay(day) })
    : days.map((index) => weekDays[index]?.shorten.slice(0, 2)).join(' / ');
}

function getPluralDay(day: number): string {
  return `${weekDays[day]?.full}s`;
}

function isPunctual(kind: RouteKind): boolean {
  return kind === 'ponctual';
}
