import type { RouteState } from '@/api/enumerations/routes';
import type { Route } from '@/api/records/route';
import { Card, type CardProps } from '@/components/cards/Card';
import { Chip } from '@/components/chips/Chip';
import { ICON_ROW_ICON_DIMENSIONS } from '@/components/lists/IconRow';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import type { ColorRole } from '@/components/theme/colors';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { RouteRows } from './RouteRows';
import { getRouteTitle } from './routeTexts';

interface RoutesItemProps extends Omit<CardProps, 'children'> {
  route: Route;
  /** Also shows the state, price and days, which only the owner may see, and leaves room for `RoutesItemHandle`. */
  isPrivate?: boolean;
}

/** The card of a saved route. */
export function RoutesItem({ route, isPrivate = false, ...props }: RoutesItemProps) {
  const { t } = useTranslation('routes');
  return (
    <Card variant="outlined" color="secondary" gap="s" {...props}>
      <Text
        variant="heading3"
        fontFamily="bold"
        color="highlighted"
        marginRight={isPrivate ? 'l' : undefined}
      >
        {getRouteTitle({ route, t })}
      </Text>
      {(isPrivate || route.matching_rides_count > 0) && (
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s">
          {isPrivate && <RouteStateIndicator state={route.state} />}
          {route.matching_rides_count > 0 && <MatchingRidesCountSticker count={route.matching_rides_count} />}
        </Box>
      )}
      <RouteRows route={route} isPrivate={isPrivate} />
    </Card>
  );
}

const ROUTE_STATE_INDICATOR_BUBBLE_DIMENSIONS = 8;

const ROUTE_STATES_DATA = {
  active: { color: 'statusOnline', label: 'active' },
  on_hold: { color: 'statusPending', label: 'onHold' },
  expired: { color: 'statusDone', label: 'expired' },
  deleted: { color: 'statusDone', label: 'deleted' },
} as const satisfies Record<RouteState, { color: ColorRole; label: string }>;

function RouteStateIndicator({ state }: { state: RouteState }) {
  const { t } = useTranslation('routes', { keyPrefix: 'states' });
  // Show nothing for a state that the app does not know, which a newer server may send.
  const look = ROUTE_STATES_DATA[state];
  if (!look) return null;
  return (
    <Box flexDirection="row" alignItems="center">
      <Box width={ICON_ROW_ICON_DIMENSIONS} alignItems="center" marginRight="s">
        <Box
          width={ROUTE_STATE_INDICATOR_BUBBLE_DIMENSIONS}
          height={ROUTE_STATE_INDICATOR_BUBBLE_DIMENSIONS}
          borderRadius="xs"
          backgroundColor={look.color}
        />
      </Box>
      <Text color="highlighted">{t(look.label)}</Text>
    </Box>
  );
}

function MatchingRidesCountSticker({ count }: { count: number }) {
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
