import { preparePhone } from '../../../../../sandbox/phone';
import { getTranslate } from '@/i18n/translate';
import { confirmDeliveryMutation } from './confirmations';

const { signIn, signInElsewhere } = preparePhone();

test('a carrier whose code comes a moment after the owner’s confirmation is not refused', async () => {
  await signIn('ines');
  const owner = await signInElsewhere('sophie');
  await owner.rides.completeRide({ rideId: 1011 });
  const delivery = { rideId: 1011, deliveryConfirmationCode: 2750, t: getTranslate('commons') };
  await expect(confirmDeliveryMutation(delivery)).resolves.toBeUndefined();
});
