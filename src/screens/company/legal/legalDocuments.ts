import type { User } from '@/api/records/user';
import { optional, optionalTextSchema, ungroupedTextSchema } from '@/forms/schemas/rules';
import type { Translate } from '@/i18n/types';
import { isFuture } from 'date-fns/isFuture';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { z } from 'zod';
import { documentPickerAssetSchema } from '../../account/documents/ControlledDocumentPicker';
import { MAX_FILES } from '../../account/documents/uploadLegalDocuments';

/** In bytes. */
export const DOCUMENT_SIZES = { minSize: 1000, maxSize: 7_000_000 };

export function getDocumentsSchema(t: Translate, count = MAX_FILES) {
  return z.array(documentPickerAssetSchema).max(count, t('maxFiles', { ns: 'form', count }));
}

export function getLegalDocumentsValidationSchema(t: Translate) {
  const documents = getDocumentsSchema(t);
  return z.object({
    kbis: z.object({ documents, siret: optional(ungroupedTextSchema) }),
    transportLicense: z
      .object({ documents, expiryDate: optionalTextSchema })
      .superRefine(({ documents: files, expiryDate }, { addIssue }) => {
        const message = getExpiryDateFault({ isRequired: files.length > 0, expiryDate });
        if (message) addIssue({ code: 'custom', path: ['expiryDate'], message: t(message, { ns: 'form' }) });
      }),
    proInsurance: z.object({ documents }),
    termsOfService: z.object({
      documents: getDocumentsSchema(t, 1),
      shouldDeleteExistingTermsOfService: z.boolean(),
    }),
  });
}

export type LegalDocuments = z.output<ReturnType<typeof getLegalDocumentsValidationSchema>>;

interface ExpiryDate {
  isRequired: boolean;
  /** The expiry date as typed: "31/12/2027". */
  expiryDate?: string | null;
}

function getExpiryDateFault({ isRequired, expiryDate }: ExpiryDate) {
  if (!expiryDate) return isRequired ? 'required' : undefined;
  const day = parse(expiryDate, 'dd/MM/yyyy', new Date());
  if (!isValid(day)) return 'invalidDate';
  return isFuture(day) ? undefined : 'dateMustBeInFuture';
}

export function getLegalDocumentsFormDefaultValues(user: User) {
  return {
    kbis: { documents: [], siret: user.company?.siret ?? '' },
    transportLicense: { documents: [], expiryDate: '' },
    proInsurance: { documents: [] },
    termsOfService: { documents: [], shouldDeleteExistingTermsOfService: false },
  };
}
