import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { FieldFrame } from '@/components/fields/FieldFrame';
import { TextFieldIcon } from '@/components/fields/TextFieldIcon';
import {
  TEXT_FIELD_HORIZONTAL_PADDING,
  TEXT_FIELD_VERTICAL_PADDING,
} from '@/components/fields/textFieldConstants';
import type { BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { AnalyticsEventType } from '@/core/analytics';
import { useTranslation } from '@/i18n/useTranslation';
import SearchIcon from '@assets/icons/search.svg';
import { useNavigation } from '@react-navigation/native';
import { logAnalyticsRidesSearch } from '../analytics/logAnalyticsRidesSearch';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { getLocationsSummary } from './getLocationsSummary';

/** Shows where the search goes and opens its criteria. */
export function RidesSearchLocationsField(props: Omit<BoxProps, 'children'>) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesPaper.locationField' });
  const navigation = useNavigation();
  const { mainQueries, filtersQueries, setMainQueries } = useRidesSearchStore((state) => ({
    mainQueries: state.mainQueries,
    filtersQueries: state.filtersQueries,
    setMainQueries: state.setMainQueries,
  }));
  const summary = getLocationsSummary({ mainQueries, t });

  const openCriteria = () => {
    void logAnalyticsRidesSearch(AnalyticsEventType.SearchFiltersShow, [], {
      ...mainQueries,
      ...filtersQueries,
    });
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
    </FieldFrame>
  );
}
