import type { Ride } from '@/api/records/ride';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { getTheme } from '@/components/theme/theme';
import '@/i18n/signedInTexts';
import { render, screen } from '@testing-library/react-native';
import { OffersMadeByOthers } from './OffersMadeByOthers';

test.each<[string, Partial<Ride>, string | null]>([
  ['nobody', {}, 'Personne ne s’est encore proposé, soyez le premier !'],
  ['only the viewer', { current_offer_id: 3 }, null],
  ['others', { offers_made_by_others_count: 2 }, '2 propositions en cours'],
  [
    'the viewer and one more',
    { offers_made_by_others_count: 1, current_offer_id: 3 },
    '1 proposition en cours',
  ],
  ['nobody, the ride being completed', { state: 'completed' }, null],
  ['others, the ride being booked', { state: 'in_progress', offers_made_by_others_count: 2 }, null],
])('the line about other offers on a ride with offers from: %s', (_, fields, text) => {
  const ride = { state: 'published', offers_made_by_others_count: 0, ...fields } as Ride;
  render(<OffersMadeByOthers ride={ride} testID="line" />, {
    wrapper: ({ children }) => <ThemeProvider theme={getTheme(false)}>{children}</ThemeProvider>,
  });
  if (text) expect(screen.getByTestId('line')).toHaveTextContent(text);
  else expect(screen.queryByTestId('line')).toBeNull();
});
