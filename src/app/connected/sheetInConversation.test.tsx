import { navigation, openApp, preparePhone } from '../../../sandbox/phone';
import { getTranslate } from '@/i18n/translate';
import { queryClient } from '@/queries/queryClient';
import { queryRideOfferProposals } from '@/queries/useRideOfferProposals';
import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 20_000 });
// Answers arrive while the test does something else, of which React complains.
jest.spyOn(console, 'error').mockImplementation(() => {});

const { signIn, signInElsewhere } = preparePhone();
const CONVERSATION = { rideId: 1002, conversationId: 5001 };
const OFFER = { rideId: 1002, offerId: 3001 };

test("a price that is being typed outlives the other party's, which no tap accepts before it was seen", async () => {
  await signIn('karim');
  const owner = await signInElsewhere('sophie');
  openApp();
  await act(async () => navigation.navigate('Conversation', CONVERSATION));
  await waitFor(() => {
    fireEvent.press(screen.getByText('Faire une offre'));
    fireEvent.changeText(screen.getByLabelText('Prix'), '43');
  });

  const propose = async (amount: number) => {
    await act(async () => {
      await owner.rides.createRideOfferProposal({ ...OFFER, amount });
      await queryClient.invalidateQueries();
    });
    return screen.findByText('Accepter', { includeHiddenElements: true });
  };
  const getAnswers = async () => {
    const proposals = await act(() => queryRideOfferProposals({ ...OFFER, t: getTranslate('commons') }));
    return proposals.map(({ rider_price, state }) => `${rider_price} ${state}`);
  };
  fireEvent.press(await propose(4900));
  expect(screen.getByLabelText('Prix')).toHaveDisplayValue('43');
  fireEvent.press(screen.getByText('Envoyer ma proposition'));
  await waitFor(() => expect(screen.queryByLabelText('Prix')).toBeNull());
  expect(await getAnswers()).toEqual(['4500 cancelled', '4410 cancelled', '4300 created']);

  const accept = await propose(2000);
  fireEvent.press(accept);
  expect(await getAnswers()).toContain('1800 created');
  await waitFor(async () => {
    fireEvent.press(accept);
    expect(await getAnswers()).toContain('1800 accepted');
  });
});
