import { apiClient } from '@/api/apiClient';
import { transformPriceToFormattedPrice } from '@/api/money';
import type { Offer } from '@/api/records/offer';
import { unwrap } from '@/api/unwrap';
import { getTranslate } from '@/i18n/translate';
import { areScreensHeld } from '@/platform/stack/hold';
import { queryClient } from '@/queries/queryClient';
import { queryRideOffer } from '@/queries/useRideOffer';
import {
  leaveAppAndReturn,
  navigation,
  openApp,
  preparePhone,
  press,
  restartApp,
  setClock,
  tryPress,
  tryType,
  type,
  waitASecond,
} from '@/testing/phone';
import { BOOKCASE } from '@/testing/seed';
import { type Journey, walk } from '@/testing/walk';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';
import { setTimeout as wait } from 'node:timers/promises';
import { Platform } from 'react-native';
import { completeWithoutPayment } from './payment/completeWithoutPayment';

// On Android, the promise resolves as soon as the page has opened.
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(async () => ({ type: 'opened' })) }));

const phone = preparePhone();
const { network, waitForEvents, control, signIn, signInElsewhere } = phone;

const CHARGES = `/api/v1/rides/${BOOKCASE.rideId}/offers/${BOOKCASE.offerId}/checkouts/charge`;

const NOTE = 'Informations complémentaires';

const getTop = () => navigation.getRootState()?.routes.at(-1)?.name;
const book = () => act(async () => navigation.navigate('BookRideStack', BOOKCASE));

beforeEach(async () => {
  await signIn('manon');
  openApp();
  await screen.findByText('Mes annonces');
  await waitForEvents();
});

/** The last digits say what the bank does: it accepts 1111, and asks 3333 for a confirmation on its page. */
async function fillInCard(lastDigits: '1111' | '3333' = '1111') {
  await tryPress('Carte bancaire', 'radio');
  if (!screen.queryByLabelText('CVC')) return;
  await type('Numéro de carte', `497010000000${lastDigits}`);
  await type("Date d'expiration", '1299');
  await type('CVC', '123');
}

/** The name of each step's main button. */
const GO_ON = /^(Payer|Suivant|Valider)/;

/** Fills in the step and presses its main button. Resolves with the text of the pay button if there is one. */
async function goOn(): Promise<string | undefined> {
  if (screen.queryByRole('checkbox', { name: /Je confirme/, checked: false })) {
    await tryPress(/Je confirme/, 'checkbox');
  }
  await fillInCard();
  if (screen.queryByText(/^Ce code/)) await type('Code promo ?', '');
  const price = screen.queryByText(/^Payer/)?.props.children;
  return (await tryPress(GO_ON)) ? price : undefined;
}

/** Opens the wizard and goes on to the step with the title. */
async function goOnTo(title: string | RegExp) {
  await book();
  await waitFor(async () => {
    if (screen.queryByText(title)) return;
    if (!areScreensHeld()) await goOn();
    throw new Error(`The wizard does not reach "${title}".`);
  });
}
async function goToPayment() {
  await goOnTo(/^Paiement sécurisé/);
  await press('Carte bancaire', 'radio');
}

/** Adds the address and birth date with which the insured person is prefilled. */
async function giveAddress() {
  const address = { address1: '3 rue du Port', postal_code: '14000', city: 'Caen' };
  await apiClient.endpoints.profile.editUser({ birthdate: '1990-05-17', ...address });
  await act(() => queryClient.invalidateQueries());
}

/** Chooses an insurance on another device: by default the one up to 1000 €, for 20 €. */
async function insureElsewhere(insurance: number | null = 7) {
  const { checkout } = await signInElsewhere('manon');
  await act(async () => {
    await checkout.applyInsurance({ ...BOOKCASE, insurance });
    await queryClient.invalidateQueries();
  });
}

const setBalance = (balance: number) => control('PATCH', '/users/manon@velmaro.test', { balance });

/** The carrier proposes a price, in euros without fees. */
async function askFor(amount: number) {
  const { rides } = await signInElsewhere('fatou');
  await act(() => rides.createRideOfferProposal({ ...BOOKCASE, amount: amount * 100 }));
}

