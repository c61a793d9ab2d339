import { Box, type BoxProps } from '@/components/primitives/Box';
import { FrequencyFields } from './FrequencyFields';
import { MinimumAskingPriceField } from './MinimumAskingPriceField';
import { ModeOfTransportFields } from './ModeOfTransportFields';

/** The filters that searches and alerts have in common: vehicle, frequency and minimum price. */
export function FiltersFields(props: Omit<BoxProps, 'children'>) {
  return (
    <Box gap="m" {...props}>
      <ModeOfTransportFields />
      <FrequencyFields />
      <MinimumAskingPriceField />
    </Box>
  );
}
