import { fireEvent, render, screen } from '@testing-library/react-native';
import { Slider } from './slider';

test('each slide completes once, and so does each step by a screen reader, which starts no slide', () => {
  const handleSlidingComplete = jest.fn();
  render(<Slider aria-label="Rayon" onSlidingComplete={handleSlidingComplete} />);
  const fire = (event: string, value: number) =>
    fireEvent(screen.getByLabelText('Rayon'), `RNCSlider${event}`, { nativeEvent: { value } });

  fire('SlidingStart', 20);
  fire('ValueChange', 30);
  expect(handleSlidingComplete).not.toHaveBeenCalled();
  fire('SlidingComplete', 40);
  fire('ValueChange', 50);
  expect(handleSlidingComplete.mock.calls).toEqual([[40], [50]]);
});
