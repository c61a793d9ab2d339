import * as system from '@/platform/system';
import { navigation, openApp, preparePhone } from '@/testing/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';

const phone = preparePhone();

test('on iPhones, a press on a tab is ignored while the tabs return from below another screen', async () => {
  jest.replaceProperty(system, 'operatingSystem', 'ios');
  await phone.signIn('sophie');
  openApp();
  const tab = await screen.findByLabelText('Menu');
  const [tabs] = screen.root.findAll(({ props }) => typeof props.onWillAppear === 'function');
  const pressTab = async () => {
    await act(async () => fireEvent.press(tab, { preventDefault: () => {} }));
    return navigation.getCurrentRoute()?.name;
  };
  await act(async () => tabs!.props.onWillAppear());
  expect(await pressTab()).toBe('UserRelatedRides');
  await act(async () => tabs!.props.onAppear());
  expect(await pressTab()).toBe('CurrentUserProfile');
});
