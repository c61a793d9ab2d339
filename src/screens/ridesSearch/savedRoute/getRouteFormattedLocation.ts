import type { Route } from '@/api/records/route';
import type { TranslateWithin } from '@/i18n/types';

type TranslateOnCard = TranslateWithin<'routes', 'routesItem.location'>;
type TranslateInSearch = TranslateWithin<'ridesSearch', 'queriesPaper.route'>;

export function getRouteFormattedLocation(
  { around, waypoints }: Route,
  translate: TranslateOnCard | TranslateInSearch,
): string {
  // The cast is safe, because both namespaces have these texts. TypeScript cannot call a union of the two functions.
  const t = translate as TranslateOnCard;
  const fromAddress = waypoints[0]?.title ?? '';
  const toAddress = waypoints.at(-1)?.title ?? '';
  return around ? t('aroundLocation', { address: fromAddress }) : t('onRoute', { fromAddress, toAddress });
}