test('leaving the wizard at random during a payment leads to one charge, of the price on the button', async () => {
  // Test the iOS app, because only iOS has the swipe that goes back.
  jest.replaceProperty(Platform, 'OS', 'ios');
  await giveAddress();
  await goToPayment();
  let shownPrice = '';
  let count = 0;
  let note: string | undefined;

  const journey: Journey = {
    async resume() {
      if (getTop() === 'RideTransaction') {
        await waitFor(() => expect(screen.queryByText(/vérifions votre transaction/)).toBeNull());
        if (screen.queryByText('Votre paiement a été validé.')) return false;
      }
      if (getTop() === 'RideBookedWithoutPayment') return false;
      // Forget the typed note if the wizard has closed, which discards it.
      if (!navigation.getRootState()?.routes.some(({ name }) => name === 'BookRideStack')) note = undefined;
      if (getTop() !== 'BookRideStack') await book();
      return true;
    },
    async goOn() {
      shownPrice = (await goOn()) ?? shownPrice;
    },
    deeds: {
      'the carrier asks for more': () => askFor(54),
      'the wallet fills': () => setBalance(1000),
      'the wallet empties': () => setBalance(0),
      'insure more': () => tryPress(/optionnelle/, 'radio'),
      'insure less': () => tryPress(/offerte/, 'radio'),
      async 'type a coupon'() {
        if (await tryType('Code promo ?', 'BIENVENUE5'))
          await act(async () => fireEvent(screen.getByLabelText('Code promo ?'), 'submitEditing'));
      },
      async 'type a note'() {
        count += 1;
        if (await tryType(NOTE, `Sonnez ${count} fois`)) note = `Sonnez ${count} fois`;
      },
    },
    waysOut: {
      "the carrier's card": () => tryPress(/^Fatou/),
      stepper: () => tryPress('Trajet'),
      'another screen': () => act(async () => navigation.navigate('Ride', BOOKCASE)),
    },
    check() {
      const field = screen.queryAllByLabelText(NOTE).at(-1);
      if (field && note) expect(field).toHaveDisplayValue(note);
    },
  };
  await walk(phone, journey);

  const { data } = await apiClient.endpoints.rides.getRideOffer(BOOKCASE);
  expect(data).toMatchObject({ state: 'accepted' });
  expect(shownPrice).toBe(`Payer ${transformPriceToFormattedPrice((data as Offer).price_to_pay!)}€`);
  const charges: { status: number }[] = await control('GET', `/requests?path=${CHARGES}`);
  expect(charges.filter(({ status }) => status === 200)).toHaveLength(1);
});

test.each([
  ['in the wizard', () => {}],
  [
    'after leaving the wizard, from the conversation',
    async () => {
      await act(async () => navigation.goBack());
      await act(async () => navigation.navigate('Conversation', BOOKCASE));
      const button = await screen.findByRole('button', { name: 'Réserver' });
      // The button stays when a refetch loses the connection.
      const lose = jest.fn(() => Promise.reject(new TypeError('Lost')));
      network.carry = (send, { path }) => (path.endsWith('payment_methods_available') ? lose() : send());
      await leaveAppAndReturn();
      await waitFor(() => expect(lose).toHaveBeenCalled());
      await waitFor(() => expect(queryClient.isFetching()).toBe(0));
      expect(button).toBeOnTheScreen();
      network.carry = (send) => send();
      await press('Réserver');
      await press('Oui, je réserve');
      await waitFor(() => expect(getTop()).toBe('BookRideStack'));
      await goToPayment();
    },
  ],
])(
  'the owner whose answer with the address of the bank page was lost can pay again %s',
  async (_, goBackToPayment) => {
    await goToPayment();
    await fillInCard('3333');
    network.carry = async (send, { path }) => {
      const answer = await send();
      if (path === CHARGES) throw new TypeError('Lost');
      return answer;
    };
    await press(/^Payer/);
    await screen.findByText("Une erreur s'est produite 😕");
    network.carry = (send) => send();
    await goBackToPayment();
    await goOn();
    await screen.findByText('Votre paiement a été validé.');
  },
);

/** Confirms the payment on the page that the app has opened. */
async function confirmOnPage() {
  const [url] = jest.mocked(openBrowserAsync).mock.lastCall!;
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  await fetch(url, { method: 'POST', headers, body: 'answer=yes', redirect: 'manual' });
}

