import { IDENTITY_PROOF_TYPES, type IdentityProofType } from '@/api/enumerations/documents';
import { USER_GENDERS } from '@/api/enumerations/users';
import type { User, UserChanges } from '@/api/records/user';
import { getCountryCodeFromName, getCountryNameFromCode } from '@/forms/countriesData';
import { emailSchema, getNameSchema, textSchema } from '@/forms/schemas/rules';
import type { Translate } from '@/i18n/types';
import type { PickedImage } from '@/platform/picked-images';
import { z } from 'zod';
import { MAX_FILES } from '../documents/uploadLegalDocuments';
import { getDeniedReason, getLatestDocument } from '../documents/userDocuments';
import { checkIfDocumentIsValid } from '../home/profileCompletion';

const IDENTITY_FIELDS = ['firstname', 'lastname', 'birthdate', 'nationality'] as const;
const VERIFIED_FIELDS = ['gender', 'business_name'] as const;

export type LockedField = (typeof IDENTITY_FIELDS | typeof VERIFIED_FIELDS)[number];

type Locks = Pick<User, 'kyc_validated' | 'documents'>;

/**
 * The fields that a validated identity document has proved are locked, unless a newer document was refused because it
 * does not match them.
 */
export function getLockedFields({ kyc_validated, documents }: Locks): LockedField[] {
  const latestProof = getLatestDocument({ documents, type: 'IDENTITY_PROOF' });
  const isContradicted =
    latestProof?.state === 'failed' && getDeniedReason(latestProof) === 'do_not_match_user_data';
  const isProved = checkIfDocumentIsValid({ profileKey: 'IDENTITY_PROOF', profileDocuments: documents });
  return [...(isProved && !isContradicted ? IDENTITY_FIELDS : []), ...(kyc_validated ? VERIFIED_FIELDS : [])];
}

/** Fields have the server's names, so that its errors show under them. */
export const getPersonalInformationsDefaultValues = (user: User) => ({
  gender: user.gender,
  firstname: user.firstname,
  lastname: user.lastname,
  birthdate: user.birthdate,
  nationality: user.nationality && getCountryNameFromCode(user.nationality),
  email: user.email,
  business_name: user.business_name,
  identityType: 'ci' as IdentityProofType,
  identityDocument: [] as PickedImage[],
});

type FormValues = ReturnType<typeof getPersonalInformationsDefaultValues>;

/** Locked fields are neither validated nor sent. */
export function getPersonalInformationsFormSchema({ t, user }: { t: Translate; user: User }) {
  const rules: Record<keyof FormValues, z.ZodType> = {
    gender: z.enum(USER_GENDERS),
    firstname: getNameSchema(t),
    lastname: getNameSchema(t),
    birthdate: textSchema,
    nationality: textSchema.transform(getCountryCodeFromName),
    email: emailSchema,
    business_name: textSchema,
    identityType: z.enum(IDENTITY_PROOF_TYPES),
    identityDocument: z
      .array(z.custom<PickedImage>())
      .max(MAX_FILES, t('maxFiles', { ns: 'form', count: MAX_FILES })),
  };
  const left: string[] = getLockedFields(user);
  if (user.role !== 'shop_owner') left.push('business_name');
  const checkedRules = Object.entries(rules).filter(([name]) => !left.includes(name));
  // Cast the schema to its type, which TypeScript cannot infer because the fields are chosen at run time.
  return z.object(Object.fromEntries(checkedRules)) as unknown as z.ZodType<PersonalInformations, FormValues>;
}

export type PersonalInformations = Partial<
  Pick<UserChanges, LockedField | 'email'> & {
    identityType: IdentityProofType;
    identityDocument: PickedImage[];
  }
>;
