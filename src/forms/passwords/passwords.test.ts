import { FORM_ERRORS } from '@/i18n/formErrors';
import { getTranslate } from '@/i18n/translate';
import { config } from 'zod';
import { getPasswordValidationSchema } from './getPasswordValidationSchema';
import { getWizardPasswordValidationSchema } from './getWizardPasswordValidationSchema';

config(FORM_ERRORS);

const t = getTranslate('authentication');

test.each([
  ['', 'Ce champ est requis'],
  [undefined, 'Ce champ est requis'],
  ['Aa1!', 'Doit faire au moins 8 caractères'],
  ['abcdefgh', 'Doit contenir au moins une lettre majuscule'],
  ['ABCDEFGH', 'Doit contenir au moins une lettre minuscule'],
  ['Abcdefgh', 'Doit contenir au moins un chiffre'],
  ['Abcdefg1', 'Doit contenir au moins un caractère spécial'],
  ['Abcdef1é', undefined],
  ['Velmaro1!', undefined],
])('both libraries say of the password "%s": %s', async (password, message) => {
  const wizardError = await getWizardPasswordValidationSchema(t)
    .validate(password, { abortEarly: false })
    .then(
      () => undefined,
      ({ errors }) => errors[0],
    );
  const { error } = getPasswordValidationSchema(t).safeParse(password);
  expect([wizardError, error?.issues[0]?.message]).toEqual([message, message]);
});
