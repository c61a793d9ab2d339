import { navigation, openApp, preparePhone, press } from '../../../../sandbox/phone';
import { queryClient } from '@/queries/queryClient';
import { act, configure, screen, waitFor } from '@testing-library/react-native';

configure({ asyncUtilTimeout: 20_000 });
// Answers arrive while the test does something else, of which React complains.
jest.spyOn(console, 'error').mockImplementation(() => {});

const { control, signIn } = preparePhone();

test('money that pays for a booking meanwhile is not taken for a pay-out', async () => {
  await control('PATCH', '/settings', { payouts: 'fail' });
  await signIn('paul');
  openApp();
  const params = { screen: 'Transactions', initial: false } as const;
  await act(async () =>
    navigation.navigate('ConnectedBottomTab', { screen: 'CurrentUserProfileStack', params }),
  );
  await waitFor(async () => expect(await press('Déclencher un virement')).toBe(true));
  await control('PATCH', '/users/paul@velmaro.test', { balance: 2500 });
  await act(() => queryClient.invalidateQueries());
  // The sheet counts as hidden here.
  const options = { includeHiddenElements: true };
  expect(screen.getByText('Transfert en cours', options)).toBeTruthy();
  await screen.findByText('Echec du transfert', options);
});
