/*
 * Draws the field that sums up the places of the search, with a button for the filters at its end.
 * Both parts read the criteria from the store and open a modal, handing it the current values and
 * the store's setter as onChange. What the modal passes to that setter lands in the store, which
 * renders the summary and the dot on the button anew.
 */
import type { GeocodedFeature } from '@/api/records/geocodedFeature';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { FieldFrame } from '@/components/fields/FieldFrame';
import {
  TEXT_FIELD_HORIZONTAL_PADDING,
  TEXT_FIELD_VERTICAL_PADDING,
} from '@/components/fields/textFieldConstants';
import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { AnalyticsEventType } from '@/core/analytics';
import type { TranslateWithin } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import { getCityFromFeature, getCountryFromFeature } from '@/queries/places/placeParts';
import type { MainQueries } from '@/queries/ridesSearch/criteria/locations';
import { useCurrentUserRoles } from '@/session/userRelation';
import { getPlaceName } from '@/screens/places/getPlaceName';
import FiltersIcon from '@assets/icons/filters.svg';
import SearchIcon from '@assets/icons/search.svg';
import { useNavigation } from '@react-navigation/native';
import { logAnalyticsRidesSearch } from '../logAnalyticsRidesSearch';
import { getHasFiltersQueriesChanged } from '../queriesChanges';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';

/** Shows the places of the search. A press opens the search criteria. */
export function RidesSearchLocationsField(props: Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesPaper.locationField' });
  const navigation = useNavigation();
  const { mainQueries, filtersQueries, setMainQueries } = useRidesSearchStore(
    pick('mainQueries', 'filtersQueries', 'setMainQueries'),
  );
  // The empty text for an incomplete search is falsy, which makes the field below fall back to its
  // placeholder and the default colour.
  const summary = getLocationsSummary({ mainQueries, t });

  // `void` leaves the logging to run by itself, so the modal opens without waiting for it.
  const openCriteria = () => {
    void logAnalyticsRidesSearch(AnalyticsEventType.SearchFiltersShow, [], {
      ...mainQueries,
      ...filtersQueries,
    });
    // The modal receives the criteria as they were at the press. Its changes come back through
    // onChange.
    navigation.navigate('RidesSearchMainQueriesModal', {
      mainQueries,
      filtersQueries,
      onChange: setMainQueries,
    });
  };

  return (
    <FieldFrame {...props}>
      <PressableHighlight
        flex={1}
        flexDirection="row"
        alignItems="center"
        paddingHorizontal={TEXT_FIELD_HORIZONTAL_PADDING}
        paddingVertical={TEXT_FIELD_VERTICAL_PADDING}
        onPress={openCriteria}
      >
        <TextFieldIcon icon={SearchIcon} marginRight="s" />
        <Text flex={1} numberOfLines={1} color={summary ? 'highlighted' : undefined}>
          {summary || t('placeholder')}
        </Text>
      </PressableHighlight>
      <OpenFiltersButton />
    </FieldFrame>
  );
}

/**
 * The border is drawn inside this size: 11 points less 2 on either side leave a coloured dot of 7.
 * The border has the colour of the background, which sets the dot apart from the icon.
 */
const FILTERS_NOTIFICATION_BUBBLE_SIZE = 11;

/** The button that opens the filters. A dot on it means that filters are set. */
function OpenFiltersButton() {
  // The role is needed for the dot, because the default filters differ by role: a minimum price of
  // 60 is where a company owner starts, but a choice for a customer.
  const navigation = useNavigation();
  const { role } = useCurrentUserRoles();
  const { mainQueries, filtersQueries, setFiltersQueries } = useRidesSearchStore(
    pick('mainQueries', 'filtersQueries', 'setFiltersQueries'),
  );
  return (
    <PressableHighlight
      aria-label={ACCESSIBILITY_NAMES.filters}
      alignItems="center"
      justifyContent="center"
      alignSelf="stretch"
      width={44}
      onPress={() =>
        navigation.navigate('RidesSearchFiltersQueriesModal', {
          filtersQueries,
          mainQueries,
          onChange: setFiltersQueries,
        })
      }
    >
      <SvgIcon icon={FiltersIcon} color="primary" />
      {getHasFiltersQueriesChanged({ role, filtersQueries }) && (
        <Box
          testID="filters-notification"
          position="absolute"
          top={6}
          right={6}
          width={FILTERS_NOTIFICATION_BUBBLE_SIZE}
          height={FILTERS_NOTIFICATION_BUBBLE_SIZE}
          borderRadius="s"
          borderWidth={2}
          borderColor="background"
          backgroundColor="primary"
        />
      )}
    </PressableHighlight>
  );
}

/**
 * `t` is bound to the texts of this field, so the keys used below are relative to that prefix.
 */
interface SummaryArguments {
  mainQueries?: MainQueries;
  t: TranslateWithin<'ridesSearch', 'queriesPaper.locationField'>;
}

/** Returns the places of the search in one line, or an empty text while a place is missing. */
function getLocationsSummary({ mainQueries, t }: SummaryArguments): string {
  // Without criteria all three are undefined, neither case below applies, and the result is empty.
  const { locationType, fromLocation, toLocation } = mainQueries ?? {};
  // A place with both a city and a country is shortened to the two, such as 'Lyon, France'. If
  // either is missing, or the place is the current location, getPlaceName supplies the name.
  const getShortName = (place: GeocodedFeature) => {
    const parts = [getCityFromFeature(place), getCountryFromFeature(place)];
    return !place.isCurrentLocation && parts.every(Boolean) ? parts.join(', ') : getPlaceName(place, { t });
  };

  // A search around a place needs just its centre; a destination left over from a search on a
  // route is ignored.
  if (locationType === 'aroundLocation' && fromLocation) {
    return t('aroundLocationFieldValue', { formattedLocation: getShortName(fromLocation) });
  }
  // Lyon and Paris give 'Lyon, France → Paris, France'. With Lyon alone the text stays empty, so
  // the placeholder shows until both ends are chosen. Waypoints don't appear in the summary.
  if (locationType === 'onRoute' && fromLocation && toLocation) {
    return `${getShortName(fromLocation)} → ${getShortName(toLocation)}`;
  }
  return '';
}
