import type { Route } from '@/api/records/route';
import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { PagedList } from '@/components/lists/PagedList';
import { FailedRead } from '@/components/page/FailedRead';
import { FloatingFooter } from '@/components/page/FloatingFooter';
import { useIsIdle } from '@/components/page/useIsIdle';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import { useRaisedFoot } from '@/components/sheets/packageInternals';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useTheme } from '@/components/theme/useTheme';
import { CheckboxMark } from '@/forms/choices/Checkbox';
import { useTranslation } from '@/i18n/useTranslation';
import { useActiveRoutes } from '@/queries/paged/useActiveRoutes';
import { RouteRows } from '@/screens/routes/card/RouteRows';
import { CreateNewRoutePressable } from '@/screens/routes/creation/CreateNewRoutePressable';
import RoutesIcon from '@assets/icons/route.svg';
import RoutesSelectedIcon from '@assets/icons/route-selected.svg';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SheetScrollView } from '../list/SheetScrollView';
import { useRidesSearchStore } from '../store/useRidesSearchStore';
import { BaseQuickFilter } from './BaseQuickFilter';
import { useTickedRoutes } from './useTickedRoutes';

/** The height of the sheet's content when there are no routes. */
const SMALL_HEIGHT = 220;

/** A quick filter with a sheet in which carriers choose the alerts to search for. */
export function UserRoutesQuickFilter() {
  const { bottom } = useSafeAreaInsets();
  const selectQuickFilter = useRidesSearchStore((state) => state.selectQuickFilter);
  const sheet = useRef<BottomModalHandle>(null);
  // Load the alerts after the rides, which the user sees first.
  const activeRoutes = useActiveRoutes({ options: { enabled: useIsIdle() } });
  const { query } = activeRoutes;
  const { tickedIds, toggle } = useTickedRoutes(activeRoutes);
  const hasRoutes = activeRoutes.routesIds.length > 0;

  const getContent = (createRoute: () => void) => {
    if (hasRoutes) {
      return (
        <SelectRoutes
          query={query}
          tickedIds={tickedIds}
          toggle={toggle}
          apply={() => selectQuickFilter({ id: 'userRoutes', routesIds: tickedIds })}
        />
      );
    }
    if (query.data) {
      return (
        <SheetScrollView>
          <NoActiveRoute createRoute={createRoute} />
        </SheetScrollView>
      );
    }
    return query.error ? <FailedRead error={query.error} refetch={query.refetch} padding="m" /> : <Loading />;
  };

  return (
    <>
      <BaseQuickFilter
        id="userRoutes"
        icon={RoutesIcon}
        iconSelected={RoutesSelectedIcon}
        onPress={() => sheet.current?.present()}
      />
      {/* Render this outside the sheet, because the form that it opens stays when the sheet closes. */}
      <CreateNewRoutePressable>
        {({ onPress }) => (
          <BottomModal
            ref={sheet}
            name="select-routes"
            shouldDelayRender
            withPadding={false}
            snapPoints={hasRoutes ? ['25%', '75%'] : [SMALL_HEIGHT + bottom]}
          >
            {getContent(onPress)}
          </BottomModal>
        )}
      </CreateNewRoutePressable>
    </>
  );
}

interface SelectRoutesProps {
  query: ReturnType<typeof useActiveRoutes>['query'];
  tickedIds: number[];
  toggle: (id: number) => void;
  apply: () => void;
}

function SelectRoutes({ query, tickedIds, toggle, apply }: SelectRoutesProps) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesPaper.selectRoutesModal' });
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const raisedFoot = useRaisedFoot();
  return (
    <>
      <ModalTitle variant="heading3" marginHorizontal="l" marginVertical="m">
        {t('title.default')}
      </ModalTitle>
      <PagedList
        query={query}
        items="routes"
        extraData={tickedIds}
        renderItem={({ item }) => (
          <SelectableRouteRow
            route={item}
            isSelected={tickedIds.includes(item.id)}
            onPress={() => toggle(item.id)}
          />
        )}
        renderScrollComponent={SheetScrollView}
        ListEmptyComponent={Box}
        // Leave room below the list for the button, which would cover the last row.
        contentContainerStyle={{ paddingBottom: bottom + spacing.xxl }}
      />
      <AnimatedBox pointerEvents="box-none" style={[StyleSheet.absoluteFill, raisedFoot]}>
        <FloatingFooter
          pointerEvents="box-none"
          alignItems="center"
          style={{ paddingBottom: bottom + spacing.s }}
        >
          <DismissBottomModalButton variant="containedShadowed" minWidth={160} onPress={apply}>
            {t('applyButton.label')}
          </DismissBottomModalButton>
        </FloatingFooter>
      </AnimatedBox>
    </>
  );
}

interface SelectableRouteRowProps {
  route: Route;
  isSelected: boolean;
  onPress: () => void;
}

function SelectableRouteRow({ route, isSelected, onPress }: SelectableRouteRowProps) {
  return (
    <PressableHighlight
      role="checkbox"
      aria-checked={isSelected}
      flexDirection="row"
      alignItems="center"
      gap="mToL"
      marginHorizontal="l"
      paddingVertical="mToL"
      borderBottomWidth={1}
      borderBottomColor="dividerDefault"
      onPress={onPress}
    >
      <CheckboxMark value={isSelected} />
      <Box flex={1} gap="s">
        <RouteRows route={route} isPrivate />
      </Box>
    </PressableHighlight>
  );
}

function NoActiveRoute({ createRoute }: { createRoute: () => void }) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesPaper.selectRoutesModal' });
  return (
    <Box alignItems="center" paddingHorizontal="l" paddingTop="m" gap="l">
      <ModalTitle variant="heading3" marginBottom="none">
        {t('title.noActiveRoute')}
      </ModalTitle>
      <Text color="highlighted" textAlign="center">
        {t('noActiveRouteContent')}
      </Text>
      <DismissBottomModalButton variant="contained" onPress={createRoute}>
        {t('saveRouteButton')}
      </DismissBottomModalButton>
    </Box>
  );
}
