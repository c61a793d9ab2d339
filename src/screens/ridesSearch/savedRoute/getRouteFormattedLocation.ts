import type { Route } from '@/api/records/route';

/** The texts that any namespace has for it. */
interface RouteLocationTexts {
  (key: 'aroundLocation', values: { address: string }): string;
  (key: 'onRoute', values: { fromAddress: string; toAddress: string }): string;
}

export function getRouteFormattedLocation({ around, waypoints }: Route, t: RouteLocationTexts): string {
  const fromAddress = waypoints[0]?.title ?? '';
  return around
    ? t('aroundLocation', { address: fromAddress })
    : t('onRoute', { fromAddress, toAddress: waypoints.at(-1)?.title ?? '' });
}
