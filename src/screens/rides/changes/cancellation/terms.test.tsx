import { apiClient } from '@/api/apiClient';
import { queryClient } from '@/queries/queryClient';
import { navigation, openApp, preparePhone, press, tryPress, waitASecond } from '@/testing/phone';
import { act, screen, waitFor } from '@testing-library/react-native';

const { network, blockEvents, control, signIn, signInElsewhere } = preparePhone();
/** Manon's television, paid for with 50 € and its insurance; Mehdi picks it up tomorrow. */
const BOOKING = { rideId: 1305, offerId: 3307 };

async function openTerms(reason = /plus besoin/) {
  await signIn('manon');
  openApp();
  await act(async () => navigation.navigate('Ride', BOOKING));
  await press('Actions de l’annonce');
  await press('Annuler la livraison');
  await press(reason);
}

test('a cancellation is refused while the refund on screen is outdated', async () => {
  await openTerms();
  const readRefund = async () =>
    /remboursé de ([\d.]+)€/.exec(String((await screen.findByText(/remboursé de/)).props.children))?.[1];
  const wholeRefund = await readRefund();

  await control('POST', '/clock', { advance_seconds: 2 * 24 * 3600 });
  await press('Confirmer');
  await screen.findByText('Les conditions d’annulation ont changé. Vérifiez-les avant de confirmer.');
  const refund = await readRefund();
  expect(Number(refund)).toBeLessThan(Number(wholeRefund));

  // The button ignores presses for a moment after the terms have changed.
  await waitFor(async () => {
    await tryPress('Confirmer');
    expect(screen.getByText("Votre demande d'annulation a été prise en compte.")).toBeVisible();
  });
  const { data } = await apiClient.endpoints.rides.getRideOffer(BOOKING);
  expect(data).toMatchObject({ cancellation: { is_late: true } });
});

test('a tap right after the terms have changed on screen cancels nothing', async () => {
  await openTerms();
  await control('POST', '/clock', { advance_seconds: 2 * 24 * 3600 });
  await act(() => queryClient.invalidateQueries());
  await screen.findByText(/dédommagé/);
  await press('Confirmer');
  await screen.findByText('Les conditions d’annulation ont changé. Vérifiez-les avant de confirmer.');
});

test('cancelling after the other party has cancelled fails with a text that says so, and refetches the page', async () => {
  blockEvents();
  await openTerms();
  const { rides } = await signInElsewhere('mehdi');
  await rides.validateCancellation({ ...BOOKING, reasonId: 'can_not_ride_anymore', deleteRide: true });
  await press('Confirmer');
  await screen.findByText(/^La livraison n’est plus en cours/);
  await screen.findAllByText("En cours d'annulation", { includeHiddenElements: true });
});

test('asking for a refund fails if a lost request has already republished the ride', async () => {
  await openTerms(/plus de nouvelles/);
  await press('Remise en ligne');
  let isOffline = false;
  network.carry = async (send, { method }) => {
    const answer = isOffline ? null : await send();
    isOffline ||= method === 'POST';
    if (isOffline || !answer) throw new TypeError('Network request failed');
    return answer;
  };
  await press('Confirmer');
  await screen.findByText(/^Une erreur est survenue/);
  network.carry = (send) => send();

  await press('Annuler');
  await press('Remboursement');
  await press('Confirmer');
  await screen.findByText(/^La livraison n’est plus en cours/);
});

test('a late answer does not close a sheet that was opened since', async () => {
  await openTerms();
  let answerNow = () => {};
  network.carry = async (send, { path }) => {
    const answer = await send();
    if (path.endsWith('/cancel')) await new Promise<void>((resolve) => (answerNow = resolve));
    return answer;
  };
  await press('Confirmer');
  // Open the conversation as a tapped notification does.
  await act(async () => navigation.navigate('Conversation', { ...BOOKING, conversationId: 5307 }));
  await press('Plus d’actions');

  await act(async () => answerNow());
  await screen.findByText("Votre demande d'annulation a été prise en compte.");
  await waitASecond();
  expect(screen.getByText('Que souhaitez-\u2060vous faire ?')).toBeVisible();
});
