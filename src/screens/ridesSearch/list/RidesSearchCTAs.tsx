import { Button } from '@/components/buttons/Button';
import { FloatingFooter } from '@/components/page/FloatingFooter';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Fade } from '@/components/primitives/Fade';
import { useRaisedFoot } from '@/components/sheets/packageInternals';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { Layer } from '@/platform/layers';
import { getRidesSearchFiltersFormDefaultValues } from '@/queries/ridesSearch/criteria/criteria';
import { MAIN_QUERIES_FORM_DEFAULT_VALUES } from '@/queries/ridesSearch/criteria/locations';
import { useCurrentUserRoles } from '@/session/userRelation';
import MapIcon from '@assets/icons/map.svg';
import ResetIcon from '@assets/icons/reset.svg';
import { StyleSheet } from 'react-native';
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useIsMapCovered } from '../map/useIsMapCovered';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { BOTTOM_MODAL_HANDLE_HEIGHT, useRidesSearchListBottomModalSnapPoints } from './snapPoints';
import { useHaveQueriesChanged } from './useHaveQueriesChanged';

const ICON_SIZE = { startIconWidth: 20, startIconHeight: 20 };

/** The reset button above the collapsed list. */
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

/** How far above its collapsed position the sheet is when the buttons have faded out. */
const MIN_HEIGHT_CTAS_TO_BE_DISPLAY = 100;

interface ListContentCTAsProps {
  /** The distance from the top of the screen's body to the top of the sheet. */
  listBottomModalYPositionSharedValue: SharedValue<number>;
}

/** The reset and map buttons over the expanded list. They fade out while the sheet is dragged down. */
export function ListContentCTAs({ listBottomModalYPositionSharedValue }: ListContentCTAsProps) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'listContent.cta' });
  const canReset = useCanResetQueries();
  const { isListExpanded, setIsListExpanded, queriesPaperHeight } = useRidesSearchStore(
    pick('isListExpanded', 'setIsListExpanded', 'queriesPaperHeight'),
  );
  const { minSnapPoint, maxSnapPoint } = useRidesSearchListBottomModalSnapPoints();
  const highest = queriesPaperHeight - BOTTOM_MODAL_HANDLE_HEIGHT;
  const lowest = highest + maxSnapPoint - minSnapPoint;
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(
      listBottomModalYPositionSharedValue.get(),
      [highest, lowest - MIN_HEIGHT_CTAS_TO_BE_DISPLAY],
      [1, 0],
      Extrapolation.CLAMP,
    ),
  }));
  return (
    <AnimatedBox pointerEvents="box-none" style={[StyleSheet.absoluteFill, useRaisedFoot(), fade]}>
      <Layer isCovered={!isListExpanded} pointerEvents="box-none" style={{ flex: 1 }}>
        <FloatingFooter
          pointerEvents="box-none"
          flexDirection="row"
          flexWrap="wrap"
          justifyContent="center"
          columnGap="m"
          rowGap="s"
          paddingBottom="s"
        >
          {canReset && <ResetQueriesButton />}
          <Button
            variant="containedShadowed"
            paddingHorizontal="m"
            startIcon={MapIcon}
            {...ICON_SIZE}
            onPress={() => setIsListExpanded(false)}
          >
            {t('mapButton')}
          </Button>
        </FloatingFooter>
      </Layer>
    </AnimatedBox>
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
    <Button
      variant="shadowed"
      color="tertiary"
      paddingHorizontal="m"
      startIcon={ResetIcon}
      {...ICON_SIZE}
      onPress={reset}
    >
      {t('buttonLabel')}
    </Button>
  );
}
