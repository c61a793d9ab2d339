import { BackHandler, DeviceEventEmitter } from 'react-native';
import { holdBackButton } from './back-button';

test('when the newer of two holds ends, a press of the back button still belongs to the older one', () => {
  const goBack = jest.fn(() => true);
  BackHandler.addEventListener('hardwareBackPress', goBack);
  const [pressOlder, pressNewer] = [jest.fn(), jest.fn()];
  const endOlder = holdBackButton(pressOlder);
  const endNewer = holdBackButton(pressNewer);
  const press = () => DeviceEventEmitter.emit('hardwareBackPress');
  const getCalls = () => [pressNewer, pressOlder, goBack].map(({ mock }) => mock.calls.length);

  press();
  expect(getCalls()).toEqual([1, 0, 0]);
  endNewer();
  press();
  expect(getCalls()).toEqual([1, 1, 0]);
  endOlder();
  press();
  expect(getCalls()).toEqual([1, 1, 1]);
});
