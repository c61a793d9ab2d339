import { IDENTITY_PROOF_TYPES } from '@/api/enumerations/documents';
import type { User } from '@/api/records/user';
import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { Box, type BoxProps } from '@/components/primitives/Box';
import { Text } from '@/components/primitives/Text';
import { ControlledImagesPicker } from '@/forms/fields/ControlledImagesPicker';
import { ControlledSelect } from '@/forms/fields/ControlledSelect';
import { useTranslation } from '@/i18n/useTranslation';
import { DocumentRules, DocumentsUsableFormat } from '../documents/DocumentRules';
import { DocumentValidationStatus } from '../documents/DocumentValidationStatus';
import { getIsDocumentSubmitted, getLatestDocument } from '../documents/userDocuments';
import type { PersonalInformations } from './personalInformations';

/** In bytes. */
const IDENTITY_IMAGE_SIZES = { minSize: 32_000, maxSize: 7_000_000 };
const { JPG, PNG } = DocumentsUsableFormat;

/** The identity document: the state of the latest one, and a photo picker while another one can be sent. */
export function IdentityFields({ user, ...props }: { user: User } & BoxProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'personalInformations.form.fields.identity' });
  const latestDocument = getLatestDocument({ documents: user.documents, type: 'IDENTITY_PROOF' });
  const status = latestDocument && <DocumentValidationStatus document={latestDocument} />;

  return (
    <Box {...props}>
      <FieldsSectionTitle>
        {t(user.role === 'customer' ? 'title.customer' : 'title.company')}
      </FieldsSectionTitle>
      {getIsDocumentSubmitted(latestDocument) ? (
        status
      ) : (
        <Box gap="m">
          <Text color="highlighted">{t('ensureRectoVerso')}</Text>
          <IdentityTypeField />
          <Text color="highlighted">{t('ensureCorrectName')}</Text>
          <DocumentRules formats={[JPG, PNG]} />
          {status}
          <ControlledImagesPicker<PersonalInformations>
            controllerName="identityDocument"
            {...IDENTITY_IMAGE_SIZES}
          />
        </Box>
      )}
    </Box>
  );
}

function IdentityTypeField() {
  const { t } = useTranslation('profile', {
    keyPrefix: 'personalInformations.form.fields.identity.fields.identityType',
  });
  const items = Object.fromEntries(IDENTITY_PROOF_TYPES.map((type) => [type, { label: t(`items.${type}`) }]));
  return (
    <ControlledSelect<PersonalInformations> controllerName="identityType" label={t('label')} items={items} />
  );
}
