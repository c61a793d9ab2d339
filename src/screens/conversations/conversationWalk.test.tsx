import { apiClient } from '@/api/apiClient';
import { unwrap } from '@/api/unwrap';
import { navigation, openApp, preparePhone, restartApp, tryPress, tryType, type } from '@/testing/phone';
import { BICYCLE } from '@/testing/seed';
import { type Journey, walk } from '@/testing/walk';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';

const phone = preparePhone();

const KARIM = 2;

const FIELD = 'Écrire un message';
const SEND_PRICE = 'Envoyer ma proposition';

test('each message and each price of a conversation arrives once, despite lost answers and restarts', async () => {
  // Test the iOS app, because only iOS has the swipe that goes back.
  jest.replaceProperty(Platform, 'OS', 'ios');
  await phone.signIn('karim');
  openApp();
  const sophie = await phone.signInElsewhere('sophie');

  const sentences: string[] = [];
  let price = 40;
  const isBargaining = () => screen.queryByRole('button', { name: SEND_PRICE }) !== null;
  const isWriting = () => screen.getByLabelText(FIELD).props.value !== '';
  async function write() {
    sentences.push(`Phrase ${sentences.length + 1}`);
    await type(FIELD, sentences.at(-1)!);
    await tryPress('Envoyer');
  }
  async function bargain() {
    // Sophie may name a price at any moment, and buttons ignore presses for a moment after they have changed.
    await waitFor(async () => {
      if (await tryPress('Refuser')) return;
      await tryPress('Faire une offre');
      if (!(await tryType('Prix', String(price + 1))))
        throw new Error('There is no field for the price yet.');
      price += 1;
      await tryPress(SEND_PRICE);
    });
  }

  const journey: Journey = {
    isNeverLate: true,
    async resume() {
      if (navigation.getRootState()?.routes.at(-1)?.name !== 'Conversation')
        await act(async () => navigation.navigate('Conversation', BICYCLE));
      if (isBargaining()) return true;
      await screen.findByLabelText(FIELD);
      return isWriting() || price < 44;
    },
    async goOn() {
      if (isBargaining()) return tryPress(SEND_PRICE);
      if (isWriting()) return tryPress('Envoyer');
      return sentences.length <= price - 40 ? write() : bargain();
    },
    deeds: {
      'Sophie writes': () => act(() => sophie.rides.sendMessage({ ...BICYCLE, message: 'Et alors ?' })),
      'Sophie names a price': () =>
        act(() => sophie.rides.createRideOfferProposal({ ...BICYCLE, amount: 4500 })),
      'the app ends': restartApp,
    },
  };
  await walk(phone, journey);

  const { rides } = apiClient.endpoints;
  const { messages } = unwrap(await rides.getRideConversation(BICYCLE));
  const sent = messages!.filter(({ author }) => author.id === KARIM).map(({ message }) => message);
  expect(sent.slice(1)).toEqual(sentences);
  const proposals = unwrap(await rides.getRideOfferProposals(BICYCLE));
  const prices = proposals.filter(({ owner_id }) => owner_id === KARIM).map(({ rider_price }) => rider_price);
  expect(new Set(prices).size).toBe(prices.length);
});
