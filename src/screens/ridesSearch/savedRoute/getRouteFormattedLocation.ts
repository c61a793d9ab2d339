import type { Route } from '@/api/records/route';
import type { Translate } from '@/i18n/types';

export function getRouteFormattedLocation({ around, waypoints }: Route, t: Translate): string {
  const fromAddress = waypoints[0]?.title ?? '';
  const toAddress = waypoints.at(-1)?.title ?? '';
  return around
    ? t('routesItem.location.aroundLocation', { ns: 'routes', address: fromAddress })
    : t('routesItem.location.onRoute', { ns: 'routes', fromAddress, toAddress });
}
