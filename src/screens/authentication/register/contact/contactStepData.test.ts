import { createValue } from '@/forms/phone/readTypedPhoneNumber';
import { getTranslate } from '@/i18n/translate';
import { ContactStepSubStep, getContactStepDefaultValues, getContactStepSchema } from './contactStepData';

test.each([
  [ContactStepSubStep.VerifyCode, '939 265 ', '939265'],
  [ContactStepSubStep.VerifyCode, '', 'Ce champ est requis'],
  [ContactStepSubStep.VerifyCode, '93 92', 'Doit faire exactement 6 caractères'],
  [ContactStepSubStep.Phone, '', null],
])('in the sub-step "%s", the code "%s" gives the value or error %p', (subStep, code, result) => {
  const phone = createValue('0612345678', 'fr');
  const { data, error } = getContactStepSchema({ t: getTranslate('form') }).safeParse({
    ...getContactStepDefaultValues(),
    phone,
    subStep,
    code,
  });
  expect(data ? data.code : error?.issues[0]?.message).toBe(result);
});
