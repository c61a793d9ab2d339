import { Text, type TextProps, View } from 'react-native';
import { Box, type BoxProps } from '../primitives/Box';
import { createThemedStyles } from '../theme/createThemedStyles';
import { FontFamily, FONTS_SIZES, getLineHeight } from '../theme/fonts';
import { upperFirst } from '../upperFirst';
import { FROM_TO_CIRCLE_DIMENSION, FromTo } from './FromTo';

/** Width of the icons in the user's own lists. The circles are centred below them. */
const ICONS_WIDTH = 16;
const INSET = (ICONS_WIDTH - FROM_TO_CIRCLE_DIMENSION) / 2;

interface Location {
  postalCode?: string | null;
  city?: string | null;
}

interface SmallRideLocationsProps extends Omit<BoxProps, 'children'> {
  from: Location;
  to: Location;
  inDeliveriesOrOwnedRides?: boolean;
}

export function SmallRideLocations({
  from,
  to,
  inDeliveriesOrOwnedRides = false,
  ...props
}: SmallRideLocationsProps) {
  const styles = useStyles();
  const ownText = inDeliveriesOrOwnedRides && styles.ownText;

  return (
    <Box flexDirection="row" alignItems="center" {...props}>
      <FromTo
        paddingVertical="xs"
        circleBorderColor={inDeliveriesOrOwnedRides ? 'iconHighlighted' : undefined}
        style={inDeliveriesOrOwnedRides && styles.ownGraphic}
      />
      <View style={[styles.texts, inDeliveriesOrOwnedRides && styles.ownTexts]}>
        <SmallRideLocation {...from} style={ownText} />
        <SmallRideLocation {...to} style={[styles.to, ownText]} />
      </View>
    </Box>
  );
}

/** A town with its postal code, such as "Lyon (69000)". */
function SmallRideLocation({ postalCode, city, style, ...props }: Location & TextProps) {
  const styles = useStyles();
  return (
    <Text numberOfLines={1} style={[styles.city, style]} {...props}>
      {city ? upperFirst(city) : null}
      {postalCode ? <Text style={styles.postalCode}>{`${city ? ' ' : ''}(${postalCode})`}</Text> : null}
    </Text>
  );
}

const useStyles = createThemedStyles(({ colors, spacing }) => ({
  ownGraphic: { marginLeft: INSET },
  texts: { flex: 1, marginLeft: spacing.sToM },
  ownTexts: { marginLeft: spacing.sToM + INSET },
  to: { marginTop: spacing.s },
  city: {
    color: colors.smallRideLocation,
    fontFamily: FontFamily.Medium,
    fontSize: FONTS_SIZES.smallRideLocationCity,
    lineHeight: getLineHeight(FONTS_SIZES.default),
  },
  ownText: { color: colors.textDefault },
  postalCode: { fontFamily: FontFamily.Regular, fontSize: FONTS_SIZES.smallRideLocationPostalCode },
}));
