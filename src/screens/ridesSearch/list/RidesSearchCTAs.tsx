import { Button } from '@/components/buttons/Button';
import { Box } from '@/components/primitives/Box';
import { Fade } from '@/components/primitives/Fade';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { getRidesSearchFiltersFormDefaultValues } from '@/queries/ridesSearch/criteria/criteria';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES } from '@/queries/ridesSearch/criteria/locations';
import { useCurrentUserRoles } from '@/session/userRelation';
import MapIcon from '@assets/icons/map.svg';
import ResetIcon from '@assets/icons/reset.svg';
import { useIsMapCovered } from '../map/useIsMapCovered';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { useRidesSearchListBottomModalSnapPoints } from './snapPoints';
import { useHaveQueriesChanged } from './useHaveQueriesChanged';

/** Above the closed list: the way back to all rides. */
export function RidesSearchCTAs() {
  const { spacing } = useTheme();
  const { minSnapPoint } = useRidesSearchListBottomModalSnapPoints();
  const canReset = useCanResetQueries();
  const isMapCovered = useIsMapCovered();
  return (
    <Fade
      isShown={canReset && !isMapCovered}
      pointerEvents="box-none"
      position="absolute"
      left={0}
      right={0}
      bottom={minSnapPoint + spacing.m}
      alignItems="center"
    >
      <ResetQueriesButton />
    </Fade>
  );
}

/** Over the end of the open list: the same, and the way back to the map. */
export function ListContentCTAs() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'listContent.cta' });
  const { spacing } = useTheme();
  const canReset = useCanResetQueries();
  const { isListExpanded, setIsListExpanded } = useRidesSearchStore(
    pick('isListExpanded', 'setIsListExpanded'),
  );
  return (
    <Fade
      isShown={isListExpanded}
      pointerEvents="box-none"
      position="absolute"
      left={0}
      right={0}
      bottom={spacing.s}
      alignItems="center"
    >
      <Box flexDirection="row" gap="s">
        {canReset && <ResetQueriesButton />}
        <Button
          variant="containedShadowed"
          paddingHorizontal="m"
          startIcon={MapIcon}
          onPress={() => setIsListExpanded(false)}
        >
          {t('mapButton')}
        </Button>
      </Box>
    </Fade>
  );
}

function useCanResetQueries(): boolean {
  const haveQueriesChanged = useHaveQueriesChanged();
  const canSearchElsewhere = useRidesSearchStore(
    ({ searchType, focusedRideInfos }) => searchType === 'rides' && focusedRideInfos === null,
  );
  return haveQueriesChanged && canSearchElsewhere;
}

function ResetQueriesButton() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'resetQueries' });
  const { role } = useCurrentUserRoles();
  const { setMainQueries, setFiltersQueries } = useRidesSearchStore(
    pick('setMainQueries', 'setFiltersQueries'),
  );
  const reset = () => {
    setMainQueries(MAIN_QUERIES_FORM_DEFAULT_VALUES);
    setFiltersQueries(getRidesSearchFiltersFormDefaultValues(role));
  };
  return (
    <Button variant="shadowed" color="tertiary" paddingHorizontal="m" startIcon={ResetIcon} onPress={reset}>
      {t('buttonLabel')}
    </Button>
  );
}
