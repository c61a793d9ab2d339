import type { Route } from '@/api/records/route';
import { Card, type CardProps } from '@/components/cards/Card';
import { Chip } from '@/components/chips/Chip';
import { Text } from '@/components/primitives/Text';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { RouteLocationRow, RouteVehicleAndVolumeRow } from './RouteRows';
import { getRouteTitle } from './routeTexts';

interface RoutesItemProps extends Omit<CardProps, 'children'> {
  route: Route;
}

/** A way that a carrier takes, as others see it. */
export function RoutesItem({ route, ...props }: RoutesItemProps) {
  const { t } = useTranslation('routes');
  return (
    <Card variant="outlined" color="secondary" gap="s" {...props}>
      <Text variant="heading3" fontFamily="bold" color="highlighted">
        {getRouteTitle({ route, t })}
      </Text>
      {route.matching_rides_count > 0 && <MatchingRidesCountSticker count={route.matching_rides_count} />}
      <RouteLocationRow route={route} />
      <RouteVehicleAndVolumeRow route={route} />
    </Card>
  );
}

export function MatchingRidesCountSticker({ count }: { count: number }) {
  const { t } = useTranslation('routes', { keyPrefix: 'routesItem.matchingRidesCountSticker' });
  return (
    <Chip color="default" alignSelf="flex-start">
      {({ contentColor }) => (
        <Text customColor={contentColor}>
          <RichText
            t={t}
            i18nKey="label"
            count={count}
            components={{ Highlighted: <Text fontFamily="bold" /> }}
          />
        </Text>
      )}
    </Chip>
  );
}
