import { IllustratedError } from '@/components/buttons/IllustratedError';
import { Logo } from '@/components/buttons/Logo';
import { Box } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { holdBackButton } from '@/platform/back-button';
import { TopLayer } from '@/platform/top-layer';
import MaintenanceIllustration from '@assets/illustrations/maintenance.svg';
import { focusManager } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { type ReactNode, useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

/**
 * Lies over the whole app while it cannot be used, and leaves what lies below as it was: a tunnel on the way must not
 * cost anybody what they have typed.
 */
export function Cover({ children }: { children: ReactNode }) {
  useEffect(() => {
    Keyboard.dismiss();
    return holdBackButton();
  }, []);
  // Refreshes what is stale, as coming back to the app does.
  useEffect(() => () => focusManager.onFocus(), []);

  return (
    <TopLayer isModal>
      {/* On iPhones a modal screen below may have a light one. */}
      <StatusBar style="dark" />
      <Box
        alignItems="center"
        justifyContent="center"
        padding="l"
        backgroundColor="background"
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Box>
    </TopLayer>
  );
}

/** Shown while the server says that it is down; goes away with the next check that finds it up. */
export function MaintenanceScreen() {
  const { t } = useTranslation('commons', { keyPrefix: 'maintenance' });

  return (
    <>
      <Logo marginBottom="xl" />
      <MaintenanceIllustration />
      <Text role="heading" variant="heading1" color="highlighted" textAlign="center" marginTop="xl">
        {t('title')}
      </Text>
      <Text textAlign="center" marginTop="l">
        {t('description')}
      </Text>
    </>
  );
}

/** Goes away by itself when the device is connected again. */
export function NoNetworkAccessScreen() {
  const { t } = useTranslation();
  return <IllustratedError message={t('needNetworkAccess')} showGoBackButton={false} />;
}
