import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image as PlatformImage } from 'expo-image';
import { Image } from './Image';

test('an image that has failed is loaded again, less and less often', async () => {
  jest.useFakeTimers();
  const reload = jest.spyOn(PlatformImage.prototype, 'reloadAsync').mockResolvedValue();
  render(<Image testID="sofa" source="https://images.test/sofa.jpeg" />);
  const fail = () => fireEvent(screen.getByTestId('sofa'), 'error', { nativeEvent: { error: 'offline' } });

  fail();
  act(() => jest.advanceTimersByTime(5000));
  expect(reload).toHaveBeenCalledTimes(1);
  fail();
  act(() => jest.advanceTimersByTime(5000));
  expect(reload).toHaveBeenCalledTimes(1);
  act(() => jest.advanceTimersByTime(10_000));
  expect(reload).toHaveBeenCalledTimes(2);
});
