import type { Route } from '@/api/records/route';
import type { TranslateWithin } from '@/i18n/types';

type TranslateOnCard = TranslateWithin<'routes', 'routesItem.location'>;
type TranslateInSearch = TranslateWithin<'ridesSearch', 'queriesPaper.route'>;

export function getRouteFormattedLocation(
  { around, waypoints }: Route,
  translate: TranslateOnCard | TranslateInSearch,
): string {
  // The compiler calls neither of two, though both know these texts.
  const t = translate as TranslateOnCard;
  const fromAddress = waypoints[0]?.title ?? '';
  const toAddress = waypoints.at(-1)?.title ?? '';
  return around ? t('aroundLocation', { address: fromAddress }) : t('onRoute', { fromAddress, toAddress });
}
