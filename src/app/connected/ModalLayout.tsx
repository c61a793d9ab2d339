import { useIsTablet } from '@/components/theme/useIsTablet';
import { operatingSystem } from '@/platform/system';
import { StatusBar } from 'expo-status-bar';
import type { ComponentProps } from 'react';
import { KnownRecord } from './KnownRecord';

/** What stands around a screen that lies over the others until its user has chosen. */
export const ModalLayout = (props: ComponentProps<typeof KnownRecord>) => (
  <>
    <CardStatusBar />
    <KnownRecord {...props} />
  </>
);

/** On iPhones such a screen is a card on black, where a dark clock would not be seen. */
function CardStatusBar() {
  const isTablet = useIsTablet();
  return operatingSystem === 'ios' && !isTablet && <StatusBar style="light" />;
}
