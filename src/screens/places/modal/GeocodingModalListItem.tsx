import { Loading } from '@/components/buttons/Loading';
import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { Box } from '@/components/primitives/Box';
import { isPlainText } from '@/components/primitives/isPlainText';
import { type SvgComponent, SvgIcon } from '@/components/primitives/SvgIcon';
import { Text } from '@/components/primitives/Text';
import PlaceIcon from '@assets/icons/map-pin.svg';
import type { ReactNode } from 'react';

const TILE_SIZE = 44;
const ICON_SIZE = 18;

/** Phones read `selected` for buttons, browsers `aria-current`. */
const CHOSEN = { accessibilityState: { selected: true }, 'aria-current': true };

interface GeocodingModalListItemProps extends Omit<PressableHighlightProps, 'children'> {
  label: ReactNode;
  icon?: SvgComponent;
  isSelected?: boolean;
  isLoading?: boolean;
}

export function GeocodingModalListItem({
  label,
  icon = PlaceIcon,
  isSelected = false,
  isLoading = false,
  ...props
}: GeocodingModalListItemProps) {
  return (
    <PressableHighlight
      flexDirection="row"
      alignItems="center"
      {...(isSelected && CHOSEN)}
      // Without a name, Android's screen reader would still say "busy" after the item has loaded.
      aria-label={isPlainText(label) ? String(label) : undefined}
      busy={isLoading}
      {...props}
    >
      <Box
        width={TILE_SIZE}
        height={TILE_SIZE}
        alignItems="center"
        justifyContent="center"
        borderRadius="s"
        marginRight="m"
        backgroundColor={isSelected ? 'secondary' : 'surfaceLight'}
      >
        <SvgIcon
          icon={icon}
          width={ICON_SIZE}
          height={ICON_SIZE}
          color={isSelected ? 'secondaryContrast' : 'surfaceLightContrast'}
        />
      </Box>
      {isPlainText(label) ? (
        <Text flex={1} color="highlighted" numberOfLines={2}>
          {label}
        </Text>
      ) : (
        label
      )}
      {isLoading && <Loading />}
    </PressableHighlight>
  );
}
