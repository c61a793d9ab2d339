import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { getTheme } from '@/components/theme/theme';
import { ControlledPostalCodeField } from '@/forms/fields/namedTextFields';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import '@/i18n/signedInTexts';
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { OfferPriceField } from './OfferPriceField';

interface Values {
  number?: unknown;
}

const NAME = { controllerName: 'number', label: 'Nombre' } as const;

const FIELDS = {
  price: <OfferPriceField<Values> {...NAME} />,
  number: <ControlledTextField<Values> {...NAME} isNumber />,
  digits: <ControlledPostalCodeField<Values> {...NAME} />,
};

function renderInForm(field: ReactElement) {
  const form = renderHook(() => useForm<Values>()).result.current;
  render(
    <ThemeProvider theme={getTheme(false)}>
      <FormProvider {...form}>{field}</FormProvider>
    </ThemeProvider>,
  );
  return form;
}

const getInput = () => screen.getByLabelText('Nombre', { exact: true });
const getText = (): string => getInput().props.value;

describe.each([
  ['key by key', (text: string) => [...text]],
  ['at once', (text: string) => [text]],
])('typed %s', (_way, split) => {
  test.each([
    ['price', '42,50', '42,', 4200, '42'],
    ['price', ',50', '0,', 100, '1'],
    ['price', '1 200', '1200', 120_000, '1200'],
    ['price', '60-70', '60-', 6000, '60'],
    ['price', '060', '60', 6000, '60'],
    ['price', '0', '0', 100, '1'],
    ['number', '20.5', '20.', 20, '20'],
    ['number', '0,5', '0,', 0, ''],
    ['number', ',5', '0,', 0, ''],
    ['number', '12a', '12a', 12, '12'],
    ['number', '40/45', '40/', 40, '40'],
    ['number', '25 m3', '25m', 25, '25'],
    ['number', '20 - 30', '20-', 20, '20'],
    ['digits', '075,12', '075,', '075', '075'],
    ['digits', '69 007-009', '69007-', '69007', '69007'],
  ] as const)('a %s of "%s" shows "%s" and is %s', (kind, text, typed, value, left) => {
    const form = renderInForm(FIELDS[kind]);
    for (const part of split(text)) fireEvent.changeText(getInput(), getText() + part);
    expect([getText(), form.getValues('number')]).toEqual([typed, value]);

    fireEvent(getInput(), 'blur');
    expect([getText(), form.getValues('number')]).toEqual([left, value]);
  });
});

test('a price typed up to its comma loses the comma when a button raises it', () => {
  renderInForm(FIELDS.price);
  fireEvent.changeText(getInput(), '42,');
  fireEvent.press(screen.getByLabelText('Augmenter le prix'));
  expect(getText()).toBe('43');
});
