import type { DatesRange } from '@/components/calendar/datesRange';
import { DatesRangeField } from '@/components/calendar/DatesRangeField';
import { Text } from '@/components/primitives/Text';
import { useState } from 'react';
import { GalleryScreen } from './GalleryScreen';

export function DatesScreen() {
  const [range, setRange] = useState<DatesRange>(null);
  return (
    <GalleryScreen title="Dates">
      <DatesRangeField label="Dates" range={range} onChange={setRange} />
      <Text testID="range" marginTop="m">
        {JSON.stringify(range)}
      </Text>
    </GalleryScreen>
  );
}