const waitForPage = () => waitFor(() => expect(openBrowserAsync).toHaveBeenCalledTimes(1));

async function payInInstallments() {
  await askFor(135);
  await goToPayment();
  await press(/en 4 fois/, 'radio');
  await press(/^Lieu de naissance/);
  await press('01 - Ain', 'radio');
  await press('Payer en 4 fois');
}

describe("on the bank's page", () => {
  beforeEach(() => jest.mocked(openBrowserAsync).mockClear());
  // Ends the payment of the test, which would keep the next one from opening screens.
  afterEach(async () => {
    await leaveAppAndReturn();
    await waitASecond();
  });

  test('a payment is confirmed without the link back to the app', async () => {
    await goToPayment();
    await fillInCard('3333');
    await press(/^Payer/);
    await waitForPage();
    // Only a page in a task of its own stays open when the user returns by the app's icon.
    expect(openBrowserAsync).toHaveBeenCalledWith(expect.anything(), { createTask: true });
    await leaveAppAndReturn(confirmOnPage);
    await screen.findByText('Votre paiement a été validé.');
    await restartApp();
    await screen.findByText('Mes annonces');
    expect(getTop()).toBe('ConnectedBottomTab');
  });

  test('instalments are confirmed without the link back to the app', async () => {
    await payInInstallments();
    await waitForPage();
    await leaveAppAndReturn(confirmOnPage);
    await screen.findByText(/^Votre demande de paiement en 4 fois/);
  });

  test('instalments that are not confirmed leave the user in the wizard', async () => {
    await payInInstallments();
    await waitForPage();
    await leaveAppAndReturn();
    await waitFor(async () => {
      await tryPress('Payer en 4 fois');
      expect(openBrowserAsync).toHaveBeenCalledTimes(2);
    });
  });

  test('the next start shows the outcome if the system has ended the app', async () => {
    await goToPayment();
    await fillInCard('3333');
    await press(/^Payer/);
    await waitForPage();
    screen.unmount();
    await leaveAppAndReturn(confirmOnPage);
    openApp();
    await screen.findByText('Votre paiement a été validé.');
  });

  test('an undecided payment shows at the next start until the user leaves its screen', async () => {
    await control('PATCH', '/settings', { pay_ins: 'hold' });
    await goToPayment();
    await fillInCard('3333');
    await press(/^Payer/);
    await waitForPage();
    await leaveAppAndReturn(confirmOnPage);
    await screen.findByText(/vérifions votre transaction/);
    await restartApp();
    await waitFor(() => expect(getTop()).toBe('RideTransaction'));
    await act(async () => navigation.goBack());
    await restartApp();
    await screen.findByText('Mes annonces');
    expect(getTop()).toBe('ConnectedBottomTab');
  });

  test('the page opens once the user is back, if the server answers while the app is in the background', async () => {
    const isAnswered = jest.fn();
    await goToPayment();
    await fillInCard('3333');
    let letAnswerPass = () => {};
    network.carry = async (send, { path }) => {
      const answer = await send();
      if (path === CHARGES)
        await new Promise<void>((resolve) => (letAnswerPass = resolve)).finally(isAnswered);
      return answer;
    };
    await press(/^Payer/);
    await waitFor(async () => expect(await control('GET', `/requests?path=${CHARGES}`)).toHaveLength(1));
    await leaveAppAndReturn(async () => {
      letAnswerPass();
      await wait(100);
      expect(isAnswered).toHaveBeenCalled();
      expect(openBrowserAsync).not.toHaveBeenCalled();
    });
    await waitForPage();
  });
});

test('a payment that the bank is deciding cannot be repeated from the conversation', async () => {
  await setBalance(100_000);
  await control('PATCH', '/settings', { pay_ins: 'hold' });
  unwrap(await apiClient.endpoints.checkout.chargeWallet(BOOKCASE));
  await act(async () => navigation.navigate('Conversation', BOOKCASE));
  await screen.findByTestId('conversation');
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.queryByRole('button', { name: 'Réserver' })).toBeNull();
});

