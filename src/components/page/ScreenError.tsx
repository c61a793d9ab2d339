import { IllustratedError } from '../buttons/IllustratedError';
import { Box } from '../primitives/Box';

/** Fills a screen whose content no longer exists: trying again would not help. */
export function ScreenError({ message }: { message: string }) {
  return (
    <Box role="alert" flex={1} justifyContent="center" padding="m">
      <IllustratedError message={message} />
    </Box>
  );
}
