import type { ConnectedStackRoutes } from '@/app/routes';
import { applicationStore } from '@/core/applicationStore';
import { readJson } from '@/core/readJson';
import { storage } from '@/core/storage';
import { onceScreensAreFree } from '@/platform/stack/hold';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** What `RideTransactionScreen` needs to show the outcome of a payment. */
type OpenPayment = ConnectedStackRoutes['RideTransaction'];

const STORAGE_KEY = 'open-payment';

/** How long the next start of the app shows the outcome, in milliseconds. */
const TIME_TO_RETURN = 60 * 60_000;

interface KeptPayment {
  payment: OpenPayment;
  userId: number | undefined;
  openedAt: number;
}

const getUserId = () => applicationStore.getState().profile?.id;

/** Stores a payment whose page opens: Android may end the app in the background while the user confirms the payment. */
export function keepOpenPayment(payment: OpenPayment): void {
  const kept: KeptPayment = { payment, userId: getUserId(), openedAt: Date.now() };
  storage.set(STORAGE_KEY, JSON.stringify(kept));
}

export function forgetOpenPayment(): void {
  storage.delete(STORAGE_KEY);
}

/** Shows the outcome of a payment whose page was open when the system ended the app. */
export function useOpenPayment(): void {
  const navigation = useNavigation();
  const showOutcome = useEffectEvent(() => {
    const kept = readJson<KeptPayment | null>(STORAGE_KEY, null);
    if (!kept || kept.userId !== getUserId() || kept.openedAt < Date.now() - TIME_TO_RETURN) return;
    navigation.navigate('RideTransaction', kept.payment);
  });
  // If Android has rebuilt only the screens, the payment still runs. Wait until it lets the user leave the screen.
  useEffect(() => onceScreensAreFree(() => showOutcome()), []);
}
