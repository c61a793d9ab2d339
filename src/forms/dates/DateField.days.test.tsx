import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { getTheme } from '@/components/theme/theme';
import { openDateDialog } from '@/platform/date-picker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DateField } from './DateField';

jest.mock('@/platform/date-picker', () => ({ openDateDialog: jest.fn(), DateWheel: () => null }));

test('a picked day is the same day in France, whatever hour the picker returns', () => {
  const onChange = jest.fn();
  render(<DateField label="Date" value={null} onChange={onChange} />, {
    wrapper: ({ children }) => <ThemeProvider theme={getTheme(false)}>{children}</ThemeProvider>,
  });
  fireEvent.press(screen.getByLabelText('Date'));
  const { onChoose } = jest.mocked(openDateDialog!).mock.lastCall![0];

  for (const hour of [0, 23]) {
    onChoose(new Date(2026, 0, 8, hour, 30));
    const [date] = onChange.mock.lastCall;
    expect(date.toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' })).toBe('08/01/2026');
  }
});
