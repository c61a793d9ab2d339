import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { getTheme } from '@/components/theme/theme';
import * as datePicker from '@/platform/date-picker';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { DateField } from './DateField';

jest.mock('@/platform/date-picker', () => ({
  __esModule: true,
  openDateDialog: jest.fn(),
  DateWheel: () => null,
}));
jest.mock('@/components/sheets/BottomModal', () => ({
  BottomModal: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('@/components/calendar/DateSheetButtons', () => ({
  DateSheetButtons: ({ onValidate }: { onValidate: () => void }) => <MockButton onPress={onValidate} />,
}));

const MockButton = ({ onPress }: { onPress: () => void }) => <Text onPress={onPress}>Valider</Text>;

const wrapper = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={getTheme(false)}>{children}</ThemeProvider>
);

test('a picked day is the same day in France, whatever hour the picker returns', () => {
  const onChange = jest.fn();
  render(<DateField label="Date" value={null} onChange={onChange} />, { wrapper });
  fireEvent.press(screen.getByLabelText('Date'));
  const { onChoose } = jest.mocked(datePicker.openDateDialog!).mock.lastCall![0];

  for (const hour of [0, 23]) {
    onChoose(new Date(2026, 0, 8, hour, 30));
    const [date] = onChange.mock.lastCall;
    expect(date.toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' })).toBe('08/01/2026');
  }
});

test('on iPhones, a day that has passed becomes the least day, which the wheel shows', () => {
  Object.assign(datePicker, { openDateDialog: undefined });
  const onChange = jest.fn();
  const limits = { minimumDate: new Date(2026, 0, 8, 15) };
  const passed = new Date(2026, 0, 5, 12);
  render(<DateField value={passed} onChange={onChange} dateTimePickerProps={limits} />, { wrapper });
  fireEvent.press(screen.getByText('Valider'));
  expect(onChange.mock.lastCall[0].toLocaleDateString('fr-FR')).toBe('08/01/2026');
});
