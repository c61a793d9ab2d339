import { z } from 'zod';
import { FORM_ERRORS } from './formErrors';

beforeAll(() => z.config(FORM_ERRORS));

const email = z.string().min(1).email();

it.each<[z.ZodType, unknown, string]>([
  [email, '', 'Ce champ est requis'],
  [email, undefined, 'Ce champ est requis'],
  [email, 'camille', 'Adresse e-mail invalide.'],
  [z.number(), '', 'Ce champ est requis'],
  [z.number(), null, 'Ce champ est requis'],
  [z.number(), 'douze', 'Doit être un nombre'],
  [z.enum(['M', 'F']), undefined, 'Ce champ est requis'],
  [z.string().min(1, 'Votre prénom'), '', 'Votre prénom'],
])('an invalid value gets a French message (case %#)', (schema, value, message) => {
  expect(schema.safeParse(value).error?.issues[0]?.message).toBe(message);
});