test('a plan of instalments that has changed is shown before it can be charged', async () => {
  await askFor(135);
  await goToPayment();
  await press(/en 4 fois/, 'radio');
  await screen.findByText('Total : 153 €');
  await askFor(180);
  await screen.findByText('Total : 204 €');

  network.carry = (send, { path }) =>
    path.endsWith('payment_methods_available') ? Promise.reject(new TypeError('Lost')) : send();
  await askFor(270);
  await waitFor(() => expect(screen.queryByText(/^Coût du financement/)).toBeNull());
  network.carry = (send) => send();
  await press(/^Lieu de naissance/);
  await press('01 - Ain', 'radio');
  // Wait for the button, which the closing sheet of birth places covers for a moment.
  await press('Payer en 4 fois');
  await screen.findByText('Le montant a changé. Vérifiez-le avant de continuer.');
  await screen.findByText('Total : 306 €');
  expect(await control('GET', `/requests?path=${CHARGES}`)).toEqual([]);
});

test('a press of the pay button right after the price has risen charges nothing', async () => {
  await goToPayment();
  await fillInCard();
  await askFor(540);
  await screen.findByText('Payer 600€');
  await press(/^Payer/);
  await screen.findByText('Le montant a changé. Vérifiez-le avant de continuer.');
  expect(await control('GET', `/requests?path=${CHARGES}`)).toEqual([]);
});

test.each([
  ['the address', { from_address: '9 rue Neuve', from_street_name: '9 rue Neuve' }, undefined],
  ['the day', undefined, { pickup_slot: { date: '2099-01-15', slot: 'morning' } }],
] as const)(
  'paying is refused until the summary has shown %s that another device has changed',
  async (_, deliveryInfos, offer) => {
    await goToPayment();
    await fillInCard();
    const { rides } = await signInElsewhere('manon');
    if (deliveryInfos) await rides.updateRideDeliveryInfos({ rideId: BOOKCASE.rideId, deliveryInfos });
    if (offer) await rides.updateRideOffer({ ...BOOKCASE, offer });
    // The payment step does not show the change, not even after a refetch.
    await leaveAppAndReturn();
    await press(/^Payer/);
    await screen.findByText('Le lieu ou la date a changé. Vérifiez le récapitulatif avant de continuer.');
    expect(await control('GET', `/requests?path=${CHARGES}`)).toEqual([]);

    await press('Retour');
    await screen.findAllByText(deliveryInfos ? /9 rue Neuve/ : /15 janv/);
    await goToPayment();
    await goOn();
    await screen.findByText('Votre paiement a été validé.');
  },
);

test('a booking without payment is refused if the refund has changed', async () => {
  const [ids, t] = [{ rideId: 1304, offerId: 3305 }, getTranslate('rides')];
  const offer = await queryRideOffer({ ...ids, t });
  const { rides } = await signInElsewhere('remi');
  await rides.createRideOfferProposal({ ...ids, amount: 6500 });
  await expect(completeWithoutPayment({ ...ids, offer, t })).rejects.toThrow('Le montant a changé.');
});

test('the payment step disappears when a coupon covers the whole price', async () => {
  await goToPayment();
  await act(async () => {
    await apiClient.endpoints.checkout.applyCoupon({ ...BOOKCASE, code: 'OFFERT' });
    await queryClient.invalidateQueries();
  });
  await waitFor(() => expect(screen.queryByText(/^Paiement sécurisé/)).toBeNull());
  // Presses right after a change are refused: repeat until the booking is confirmed.
  await waitFor(async () => {
    await tryPress('Valider');
    expect(screen.getByText('La réservation a bien été effectuée.')).toBeVisible();
  });
});

test('a booking without payment is confirmed before the wallet is refetched', async () => {
  await apiClient.endpoints.checkout.applyCoupon({ ...BOOKCASE, code: 'OFFERT' });
  await goOnTo('Code promo ?');
  network.carry = async (send, { path }) => {
    if (/validate_token|transactions|credit_cards/.test(path)) await new Promise(() => {});
    return send();
  };
  await goOn();
  await screen.findByText('La réservation a bien été effectuée.');
});

test('the outcome replaces the wizard below a profile that was opened from it', async () => {
  await book();
  await press(/^Fatou/);
  await waitFor(() => expect(getTop()).toBe('PublicUserProfile'));
  const { checkout } = await signInElsewhere('manon');
  await act(async () => {
    await checkout.applyCoupon({ ...BOOKCASE, code: 'OFFERT' });
    await checkout.completeRideWithoutPayment(BOOKCASE);
  });
  await waitFor(() =>
    expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual([
      'ConnectedBottomTab',
      'RideBookedWithoutPayment',
      'PublicUserProfile',
    ]),
  );
});

