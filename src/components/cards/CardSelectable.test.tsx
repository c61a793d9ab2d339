import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from '../buttons/Button';
import { getTheme } from '../theme/theme';
import { ThemeProvider } from '../theme/ThemeProvider';
import { CardSelectable } from './CardSelectable';
import { CardSelectableText } from './CardSelectableText';

test('a press on a card chooses it, and the buttons inside a chosen card can be pressed', () => {
  const choose = jest.fn();
  const pay = jest.fn();
  const getCard = (isSelected: boolean) => (
    <ThemeProvider theme={getTheme(false)}>
      <CardSelectable isSelected={isSelected} onPress={choose}>
        <CardSelectableText>Carte bancaire</CardSelectableText>
        <Button onPress={pay}>Payer</Button>
      </CardSelectable>
    </ThemeProvider>
  );
  const { rerender } = render(getCard(false));
  fireEvent.press(screen.getByRole('radio', { name: /Carte bancaire/ }));
  expect(choose).toHaveBeenCalledTimes(1);

  rerender(getCard(true));
  fireEvent.press(screen.getByRole('radio', { checked: true }));
  fireEvent.press(screen.getByRole('button', { name: 'Payer' }));
  expect([choose, pay].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
