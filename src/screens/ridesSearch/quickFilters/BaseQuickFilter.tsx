import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight } from '@/components/buttons/PressableHighlight';
import { AnimatedBox } from '@/components/primitives/AnimatedBox';
import { Box } from '@/components/primitives/Box';
import { Fade } from '@/components/primitives/Fade';
import { type SvgComponent, SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import { useSpringScale } from '@/components/primitives/useSpringScale';
import { FONTS_SIZES, getLineHeight } from '@/components/theme/fonts';
import { useTranslation } from '@/i18n/useTranslation';
import type { QuickFilter } from '@/queries/ridesSearch/criteria/quickFilters';
import { useState } from 'react';
import { useRidesSearchStore } from '../store/useRidesSearchStore';

const ICON_SIZE = 19;
const FADE_DURATION = 30;

export interface QuickFilterIcons {
  icon: SvgComponent;
  iconSelected: SvgComponent;
}

interface BaseQuickFilterProps extends QuickFilterIcons {
  id: QuickFilter;
  isLoading?: boolean;
  onPress: () => unknown;
}

export function BaseQuickFilter({ id, onPress, ...content }: BaseQuickFilterProps) {
  const { isSelected, searchType } = useRidesSearchStore((state) => ({
    isSelected: state.selectedQuickFilter.id === id,
    searchType: state.searchType,
  }));
  const [isPressed, setIsPressed] = useState(false);
  const scale = useSpringScale({ isGrown: !isPressed, smallScale: 0.95, spring: 'stiff' });

  return (
    <PressableHighlight
      role="radio"
      aria-checked={isSelected}
      impactFeedbackStyle="light"
      paddingVertical="m"
      minWidth={searchType === 'routeRides' ? 110 : undefined}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <AnimatedBox style={scale}>
        {/* Keep the selected content mounted, which is wider, so that the button does not change its width. */}
        <Fade isShown={isSelected} duration={FADE_DURATION}>
          <BaseQuickFilterContent id={id} isSelected {...content} />
        </Fade>
        <Fade isShown={!isSelected} duration={FADE_DURATION} position="absolute" left={0} right={0}>
          <BaseQuickFilterContent id={id} {...content} />
        </Fade>
      </AnimatedBox>
    </PressableHighlight>
  );
}

interface BaseQuickFilterContentProps extends Omit<BaseQuickFilterProps, 'onPress'> {
  isSelected?: boolean;
}

function BaseQuickFilterContent({
  id,
  icon,
  iconSelected,
  isSelected = false,
  isLoading = false,
}: BaseQuickFilterContentProps) {
  const { t } = useTranslation('ridesSearch', { keyPrefix: 'queriesPaper.quickFilters' });
  return (
    <Box alignItems="center" gap="s">
      {isLoading ? (
        <Loading size={ICON_SIZE} color="iconHighlighted" />
      ) : (
        <SvgIcon
          icon={isSelected ? iconSelected : icon}
          width={ICON_SIZE}
          height={ICON_SIZE}
          color="iconHighlighted"
        />
      )}
      <Text
        color="highlighted"
        fontFamily={isSelected ? 'semiBold' : undefined}
        numberOfLines={1}
        style={{ fontSize: FONTS_SIZES.quickFilter, lineHeight: getLineHeight(FONTS_SIZES.quickFilter) }}
      >
        {t(id)}
      </Text>
    </Box>
  );
}
