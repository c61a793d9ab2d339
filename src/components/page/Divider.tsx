import { Box, type BoxProps } from '../primitives/Box';
import { isPlainText } from '../primitives/isPlainText';
import { Text } from '../primitives/Text';

const THICKNESS = 2;

const SHORT_WIDTH = 64;

/** A horizontal line across the page, with an optional label in its middle. */
export function Divider({ children, ...props }: BoxProps) {
  return (
    <Box
      width="100%"
      alignItems="center"
      justifyContent="center"
      marginVertical="sToM"
      backgroundColor="dividerDefault"
      {...props}
    >
      <Box width="100%" height={THICKNESS} />
      {children ? (
        <Box position="absolute" paddingHorizontal="m" backgroundColor="background">
          {isPlainText(children) ? <Text>{children}</Text> : children}
        </Box>
      ) : null}
    </Box>
  );
}

/** A short centred line between two groups. */
export function ShortDivider(props: BoxProps) {
  return <Divider width={SHORT_WIDTH} alignSelf="center" {...props} />;
}
