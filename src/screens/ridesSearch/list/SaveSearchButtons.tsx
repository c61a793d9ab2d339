import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { Fade } from '@/components/primitives/Fade';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { CreateNewRoutePressable } from '@/screens/routes/creation/CreateNewRoutePressable';
import SaveIcon from '@assets/icons/bell-plus.svg';
import type { ComponentProps } from 'react';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { RIDES_SEARCH_LIST_PADDING_TOP } from './snapPoints';
import { useHaveQueriesChanged } from './useHaveQueriesChanged';

const SAVE_SEARCH_BUTTON_FULL_WIDTH = 158;

/** Beside the count of rides. */
export function ListHeaderSaveSearchButton() {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'saveSearch' });
  if (!useCanSaveSearch()) return null;
  return (
    <SaveSearch>
      {({ onPress, isLoading }) => (
        <Button
          paddingHorizontal="none"
          width={SAVE_SEARCH_BUTTON_FULL_WIDTH}
          startIcon={SaveIcon}
          loading={isLoading}
          onPress={onPress}
        >
          {t('buttonLabel')}
        </Button>
      )}
    </SaveSearch>
  );
}

/** Takes over once the other has scrolled away. */
export function ListStickySaveSearchButton({ hasScrolled }: { hasScrolled: boolean }) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'saveSearch' });
  const { spacing } = useTheme();
  const isListExpanded = useRidesSearchStore((state) => state.isListExpanded);
  const canSaveSearch = useCanSaveSearch();
  return (
    <Fade
      isShown={canSaveSearch && isListExpanded && hasScrolled}
      duration={150}
      position="absolute"
      top={spacing[RIDES_SEARCH_LIST_PADDING_TOP]}
      right={spacing.m}
    >
      <SaveSearch>
        {({ onPress }) => <IconButton icon={SaveIcon} aria-label={t('buttonLabel')} onPress={onPress} />}
      </SaveSearch>
    </Fade>
  );
}

/** A saved route is an alert already, and one without criteria would tell of every ride. */
function useCanSaveSearch(): boolean {
  const searchType = useRidesSearchStore((state) => state.searchType);
  return useHaveQueriesChanged() && searchType === 'rides';
}

/** Makes an alert of the search around it. */
function SaveSearch({ children }: Pick<ComponentProps<typeof CreateNewRoutePressable>, 'children'>) {
  const existingSearch = useRidesSearchStore(
    pick('mainQueries', 'filtersQueries', 'setMainQueries', 'setFiltersQueries'),
  );
  return <CreateNewRoutePressable existingSearch={existingSearch}>{children}</CreateNewRoutePressable>;
}
