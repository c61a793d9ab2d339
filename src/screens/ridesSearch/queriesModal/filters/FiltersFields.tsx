import { Box, type BoxProps } from '@/components/primitives/Box';
import { FrequencyFields } from './FrequencyFields';
import { MinimumAskingPriceField } from './MinimumAskingPriceField';
import { ModeOfTransportFields } from './ModeOfTransportFields';

/** What a search and an alert both ask for: what the carrier can take, when, and for how much. */
export function FiltersFields(props: Omit<BoxProps, 'children'>) {
  return (
    <Box gap="m" {...props}>
      <ModeOfTransportFields />
      <FrequencyFields />
      <MinimumAskingPriceField />
    </Box>
  );
}
