import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Text, type TextProps } from './Text';

test.each<[TextProps, object]>([
  [{}, { fontSize: 15, lineHeight: 18.9, fontFamily: 'Euclid-Circular-A-Regular', color: '#7D7DA1' }],
  [
    { variant: 'heading1', fontFamily: 'bold' },
    { fontSize: 26, lineHeight: 32.76, fontFamily: 'Euclid-Circular-A-Bold' },
  ],
  [
    { variant: 'bodySmall', fontSize: 11 },
    { fontSize: 11, color: '#7D7DA1' },
  ],
  [{ color: 'error', customColor: 'primary' }, { color: '#0069D8' }],
])('a text with the properties %j has the style of the theme', (props, style) => {
  render(<Text {...props}>Lyon</Text>);
  expect(screen.getByText('Lyon')).toHaveStyle(style);
});

test('a nested text inherits every style that it does not set itself', () => {
  render(
    <Text variant="heading1">
      De <Text fontFamily="bold">Lyon</Text>
    </Text>,
  );
  const { fontSize, color } = Object.assign({}, ...[screen.getByText('Lyon').props.style].flat());
  expect([fontSize, color]).toEqual([undefined, undefined]);
  expect(screen.getByText('Lyon')).toHaveStyle({ fontFamily: 'Euclid-Circular-A-Bold' });
});

test('phones read out a text with the role "status" when it appears and when it changes', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  render(<Text role="status">Paiement en cours</Text>);
  screen.rerender(<Text role="status">Paiement validé</Text>);
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Paiement en cours', 'Paiement validé']);
});
