import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Fade } from '@/components/primitives/Fade';
import { Text } from '@/components/primitives/Text';
import { SPRING_CONFIG_PRESETS } from '@/components/theme/springs';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { CreateNewRoutePressable } from '@/screens/routes/creation/CreateNewRoutePressable';
import SaveIcon from '@assets/icons/bell-plus.svg';
import { type ComponentProps, useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Sliding } from '../Sliding';
import { pick, useRidesSearchStore } from '../store/useRidesSearchStore';
import { RIDES_SEARCH_LIST_PADDING_TOP } from './snapPoints';
import { useHaveQueriesChanged } from './useHaveQueriesChanged';

const SAVE_SEARCH_BUTTON_FULL_WIDTH = 158;
const FADE_DURATION = 150;
const SLIDE = 10;

type SaveSearchProps = Pick<ComponentProps<typeof CreateNewRoutePressable>, 'children'>;

/** Saves the search around it as an alert. All save buttons share one instance, so that the alert is created once. */
export function SaveSearch({ children }: SaveSearchProps) {
  const existingSearch = useRidesSearchStore(
    pick('mainQueries', 'filtersQueries', 'setMainQueries', 'setFiltersQueries'),
  );
  return <CreateNewRoutePressable existingSearch={existingSearch}>{children}</CreateNewRoutePressable>;
}

export type SaveSearchControl = Parameters<SaveSearchProps['children']>[0];

/**
 * Returns which save button is visible: the one in the list's header, or the sticky one once the header has scrolled
 * away. There is none for saved routes, which are alerts already, and none for a search without criteria.
 */
export function useSaveSearchButton(hasScrolled: boolean): 'header' | 'sticky' | null {
  const haveQueriesChanged = useHaveQueriesChanged();
  const { searchType, isListExpanded } = useRidesSearchStore(pick('searchType', 'isListExpanded'));
  if (!haveQueriesChanged || searchType !== 'rides') return null;
  return isListExpanded && hasScrolled ? 'sticky' : 'header';
}

interface SaveSearchButtonProps extends SaveSearchControl {
  isShown: boolean;
}

export function ListHeaderSaveSearchButton({ isShown, isLoading, onPress }: SaveSearchButtonProps) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'saveSearch' });
  return (
    <Fade isShown={isShown} duration={FADE_DURATION}>
      <Sliding direction="right" distance={isShown ? 0 : SLIDE} spring={SPRING_CONFIG_PRESETS.stiff}>
        <Button
          paddingHorizontal="none"
          width={SAVE_SEARCH_BUTTON_FULL_WIDTH}
          aria-label={t('buttonLabel')}
          startIcon={SaveIcon}
          startIconWidth={18}
          startIconHeight={18}
          loading={isLoading}
          onPress={onPress}
        >
          {({ contentColor }) => (
            <Text customColor={contentColor} maxFontSizeMultiplier={1}>
              {t('buttonLabel')}
            </Text>
          )}
        </Button>
      </Sliding>
    </Fade>
  );
}

/** Replaces the header's button when that scrolls away. Its icon swings when it appears. */
export function ListStickySaveSearchButton({ isShown, onPress }: SaveSearchButtonProps) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'saveSearch' });
  const { spacing } = useTheme();
  const degrees = useSharedValue(-45);
  useEffect(
    () => degrees.set(withSpring(isShown ? 0 : -45, SPRING_CONFIG_PRESETS.wobbly)),
    [degrees, isShown],
  );
  const swing = useAnimatedStyle(() => ({
    transform: [{ rotate: `${isShown ? degrees.get() : 0}deg` }],
  }));
  return (
    <Fade
      isShown={isShown}
      duration={FADE_DURATION}
      position="absolute"
      top={spacing[RIDES_SEARCH_LIST_PADDING_TOP]}
      right={spacing.m}
    >
      <Sliding direction="right" distance={isShown ? 0 : SLIDE}>
        <AnimatedBox style={swing}>
          <IconButton icon={SaveIcon} aria-label={t('buttonLabel')} onPress={onPress} />
        </AnimatedBox>
      </Sliding>
    </Fade>
  );
}
