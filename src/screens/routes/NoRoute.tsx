import { Button } from '@/components/buttons/Button';
import { GoToSearchButton } from '@/components/navigation/GoToSearchButton';
import { useGoToTab } from '@/components/navigation/useGoToTab';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { FREQUENCY_FIELDS_DEFAULT_VALUES } from '@/queries/ridesSearch/criteria/frequency';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES } from '@/queries/ridesSearch/criteria/locations';
import { MODE_OF_TRANSPORT_FIELDS_DEFAULT_VALUES } from '@/queries/ridesSearch/criteria/modeOfTransport';
import { useCurrentGeocodedLocation } from '@/screens/places/useCurrentGeocodedLocation';
import { useCurrentUserRoles } from '@/session/userRelation';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { CreateAlertButton } from './creation/CreateAlertButton';
import { CreateNewRoutePressable } from './creation/CreateNewRoutePressable';

const RIDES_WITH_PRICE_SUPERIOR_TO_100_PARAMS = {
  filtersQueries: {
    ...MODE_OF_TRANSPORT_FIELDS_DEFAULT_VALUES,
    ...FREQUENCY_FIELDS_DEFAULT_VALUES,
    minimumAskingPrice: 100,
  },
};

/** Shown to carriers without alerts: buttons that create an alert or open the search. */
export function NoRoute() {
  const { t } = useTranslation('routes', { keyPrefix: 'empty' });
  const { role } = useCurrentUserRoles();
  return (
    <Box paddingHorizontal="m" paddingTop="m" gap="s">
      <Text textAlign="center" marginBottom="s">
        {t('noResult')}
      </Text>
      <CreateNewRoutePressable>
        {({ onPress, isLoading }) => (
          <CreateAlertButton color="secondary" loading={isLoading} onPress={onPress} />
        )}
      </CreateNewRoutePressable>
      <GoToSearchButton variant="text" color="primary" />
      <GoToSearchAroundMeButton />
      {role === 'company_owner' && (
        <GoToSearchButton variant="text" color="primary" params={RIDES_WITH_PRICE_SUPERIOR_TO_100_PARAMS}>
          {t('seeRidesWithPriceMoreThan100')}
        </GoToSearchButton>
      )}
    </Box>
  );
}

function GoToSearchAroundMeButton() {
  const { t } = useTranslation('routes', { keyPrefix: 'empty' });
  const navigation = useNavigation();
  const goToTab = useGoToTab();
  const { currentGeocodedLocation, requestCurrentGeocodedLocation, isLoading } = useCurrentGeocodedLocation();

  const search = useEffectEvent(() => {
    // Do not navigate if the user has opened another screen before the place was found.
    if (!currentGeocodedLocation || !navigation.isFocused()) return;
    const mainQueries = {
      ...MAIN_QUERIES_FORM_DEFAULT_VALUES,
      locationType: 'aroundLocation' as const,
      fromLocation: currentGeocodedLocation,
    };
    goToTab({ screen: 'RidesSearch', params: { mainQueries } });
  });
  useEffect(() => search(), [currentGeocodedLocation]);

  return (
    <Button
      variant="text"
      color="primary"
      loading={isLoading}
      onPress={() => requestCurrentGeocodedLocation()}
    >
      {t('seeRidesAroundMe')}
    </Button>
  );
}
