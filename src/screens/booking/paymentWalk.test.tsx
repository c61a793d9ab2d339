import { navigation, openApp, preparePhone, press, type } from '../../../sandbox/phone';
import { type Journey, walk } from '../../../sandbox/walk';
import { apiClient } from '@/api/apiClient';
import { act, configure, screen, waitFor } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 20_000 });
jest.spyOn(console, 'error').mockImplementation(() => {});

const phone = preparePhone();
/** Manon's bookshelf, which Fatou carries for 50 €. */
const BOOKING = { rideId: 1306, offerId: 3308 };

const getTop = () => navigation.getRootState()?.routes.at(-1)?.name;

test('however often somebody leaves while they pay, they pay once, and what they were told', async () => {
  await phone.signIn('manon');
  openApp();
  await waitFor(() => expect(getTop()).toBe('ConnectedBottomTab'));

  let shownAmount = 0;
  const journey: Journey = {
    async resume() {
      if (getTop() === 'RideTransaction') {
        await waitFor(() => expect(screen.queryByText(/vérifions votre transaction/)).toBeNull());
        if (screen.queryByText('Votre paiement a été validé.')) return false;
      }
      if (getTop() === 'RideBookedWithoutPayment') return false;
      if (getTop() !== 'BookRideStack') await act(async () => navigation.navigate('BookRideStack', BOOKING));
      return true;
    },
    async goOn() {
      const confirmation = screen.queryByRole('checkbox', { name: /Je confirme/, checked: false });
      if (confirmation) await press(/Je confirme/, 'checkbox');
      if (screen.queryByLabelText('CVC')) {
        await type('Numéro de carte', '4970100000001111');
        await type("Date d'expiration", '1299');
        await type('CVC', '123');
      }
      const payButton = screen.queryByText(/^Payer/);
      if (payButton) shownAmount = Number(/\d+/.exec(String(payButton.props.children))?.[0]);
      for (const name of [/^Payer/, 'Suivant', 'Valider']) if (await press(name)) return;
    },
  };
  await walk(phone, journey);

  const { data } = await apiClient.endpoints.rides.getRideOffer(BOOKING);
  expect(data).toMatchObject({ state: 'accepted', price: shownAmount * 100 });
}, 120_000);
