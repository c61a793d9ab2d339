import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useState } from 'react';
import { GalleryScreen } from '../GalleryScreen';
import {
  BlockedSheet,
  ConfirmationSheet,
  DelayedSheet,
  RegularSheet,
  ScrollingSheet,
  SimpleSheet,
} from './sheetDemonstrations';

export function SheetsScreen() {
  const [events, setEvents] = useState<string[]>([]);
  const report = (event: string) => setEvents((earlier) => [...earlier, event]);

  return (
    <GalleryScreen title="Sheets">
      <Box gap="s">
        <RegularSheet report={report} />
        <SimpleSheet />
        <ConfirmationSheet report={report} />
        <BlockedSheet report={report} />
        <ScrollingSheet />
        <DelayedSheet />
      </Box>
      <Text testID="events" marginTop="m">
        {events.join(', ')}
      </Text>
    </GalleryScreen>
  );
}
