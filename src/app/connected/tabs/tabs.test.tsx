import { navigation, openApp, preparePhone } from '@/testing/phone';
import { act, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';

const phone = preparePhone();

test('a list that is refreshing when another tab opens shows no spinner until its tab returns', async () => {
  await phone.signIn('sophie');
  openApp();
  await screen.findByText(/Fauteuil/);
  // From here on, no refetch ends.
  phone.network.carry = () => new Promise(() => {});
  const getPullControl = () => screen.UNSAFE_getAllByType(RefreshControl)[0]!.props;
  const openTab = (name: 'CurrentUserProfileStack' | 'UserRelatedRides') =>
    act(async () => navigation.navigate('ConnectedBottomTab', { screen: name, params: undefined }));

  await act(async () => getPullControl().onRefresh());
  expect(getPullControl().refreshing).toBe(true);
  await openTab('CurrentUserProfileStack');
  expect(getPullControl().refreshing).toBe(false);
  await openTab('UserRelatedRides');
  expect(getPullControl().refreshing).toBe(true);
});
