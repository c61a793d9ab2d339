import { getTranslate } from '@/i18n/translate';
import { preparePhone } from '@/testing/phone';
import { confirmDeliveryMutation, confirmPickUpMutation } from './confirmations';

const { signIn, signInElsewhere } = preparePhone();

const t = getTranslate('commons');

test('a carrier who sends the code just after the owner has confirmed the delivery gets no error', async () => {
  await signIn('ines');
  const owner = await signInElsewhere('sophie');
  await owner.rides.completeRide({ rideId: 1011 });
  const delivery = { rideId: 1011, offerId: 3009, deliveryConfirmationCode: 2750, t };
  await expect(confirmDeliveryMutation(delivery)).resolves.toBeUndefined();
});

test('confirming a pick-up after the other party has cancelled fails with a text that says so', async () => {
  await signIn('karim');
  const owner = await signInElsewhere('sophie');
  const pickUp = { rideId: 1010, offerId: 3008, t };
  await owner.rides.validateCancellation({ ...pickUp, reasonId: 'i_do_not_need_delivery', deleteRide: true });
  await expect(confirmPickUpMutation(pickUp)).rejects.toThrow('La livraison n’est plus en cours.');
});
