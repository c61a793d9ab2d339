import type { ReactElement } from 'react';
import { ControlledAddressFields } from './ControlledAddressFields';
import { ControlledTextField } from './ControlledTextField';

interface Values {
  name: string;
  home: { city: string };
}

test('a field accepts only names of its form', () => {
  // The compiler checks these fields. It also fails where an expected error is missing.
  const fields: Record<string, ReactElement> = {
    ofItsForm: <ControlledTextField<Values> controllerName="home.city" />,
    // @ts-expect-error The form has no such value.
    misspelt: <ControlledTextField<Values> controllerName="home.ctiy" />,
    // @ts-expect-error Without the type of its values, a field accepts no name.
    ofNoForm: <ControlledTextField controllerName="home.city" />,
    ofItsPart: <ControlledAddressFields<Values> path="home." />,
    // @ts-expect-error There is no address.
    ofAnotherPart: <ControlledAddressFields<Values> path="name." />,
  };
  expect(Object.keys(fields)).toHaveLength(5);
});
