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
 * Covers the app while it cannot be used. The screens below stay mounted, so that a short loss of the network does not
 * lose what was typed.
 */
export function Cover({ children }: { children: ReactNode }) {
  useEffect(() => {
    Keyboard.dismiss();
    return holdBackButton();
  }, []);
  // Refetch stale data when the cover disappears, as after a return to the app.
  useEffect(() => () => focusManager.onFocus(), []);

  return (
    <TopLayer isModal>
      {/* Set a dark status bar: on iPhones, a modal screen below may have set a light one. */}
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

/** Shown while the server reports that it is down, until a later check succeeds. */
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

/** Shown until the device is online again. */
export function NoNetworkAccessScreen() {
  const { t } = useTranslation();
  return <IllustratedError message={t('needNetworkAccess')} showGoBackButton={false} />;
}