test('a booking that cannot be opened shows the reason of the server', async () => {
  const error = 'Les réservations sont en pause.';
  await control('POST', '/answers', {
    path: `/api/v1/rides/${BOOKCASE.rideId}/offers/${BOOKCASE.offerId}`,
    status: 403,
    body: { error },
  });
  await book();
  await screen.findByText(error);
});

test('the payment step disappears when the carrier withdraws the offer', async () => {
  await goToPayment();
  const { rides } = await signInElsewhere('fatou');
  await act(() => rides.rejectRideOffer(BOOKCASE));
  await screen.findByText('Cette proposition n’est plus disponible.');
  expect(screen.queryByLabelText('CVC')).toBeNull();
  await press('Retour');
  expect(getTop()).toBe('ConnectedBottomTab');
});

test('the payment step disappears when the last day of the ride has passed', async () => {
  await goToPayment();
  await control('POST', '/clock', { advance_seconds: 14 * 24 * 3600 });
  await goOn();
  await screen.findByText('Cette proposition n’est plus disponible.');
});

test('a booking whose pick-up day has passed overnight is not charged, and asks for another day', async () => {
  await goToPayment();
  await fillInCard();
  setClock(Date.now() + 3 * 86_400_000);
  await press(/^Payer/);
  await screen.findByText('Doit être dans le futur');
  expect(screen.getByText('Date d’enlèvement')).toBeVisible();
  expect(await control('GET', `/requests?path=${CHARGES}`)).toEqual([]);
});

test('a coupon that was typed but not applied keeps the user on the summary', async () => {
  await goOnTo('Code promo ?');
  await type('Code promo ?', 'BIENVENUE5');
  await press('Suivant');
  await screen.findByText(/^Ce code n’a pas été appliqué/);
  await press('Valider');
  await screen.findByText('45 €');
  expect(screen.queryByText(/^Ce code/)).toBeNull();
  await screen.findByText(/a bien été appliquée/);
  await type('Code promo ?', 'OFFERT');
  await press('Suivant');
  await screen.findByText(/^Ce code n’a pas été appliqué/);
  expect(screen.queryByText(/a bien été appliquée/)).toBeNull();
  await goToPayment();
  expect(screen.getByText('Payer 45€')).toBeVisible();
});

test('errors of a coupon disappear when another code is typed and when it is applied', async () => {
  await goOnTo('Code promo ?');
  await type('Code promo ?', 'RIEN');
  await press('Valider');
  await screen.findByText('Ce code n’est pas valide.');
  await type('Code promo ?', 'BIENVENUE5');
  expect(screen.queryByText(/^Ce code/)).toBeNull();
  let apply = () => {};
  network.carry = async (send, { path }) => {
    if (path.endsWith('/coupons')) await new Promise<void>((resolve) => (apply = resolve));
    return send();
  };
  await press('Valider');
  await press('Suivant');
  await screen.findByText(/^Ce code n’a pas été appliqué/);
  await act(async () => apply());
  await screen.findByText(/a bien été appliquée/);
  expect(screen.queryByText(/^Ce code/)).toBeNull();
});

test('an insurance chosen on another device shows in the summary, which asks to confirm it and for the insured person', async () => {
  await goOnTo('Code promo ?');
  await press(/Je confirme/, 'checkbox');
  await insureElsewhere();
  await screen.findByText('70 €');
  expect(screen.getByRole('checkbox', { name: /jusqu’à 1000 €/ })).not.toBeChecked();
  expect(screen.getByText("Informations de l'assuré")).toBeVisible();
});

test.each([
  ['chosen', null, 7, 'Payer 70€'],
  ['removed', 7, null, 'Payer 50€'],
])(
  'paying leads back to the summary if another device has %s a paid insurance',
  async (_, earlier, later, price) => {
    await giveAddress();
    await insureElsewhere(earlier);
    await goToPayment();
    await fillInCard();
    await insureElsewhere(later);
    await screen.findByText(price);
    await waitFor(async () => {
      await tryPress(/^Payer/);
      expect(screen.getByRole('checkbox', { name: /Je confirme/, checked: false })).toBeVisible();
    });
    expect(await control('GET', `/requests?path=${CHARGES}`)).toEqual([]);
  },
);

