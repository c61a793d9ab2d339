import type { UboDeclarationState } from '@/api/enumerations/documents';
import type { Ubo, UboFields } from '@/api/records/company';
import { getCountryCodeFromName, getCountryNameFromCode } from '@/forms/countriesData';
import { optionalTextSchema } from '@/forms/schemas/rules';
import type { WithTranslation } from '@/i18n/types';
import { z } from 'zod';

/** The most owners that a declaration takes: each of them holds more than about a quarter of the company. */
export const MAX_ASSOCIATES = 4;

/** The server's name of each form field. */
export const ASSOCIATE_KEYS = {
  firstName: 'firstname',
  lastName: 'lastname',
  address: 'address1',
  postalCode: 'postal_code',
  city: 'city',
  country: 'country',
  birthDate: 'birthdate',
  birthCity: 'birthplace_city',
  birthCountry: 'birthplace_country',
  nationality: 'nationality',
} as const satisfies Record<string, keyof UboFields>;

type AssociateField = keyof typeof ASSOCIATE_KEYS;
const FIELDS = Object.keys(ASSOCIATE_KEYS) as AssociateField[];

/** Fields that hold a country's name in the form and its two-letter code on the server. */
const COUNTRY_FIELDS: AssociateField[] = ['country', 'birthCountry', 'nationality'];

export type AssociateValues = Partial<Record<AssociateField, string | null>> & {
  /** The owner's id, missing until the owner is saved on the server. */
  id?: number;
};

const mapFields = <Value>(getValue: (field: AssociateField) => Value) =>
  Object.fromEntries(FIELDS.map((field) => [field, getValue(field)])) as Record<AssociateField, Value>;

export const DEFAULT_ASSOCIATE: AssociateValues = mapFields(() => '');

export function getAssociateValues(ubo: Ubo): AssociateValues {
  const read = (field: AssociateField) => {
    // Accept missing fields, which the server's records may have, whatever the type says.
    const value = (ubo[ASSOCIATE_KEYS[field]] as string | null) ?? '';
    return COUNTRY_FIELDS.includes(field) ? getCountryNameFromCode(value) : value;
  };
  return { id: ubo.id, ...mapFields(read) };
}

export function transformAssociateValuesToUbo(values: AssociateValues): UboFields {
  const write = (field: AssociateField) => {
    const value = values[field] ?? '';
    return COUNTRY_FIELDS.includes(field) ? getCountryCodeFromName(value).toUpperCase() : value;
  };
  return Object.fromEntries(FIELDS.map((field) => [ASSOCIATE_KEYS[field], write(field)])) as UboFields;
}

/** Whether the block is empty. An owner who is saved on the server never counts as empty: they are removed instead. */
export function isNobody({ id, ...values }: AssociateValues): boolean {
  return id === undefined && FIELDS.every((field) => !values[field]?.trim());
}

export function getCleanedAssociates(associates: AssociateValues[]): AssociateValues[] {
  return associates.filter((associate) => !isNobody(associate));
}

export function getAssociatesSchema({ canEditUbos, t }: { canEditUbos: boolean } & WithTranslation) {
  const associate = z
    .object({ id: z.number().optional(), ...mapFields(() => optionalTextSchema) })
    .superRefine((values, { addIssue }) => {
      // The user cannot correct fields that are locked or hidden: do not validate them.
      if (!canEditUbos || isNobody(values)) return;
      for (const field of FIELDS) {
        if (!values[field])
          addIssue({ code: 'custom', path: [field], message: t('required', { ns: 'form' }) });
      }
    });
  return z.array(associate).min(1, t('minAssociates', { ns: 'form', min: 1 }));
}

interface DeclarationLook {
  card?: {
    color: 'secondary' | 'success' | 'error';
    text: 'waiting' | 'validated' | 'refused' | 'incomplete';
  };
  canEdit: boolean;
}

const WAITING: DeclarationLook = { card: { color: 'secondary', text: 'waiting' }, canEdit: false };

const DECLARATION_LOOKS: Record<UboDeclarationState, DeclarationLook> = {
  new: { canEdit: true },
  enqueued: WAITING,
  created: WAITING,
  asked: WAITING,
  validated: { card: { color: 'success', text: 'validated' }, canEdit: false },
  refused: { card: { color: 'error', text: 'refused' }, canEdit: true },
  incompleted: { card: { color: 'error', text: 'incomplete' }, canEdit: true },
};

/** How the state of the declaration shows, and whether owners can be edited. In an unknown state they cannot. */
export function getDeclarationLook(ubos: Ubo[]): DeclarationLook {
  const state = ubos[0]?.ubo_declaration?.state;
  return state ? (DECLARATION_LOOKS[state] ?? { canEdit: false }) : { canEdit: true };
}
