import { IllustratedError } from '@/components/buttons/IllustratedError';
import { Box } from '@/components/primitives/Box';

export function IllustratedErrorScreen() {
  return (
    <Box flex={1} justifyContent="center" backgroundColor="background">
      <IllustratedError />
    </Box>
  );
}
