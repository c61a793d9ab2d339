import { Box, type BoxProps } from '../primitives/Box';

/** The body of a sheet, above its buttons. */
export function ModalContent(props: BoxProps) {
  return <Box marginBottom="l" {...props} />;
}
