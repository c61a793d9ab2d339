import { getTranslate } from '@/i18n/translate';
import { preparePhone } from '@/testing/phone';
import { GUITAR, SHELF } from '@/testing/seed';
import { confirmDeliveryMutation, confirmPickUpMutation } from './confirmations';

const { signIn, signInElsewhere } = preparePhone();

const t = getTranslate('commons');

test('a carrier who sends the code just after the owner has confirmed the delivery gets no error', async () => {
  await signIn('ines');
  const owner = await signInElsewhere('sophie');
  await owner.rides.completeRide(SHELF);
  const delivery = { ...SHELF, deliveryConfirmationCode: 2750, t };
  await expect(confirmDeliveryMutation(delivery)).resolves.toBeUndefined();
});

test('confirming a pick-up after the other party has cancelled fails with a text that says so', async () => {
  await signIn('karim');
  const owner = await signInElsewhere('sophie');
  const pickUp = { ...GUITAR, t };
  await owner.rides.validateCancellation({ ...pickUp, reasonId: 'i_do_not_need_delivery', deleteRide: true });
  await expect(confirmPickUpMutation(pickUp)).rejects.toThrow('La livraison n’est plus en cours.');
});
