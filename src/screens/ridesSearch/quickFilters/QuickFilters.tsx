import { FiltersRow } from '@/components/lists/FiltersRow';
import { useToast } from '@/components/toast/useToast';
import { useTranslation } from '@/i18n/useTranslation';
import { type QuickFilter, QuickFilters as IDS } from '@/queries/ridesSearch/criteria/quickFilters';
import { getCurrentLocation } from '@/screens/places/getCurrentLocation';
import { useCurrentUserRoles } from '@/session/userRelation';
import ForProsIcon from '@assets/icons/briefcase.svg';
import ForProsSelectedIcon from '@assets/icons/briefcase-selected.svg';
import PrepaidIcon from '@assets/icons/instant-booking.svg';
import PrepaidSelectedIcon from '@assets/icons/instant-booking-selected.svg';
import AroundUserIcon from '@assets/icons/locate.svg';
import AroundUserSelectedIcon from '@assets/icons/locate-selected.svg';
import SeeAllIcon from '@assets/icons/see-all.svg';
import SeeAllSelectedIcon from '@assets/icons/see-all-selected.svg';
import UrgentIcon from '@assets/icons/urgent.svg';
import UrgentSelectedIcon from '@assets/icons/urgent-selected.svg';
import { type ComponentType, useState } from 'react';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { BaseQuickFilter, type QuickFilterIcons } from './BaseQuickFilter';
import { UserRoutesQuickFilter } from './UserRoutesQuickFilter';

/** The icons of each quick filter, or a component for filters that need more than one press. */
const QUICK_FILTERS_DATA: Record<QuickFilter, QuickFilterIcons | { component: ComponentType }> = {
  seeAll: { icon: SeeAllIcon, iconSelected: SeeAllSelectedIcon },
  userRoutes: { component: UserRoutesQuickFilter },
  urgent: { icon: UrgentIcon, iconSelected: UrgentSelectedIcon },
  aroundUser: { component: AroundUserQuickFilter },
  prePaid: { icon: PrepaidIcon, iconSelected: PrepaidSelectedIcon },
  forPros: { icon: ForProsIcon, iconSelected: ForProsSelectedIcon },
};

/** Buttons that narrow the search with one press. */
export function QuickFilters() {
  const { role } = useCurrentUserRoles();
  const { searchType, selectedId } = useRidesSearchStore((state) => ({
    searchType: state.searchType,
    selectedId: state.selectedQuickFilter.id,
  }));
  const hidden: QuickFilter[] = [
    ...(role === 'company_owner' ? [] : (['forPros'] as const)),
    ...(searchType === 'routeRides' ? (['aroundUser', 'userRoutes'] as const) : []),
  ];
  return (
    <FiltersRow
      filters={Object.values(IDS)
        .filter((id) => !hidden.includes(id))
        .map((id) => ({ id }))}
      selectedId={selectedId}
      renderFilter={({ id }) => <QuickFilterChip id={id} />}
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}
    />
  );
}

function QuickFilterChip({ id }: { id: QuickFilter }) {
  const selectQuickFilter = useRidesSearchStore((state) => state.selectQuickFilter);
  const data = QUICK_FILTERS_DATA[id];
  if ('component' in data) return <data.component />;
  return <BaseQuickFilter id={id} {...data} onPress={() => selectQuickFilter({ id })} />;
}

function AroundUserQuickFilter() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { selectQuickFilter, getSearch } = useRidesSearchStore(pick('selectQuickFilter', 'getSearch'));
  const [isLoading, setIsLoading] = useState(false);

  const searchAroundUser = async () => {
    const { mainQueries, selectedQuickFilter } = getSearch();
    setIsLoading(true);
    const location = await getCurrentLocation({ t, showToast });
    setIsLoading(false);
    if (!location) return;
    const search = getSearch();
    // Reading the position takes time: keep what the user has chosen since.
    if (search.mainQueries !== mainQueries || search.selectedQuickFilter !== selectedQuickFilter) return;
    const { latitude, longitude } = location.coords;
    selectQuickFilter({ id: 'aroundUser', userLocation: { latitude, longitude } });
  };

  return (
    <BaseQuickFilter
      id="aroundUser"
      icon={AroundUserIcon}
      iconSelected={AroundUserSelectedIcon}
      isLoading={isLoading}
      onPress={searchAroundUser}
    />
  );
}
