import { transformPriceToFormattedPrice } from '@/api/money';
import type { Route } from '@/api/records/route';
import { IconRow, type IconRowProps } from '@/components/lists/IconRow';
import { Text } from '@/components/primitives/Text';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { getRouteFormattedLocation } from '@/screens/ridesSearch/savedRoute/getRouteFormattedLocation';
import CalendarIcon from '@assets/icons/calendar.svg';
import EuroIcon from '@assets/icons/euro.svg';
import PlaceIcon from '@assets/icons/map-pin.svg';
import VehicleIcon from '@assets/icons/truck.svg';
import { getRouteTimes, getRouteVehicleTranslation } from './routeTexts';

interface RouteRowProps extends Omit<IconRowProps, 'icon' | 'children'> {
  route: Route;
}

interface RouteRowsProps {
  route: Route;
  /** Also shows the minimum price and the days, which only the owner may see. */
  isPrivate?: boolean;
}

/** The criteria of an alert, one per row. */
export function RouteRows({ route, isPrivate = false }: RouteRowsProps) {
  return (
    <>
      <RouteLocationRow route={route} />
      <RouteVehicleAndVolumeRow route={route} />
      {isPrivate && <RoutePrice route={route} />}
      {isPrivate && !route.around && <RouteTimeRow route={route} />}
    </>
  );
}

/** The places of the route, the number of waypoints and the radius. */
function RouteLocationRow({ route, ...props }: RouteRowProps) {
  const { t } = useTranslation('routes', { keyPrefix: 'routesItem.location' });
  const stopsCount = route.waypoints.length - 2;
  return (
    <TextsRow
      icon={PlaceIcon}
      texts={[
        [getRouteFormattedLocation(route, t), stopsCount > 0 && t('withWaypoints', { count: stopsCount })]
          .filter(Boolean)
          .join(' '),
        ...(route.ray > 0 ? [t('aroundLocationRadius', { radius: route.ray })] : []),
      ]}
      {...props}
    />
  );
}

function RouteVehicleAndVolumeRow({ route, ...props }: RouteRowProps) {
  const { t } = useTranslation('routes');
  const { volume, vehicule_type: vehicle } = route;
  const texts = [
    getRouteVehicleTranslation({ vehicle, t }),
    ...(volume && volume > 1 ? [t('routesItem.vehicleAndVolume.volume', { volume })] : []),
  ];
  return <TextsRow icon={VehicleIcon} texts={[texts.join(' - ')]} {...props} />;
}

function RoutePrice({ route, ...props }: RouteRowProps) {
  const { t } = useTranslation('routes', { keyPrefix: 'routesItem.minimumPrice' });
  if (!route.min_price) return null;
  const minPrice = transformPriceToFormattedPrice(route.min_price);
  return <TextsRow icon={EuroIcon} texts={[t('label', { minPrice })]} {...props} />;
}

function RouteTimeRow({ route, ...props }: RouteRowProps) {
  const { t } = useTranslation('routes');
  const texts = getRouteTimes({ route, t });
  return texts.length > 0 ? <TextsRow icon={CalendarIcon} texts={texts} {...props} /> : null;
}

function TextsRow({ texts, ...props }: Omit<IconRowProps, 'children'> & { texts: string[] }) {
  return (
    <IconRow {...props}>
      <Box gap="xs">
        {texts.map((text) => (
          <Text key={text} color="highlighted">
            {text}
          </Text>
        ))}
      </Box>
    </IconRow>
  );
}
