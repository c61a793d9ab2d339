import { SearchField } from '@/components/fields/SearchField';
import { FiltersList } from '@/components/lists/FiltersList';
import { Box } from '@/components/primitives/Box';
import { useTranslation } from '@/i18n/useTranslation';
import { getFiltersCounts } from './rules/filters';
import {
  type SearchableRidesFilter,
  useSearchableUserRelatedRides,
} from './SearchableUserRelatedRidesContext';

/** The search field and the filters above the list. */
export function SearchableRidesListHeader() {
  return (
    <Box marginTop="s" marginBottom="l">
      <RidesSearchField />
      <RidesFiltersList />
    </Box>
  );
}

function RidesSearchField() {
  const { t } = useTranslation('rides', {
    keyPrefix: 'userRelatedRides.searchableUserRelatedRides.header.queryField',
  });
  const { queryInput, setQueryInput } = useSearchableUserRelatedRides();
  return (
    <SearchField
      value={queryInput}
      onChange={setQueryInput}
      placeholder={t('placeholder')}
      marginHorizontal="m"
      marginBottom="sToM"
    />
  );
}

function RidesFiltersList() {
  const { t } = useTranslation('rides', { keyPrefix: 'userRelatedRides.searchableUserRelatedRides' });
  const { userRelationToSearchableRides, selectedFilter, setSelectedFilter, summaryQuery } =
    useSearchableUserRelatedRides();
  const texts = userRelationToSearchableRides === 'owner' ? 'rideOwner' : 'rider';
  const counts = getFiltersCounts({ userRelationToSearchableRides, summary: summaryQuery.data });

  return (
    <FiltersList
      filters={Object.fromEntries(
        counts.map(({ filter, count }) => [filter, { label: t(`${texts}.filters.${filter}`), count }]),
      )}
      selectedFilter={selectedFilter ?? ''}
      onChange={(filter) => setSelectedFilter(filter as SearchableRidesFilter)}
      itemColors={{ selected: 'defaultContrasted', default: 'discreet' }}
    />
  );
}
