import { createNamedTextField } from './createNamedTextField';

export const ControlledFirstNameField = createNamedTextField('firstName', {
  textInputProps: { autoComplete: 'given-name', textContentType: 'givenName', autoCapitalize: 'none' },
});

export const ControlledLastNameField = createNamedTextField('lastName', {
  textInputProps: { autoComplete: 'family-name', textContentType: 'familyName', autoCapitalize: 'none' },
});
