import type { ConnectedStackRoutes } from '@/app/routes';
import { PressableHighlight, type PressableHighlightProps } from '@/components/buttons/PressableHighlight';
import { TextField, type TextFieldProps } from '@/components/fields/TextField';
import {
  TEXT_FIELD_HORIZONTAL_PADDING,
  TEXT_FIELD_ICON_DEFAULT_DIMENSIONS,
} from '@/components/fields/textFieldConstants';
import { Box } from '@/components/primitives/Box';
import { useTheme } from '@/components/theme/useTheme';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavigation } from '@react-navigation/native';
import type { NamedPlace, Place } from './deliveryPoints';
import { getPlaceName } from './getPlaceName';

type SearchSettings = Omit<ConnectedStackRoutes['GeocodingModal'], 'selectedItem'>;

export interface GeocodingFieldProps extends Omit<PressableHighlightProps, 'children'>, SearchSettings {
  selectedItem: NamedPlace | null | undefined;
  /** The name for screen readers, which do not connect the visible label with the field. */
  label?: string;
  /** `afterInput` can be a button: it is rendered outside of the pressable field. */
  textFieldProps?: TextFieldProps;
}

/** Looks like a text field with a place. A press opens the place search. */
export function GeocodingField({
  selectedItem,
  onSelect,
  options,
  showCurrentLocation,
  showRecentLocations,
  showDeliveryPoints,
  requirePreciseAddress,
  label,
  textFieldProps: { afterInput, ...textFieldProps } = {},
  ...props
}: GeocodingFieldProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const navigation = useNavigation();
  const text = getPlaceName(selectedItem, { t });
  const name = [label, text || textFieldProps.textInputProps?.placeholder].filter(Boolean).join(' : ');

  const openSearch = () =>
    navigation.navigate('GeocodingModal', {
      // A place without coordinates is fine here: the search starts with its name.
      selectedItem: (selectedItem as Place | null) ?? undefined,
      onSelect,
      options,
      showCurrentLocation,
      showRecentLocations,
      showDeliveryPoints,
      requirePreciseAddress,
    });

  return (
    <Box flexGrow={1} flexShrink={1}>
      <PressableHighlight flexDirection="row" aria-label={name} onPress={openSearch} {...props}>
        <TextField
          flexGrow={1}
          flexShrink={1}
          {...textFieldProps}
          textInputContainerProps={{ pointerEvents: 'none', 'aria-hidden': true }}
          textInputProps={{
            autoCorrect: false,
            ...textFieldProps.textInputProps,
            value: text,
            editable: false,
            tabIndex: -1,
          }}
          afterInput={afterInput ? <Box width={TEXT_FIELD_ICON_DEFAULT_DIMENSIONS} /> : undefined}
        />
      </PressableHighlight>
      {afterInput ? (
        <Box
          position="absolute"
          top={0}
          bottom={0}
          right={spacing[TEXT_FIELD_HORIZONTAL_PADDING]}
          justifyContent="center"
        >
          {afterInput}
        </Box>
      ) : null}
    </Box>
  );
}
