import type { User } from '@/api/records/user';
import { ACCESSIBILITY_NAMES } from '@/components/accessibilityNames';
import { OpenBrowserLink } from '@/components/page/OpenBrowserLink';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { Box } from '@/components/primitives/Box';
import { ControlledTextField } from '@/forms/fields/ControlledTextField';
import { MASKS } from '@/forms/masks';
import { ScreenForm, useLeaveSavedForm } from '@/forms/ScreenForm';
import { useFormAction } from '@/forms/useFormAction';
import { useSavedForm } from '@/forms/useSavedForm';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { useCurrentUser } from '@/session/useCurrentUser';
import { zodResolver } from '@hookform/resolvers/zod';
import { DocumentRules } from '../../account/documents/DocumentRules';
import { CompanyDocument } from '../CompanyDocument';
import {
  getLegalDocumentsFormDefaultValues,
  getLegalDocumentsValidationSchema,
  type LegalDocuments,
} from './legalDocuments';
import { TermsOfServiceSection } from './TermsOfServiceSection';
import { updateLegalDocuments } from './updateLegalDocuments';

/** Site on which companies order the extract of their registration. */
const MONIDENUM_URL = 'https://monidenum.fr';

const KEY_PREFIX = 'legalDocuments.sections';

/** The documents that a transport company must provide, besides the identity of its owner. */
export function LegalDocumentsScreen() {
  const { t } = useTranslation('profile', { keyPrefix: 'legalDocuments' });
  const { currentUser } = useCurrentUser();
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      {currentUser && <LegalDocumentsForm user={currentUser} />}
    </Box>
  );
}

function LegalDocumentsForm({ user }: { user: User }) {
  const { t } = useTranslation('profile', { keyPrefix: 'legalDocuments' });
  const leave = useLeaveSavedForm();
  const form = useSavedForm({
    values: getLegalDocumentsFormDefaultValues(user),
    resolver: zodResolver(getLegalDocumentsValidationSchema(t)),
    reValidateMode: 'onSubmit',
  });
  const save = useFormAction({
    form,
    action: (values: LegalDocuments) => updateLegalDocuments({ user, values, t }),
    onDone: () => {
      void invalidateCurrentUser();
      leave(t('success'));
    },
  });

  return (
    <ScreenForm form={form} save={save} gap="lToXl">
      <DocumentRules />
      <KBisSection />
      <TransportLicenseSection />
      <ProInsuranceSection />
      <TermsOfServiceSection path={user.company?.term_of_service_url} />
    </ScreenForm>
  );
}

function KBisSection() {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.kbis` });
  const { t: tGeneral } = useTranslation('profile', { keyPrefix: 'companyInfos.sections.general.fields' });
  return (
    <CompanyDocument<LegalDocuments>
      type="REGISTRATION_PROOF"
      title={t('title')}
      hint={
        <RichText
          t={t}
          i18nKey="hint"
          components={{ MonIdenumLink: <OpenBrowserLink color="highlighted" url={MONIDENUM_URL} /> }}
        />
      }
      controllerName="kbis.documents"
    >
      <ControlledTextField<LegalDocuments>
        controllerName="kbis.siret"
        textFieldProps={{
          textInputProps: {
            'aria-label': tGeneral('siret.label'),
            placeholder: t('fields.siret.placeholder'),
            keyboardType: 'numeric',
          },
        }}
      />
    </CompanyDocument>
  );
}

function TransportLicenseSection() {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.transportLicense` });
  return (
    <CompanyDocument<LegalDocuments>
      type="DRIVING_LICENCE"
      title={t('title')}
      hint={t('hint')}
      controllerName="transportLicense.documents"
    >
      <ControlledTextField<LegalDocuments>
        controllerName="transportLicense.expiryDate"
        textFieldProps={{
          textInputProps: {
            'aria-label': ACCESSIBILITY_NAMES.expiryDate,
            placeholder: t('fields.expiryDate.placeholder'),
            keyboardType: 'numeric',
            useMask: true,
            mask: MASKS.date,
          },
        }}
      />
    </CompanyDocument>
  );
}

function ProInsuranceSection() {
  const { t } = useTranslation('profile', { keyPrefix: `${KEY_PREFIX}.proInsurance` });
  return (
    <CompanyDocument<LegalDocuments>
      type="PRO_INSURANCE"
      title={t('title')}
      hint={t('hint')}
      controllerName="proInsurance.documents"
    />
  );
}