test('the summary asks again to confirm the insurance after another one was chosen', async () => {
  await goToPayment();
  await press('Assurance');
  await waitFor(async () => {
    expect(await tryPress(/optionnelle/, 'radio')).toBe(true);
  });
  await waitFor(async () => {
    if (!screen.queryByText('Code promo ?')) await tryPress('Suivant');
    expect(screen.getByRole('checkbox', { name: /jusqu’à 500 €/ })).not.toBeChecked();
  });
});

test('a refusal of the insured person shows in the summary', async () => {
  await giveAddress();
  await book();
  await screen.findByRole('radio', { name: /optionnelle/ });
  await press(/optionnelle/, 'radio');
  await goToPayment();
  const errors = { insurance_birthdate: ['est invalide'], full_messages: ['est invalide'] };
  await control('POST', '/answers', {
    method: 'PUT',
    path: '/api/v1/rides/*/ride_delivery_information',
    status: 422,
    body: { error: 'est invalide', errors },
  });
  await goOn();
  await screen.findByText('est invalide');
  expect(screen.getByLabelText("Date de naissance de l'assuré")).toBeVisible();
});

test('the fields of a new card replace a saved card that another device has deleted', async () => {
  const card = { id: 1, mangopay_card_id: 'card_1', state: 'validated', expiration_date: '2099-12-31' };
  const body = [{ ...card, hidden_card_number: '497010XXXXXX1111' }];
  await control('POST', '/answers', { path: '/api/v1/credit_cards', times: 100, status: 200, body });
  await goToPayment();
  await control('DELETE', '/answers');
  await press(/^Payer \d/);
  await screen.findByText("Une erreur s'est produite 😕");
  await screen.findByLabelText('CVC');
  await goOn();
  await screen.findByText('Votre paiement a été validé.');
});

test('the screen of a failed payment shows the booking once another device has paid', async () => {
  const { checkout, rides } = await signInElsewhere('manon');
  await setBalance(100_000);
  const pay = async (pay_ins: 'fail' | 'normal') => {
    await control('PATCH', '/settings', { pay_ins });
    const [payIn] = unwrap(await checkout.chargeWallet(BOOKCASE));
    const state = pay_ins === 'fail' ? 'created' : 'accepted';
    await waitFor(async () => expect(unwrap(await rides.getRideOffer(BOOKCASE)).state).toBe(state));
    return String(payIn!.id);
  };
  const transactionIds = [await pay('fail')];
  await act(async () => navigation.navigate('RideTransaction', { ...BOOKCASE, transactionIds }));
  await screen.findByText('Echec du paiement');
  await pay('normal');
  await screen.findByText('La réservation a bien été effectuée.');
});

test('a payment ended by the booking of another carrier says so, and so does the conversation', async () => {
  const { rides: carrier } = await signInElsewhere('karim');
  const { checkout, rides } = await signInElsewhere('manon');
  const { rideId } = BOOKCASE;
  const message = 'Bonjour, je peux la prendre demain.';
  const { id: offerId } = unwrap(await carrier.createRideOffer({ rideId, price: 4000, message }));
  const tomorrow = new Date(Date.now() + 86_400_000).toISOString();
  await rides.updateRideOffer({
    rideId,
    offerId,
    offer: { pickup_slot: { date: tomorrow, slot: 'all_day' } },
  });
  await setBalance(100_000);

  await control('PATCH', '/settings', { pay_ins: 'fail' });
  const transactionIds = unwrap(await checkout.chargeWallet(BOOKCASE)).map(({ id }) => String(id));
  await act(async () => navigation.navigate('RideTransaction', { ...BOOKCASE, transactionIds }));
  await screen.findByText('Votre paiement a été refusé par votre banque.');

  await control('PATCH', '/settings', { pay_ins: 'normal' });
  unwrap(await checkout.chargeWallet({ rideId, offerId }));
  await screen.findByText('Annonce déjà réservée');
  expect(screen.queryByText(/refusé par votre banque/)).toBeNull();
  await act(async () => navigation.navigate('Conversation', { rideId, conversationId: 5308 }));
  await screen.findByText('Déjà réservée');
});
