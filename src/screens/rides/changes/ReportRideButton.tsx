import { apiClient } from '@/api/apiClient';
import { REPORT_REASONS, type ReportReason } from '@/api/enumerations/rides';
import { unwrap } from '@/api/unwrap';
import { ActionButton } from '@/components/actions/ActionButton';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { BottomModal } from '@/components/sheets/BottomModal';
import { DismissBottomModalButton } from '@/components/sheets/DismissBottomModalButton';
import { ModalTitle } from '@/components/sheets/ModalTitle';
import type { BottomModalHandle } from '@/components/sheets/types';
import { useBottomModal } from '@/components/sheets/useBottomModal';
import { useToast } from '@/components/toast/useToast';
import { log } from '@/core/log';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { useFormAction } from '@/forms/useFormAction';
import type { Translate, WithTranslation } from '@/i18n/types';
import { useTranslation } from '@/i18n/useTranslation';
import ReportIcon from '@assets/icons/report.svg';
import { zodResolver } from '@hookform/resolvers/zod';
import { useRef } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { z } from 'zod';

interface ReportRideButtonProps extends Omit<ButtonProps, 'onPress' | 'children'> {
  rideId: number;
}

/** Reports a ride that breaks the rules to the moderators. */
export function ReportRideButton({ rideId, ...props }: ReportRideButtonProps) {
  const { t } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.reportRide' });
  const { t: tCommons } = useTranslation();
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      <Button startIcon={ReportIcon} {...props} onPress={() => modal.current?.present()}>
        {t('buttonLabel')}
      </Button>
      <BottomModal ref={modal} name="report-ride">
        <ModalTitle>{t('modal.title')}</ModalTitle>
        <ReportRideForm rideId={rideId} />
        <DismissBottomModalButton variant="contained" color="secondary" marginTop="s">
          {tCommons('cancel')}
        </DismissBottomModalButton>
      </BottomModal>
    </>
  );
}

interface ReportedReason {
  reason: ReportReason;
}

function getReportRideFormSchema(t: Translate) {
  return z.object({ reason: z.enum(REPORT_REASONS, t('required', { ns: 'form' })) });
}

function ReportRideForm({ rideId }: { rideId: number }) {
  const { t } = useTranslation();
  const { t: tReport } = useTranslation('rides', { keyPrefix: 'ride.actions.commons.reportRide.modal' });
  const { showToast } = useToast();
  const { close } = useBottomModal();
  const form = useForm<ReportedReason>({
    resolver: zodResolver(getReportRideFormSchema(t)),
    reValidateMode: 'onSubmit',
  });
  const reason = useWatch({ control: form.control, name: 'reason' });
  const report = useFormAction({
    form,
    action: (values) => reportRide({ rideId, ...values, t }),
    onDone: async () => {
      await close();
      showToast({ type: 'success', title: tReport('toastSuccess') });
    },
    onFailed: () => showToast({ type: 'error', title: t('anErrorOccurred') }),
  });

  return (
    <FormProvider {...form}>
      <ControlledRadioButtons<ReportedReason>
        controllerName="reason"
        marginTop="s"
        aria-label={tReport('title')}
        items={Object.fromEntries(
          REPORT_REASONS.map((key) => [key, { label: tReport(`radioButtons.${key}`) }]),
        )}
      />
      <ActionButton action={report} variant="contained" marginTop="l" disabled={!reason}>
        {tReport('reportButton')}
      </ActionButton>
    </FormProvider>
  );
}

interface RideReport extends WithTranslation {
  rideId: number;
  reason: ReportReason;
}

async function reportRide({ t, ...report }: RideReport): Promise<void> {
  log('reportRide', 'Reporting ride...');
  unwrap(await apiClient.endpoints.rides.reportRide(report), t);
  log('reportRide', 'Ride reported successfully.');
}
