import type { Company, Ubo } from '@/api/records/company';
import type { User } from '@/api/records/user';
import { ShortDivider } from '@/components/page/Divider';
import { ScreenHeader } from '@/components/page/ScreenHeader';
import { useFetchStateElements } from '@/components/page/useFetchStateElements';
import { Box } from '@/components/primitives/Box';
import { GenericConfirmModal } from '@/components/sheets/GenericConfirmModal';
import type { BottomModalHandle } from '@/components/sheets/types';
import { followSections } from '@/forms/followRecord';
import { ScreenForm, useLeaveSavedForm } from '@/forms/ScreenForm';
import { useFormAction } from '@/forms/useFormAction';
import { useKeptForm } from '@/forms/useKeptForm';
import { useSyncFormFields } from '@/forms/wizard/useSyncFormFields';
import { useTranslation } from '@/i18n/useTranslation';
import { invalidateCurrentUser } from '@/queries/invalidate';
import { useUbos } from '@/queries/useUbos';
import { useCurrentUser } from '@/session/useCurrentUser';
import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { getCanUserHaveUbos } from '../../account/documents/userDocuments';
import { getCleanedAssociates, getDeclarationLook, MAX_ASSOCIATES } from './associates';
import {
  type CompanyInfos,
  GENERAL_FIELDS,
  getCompanyInfosDefaultValues,
  getCompanyInfosFormValidationSchema,
  getLockedGeneralFields,
} from './companyInfos';
import { GeneralInfosSection } from './GeneralInfosSection';
import { UBOSection } from './UBOSection';
import { updateCompanyInfosMutation } from './updateCompanyInfos';

export function CompanyInfosScreen() {
  const { t } = useTranslation('profile', { keyPrefix: 'companyInfos' });
  const { currentUser } = useCurrentUser();
  const { data: ubos, isLoading, error, refetch } = useUbos({ companyId: currentUser?.company_id });
  const company = currentUser?.company;
  const missing = useFetchStateElements({
    isLoading,
    error: !ubos || !company ? (error ?? true) : null,
    refetch,
  });
  return (
    <Box flex={1} backgroundColor="background">
      <ScreenHeader showGoBackTouchable label={t('screenHeaderTitle')} />
      {missing ??
        (currentUser && company && ubos && (
          <CompanyInfosForm user={currentUser} company={company} ubos={ubos} />
        ))}
    </Box>
  );
}

/** All fields but the documents, whose files do not outlive the app. */
const KEPT_FIELDS = [
  ...GENERAL_FIELDS.map((field) => `general.${field}` as const),
  'ubo.associates',
] as const;

interface CompanyInfosFormProps {
  user: User;
  company: Company;
  ubos: Ubo[];
}

function CompanyInfosForm({ user, company, ubos }: CompanyInfosFormProps) {
  const { t } = useTranslation('profile', { keyPrefix: 'companyInfos' });
  const confirmModal = useRef<BottomModalHandle>(null);
  const canHaveUbos = getCanUserHaveUbos(user);
  const canEditUbos = canHaveUbos && getDeclarationLook(ubos).canEdit;
  const lockedFields = getLockedGeneralFields(company, user.documents);
  const savedValues = getCompanyInfosDefaultValues({ company, ubos });
  const { form, forget } = useKeptForm({
    name: 'company',
    values: savedValues,
    keptFields: KEPT_FIELDS,
    follow: followSections,
    resolver: zodResolver(getCompanyInfosFormValidationSchema({ canEditUbos, t })),
    reValidateMode: 'onSubmit',
  });
  const leave = useLeaveSavedForm(forget);
  // Show the record in locked fields, even if the user had typed in them before a document or a declaration locked
  // them.
  useSyncFormFields(
    [
      ...lockedFields.map((name) => [`general.${name}`, savedValues.general[name]] as const),
      ...(canEditUbos ? [] : [['ubo.associates', savedValues.ubo.associates] as const]),
    ],
    form.setValue,
  );
  const save = useFormAction({
    form,
    action: (values: CompanyInfos) =>
      updateCompanyInfosMutation({
        user,
        company,
        values,
        currentUbos: ubos,
        onUboAdded: (index, { id }) => form.setValue(`ubo.associates.${index}.id`, id),
        t,
      }),
    onDone: () => {
      void invalidateCurrentUser();
      leave(t('success'));
    },
    // Close the sheet: the form below it shows the error.
    onFailed: () => confirmModal.current?.dismiss(),
  });

  /** Whether to ask if all owners are entered before their declaration is sent. */
  const mustConfirm = ({ ubo }: CompanyInfos) => {
    const count = getCleanedAssociates(ubo.associates).length;
    return canEditUbos && count > 0 && count < MAX_ASSOCIATES;
  };
  const saveOrConfirm = {
    ...save,
    run: async () => {
      let isDone = false;
      await form.handleSubmit(async (values) => {
        if (mustConfirm(values)) confirmModal.current?.present();
        else isDone = await save.run();
      })();
      return isDone;
    },
  };

  return (
    <>
      <ScreenForm form={form} save={saveOrConfirm} gap="lToXl">
        <GeneralInfosSection lockedFields={lockedFields} />
        {canHaveUbos && (
          <>
            <ShortDivider marginVertical="none" />
            <UBOSection declaration={getDeclarationLook(ubos)} />
          </>
        )}
      </ScreenForm>
      <GenericConfirmModal
        ref={confirmModal}
        action={save}
        title={t('confirmUboDeclarationSubmissionModal.title')}
        content={t('confirmUboDeclarationSubmissionModal.content')}
        confirmLabel={t('confirmUboDeclarationSubmissionModal.confirmLabel')}
        cancelLabel={t('confirmUboDeclarationSubmissionModal.cancelLabel')}
      />
    </>
  );
}
