import { useIsTablet } from '@/components/theme/useIsTablet';
import { operatingSystem } from '@/platform/system';
import { StatusBar } from 'expo-status-bar';
import type { ComponentProps } from 'react';
import { KnownRecord } from './KnownRecord';

/** The layout of modal screens. */
export const ModalLayout = (props: ComponentProps<typeof KnownRecord>) => (
  <>
    <CardStatusBar />
    <KnownRecord {...props} />
  </>
);

/** On iPhones, a modal screen is a card on a black background, where only a light status bar is readable. */
function CardStatusBar() {
  const isTablet = useIsTablet();
  return operatingSystem === 'ios' && !isTablet && <StatusBar style="light" />;
}
