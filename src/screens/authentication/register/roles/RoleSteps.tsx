import { FieldsSectionTitle } from '@/components/page/FieldsSectionTitle';
import { ControlledRadioButtons } from '@/forms/fields/ControlledRadioButtons';
import { StepFooter } from '@/forms/wizard/StepFooter';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsSignedIn, useShouldSelectCustomerRole } from '@/session/useCurrentUser';
import { RegisterProgressionStepper, RegisterStepLayout } from '../RegisterStepLayout';
import { CUSTOMER_OR_PRO_KINDS_VALUES, SENDER_OR_RIDER_KINDS_VALUES } from './roleStepsData';

export function SenderOrRiderStep() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.senderOrRider' });
  const isOpen = useShouldSelectCustomerRole();
  return (
    <KindStep
      isOpen={isOpen}
      title={t('title')}
      kinds={SENDER_OR_RIDER_KINDS_VALUES}
      getLabel={(kind) => t(`fields.kind.kinds.${kind}`)}
    />
  );
}

export function CustomerOrProStep() {
  const { t } = useTranslation('authentication', { keyPrefix: 'register.steps.customerOrPro' });
  return (
    <KindStep
      title={t('title')}
      kinds={CUSTOMER_OR_PRO_KINDS_VALUES}
      getLabel={(kind) => t(`fields.kind.kinds.${kind}`)}
    />
  );
}

interface KindStepProps<Kind extends string> {
  /** Whether a user whose account exists can still change the choice. */
  isOpen?: boolean;
  title: string;
  kinds: readonly Kind[];
  getLabel: (kind: Kind) => string;
}

/** A step with one choice. It is disabled for an existing account, which has a role already. */
function KindStep<Kind extends string>({ isOpen = false, title, kinds, getLabel }: KindStepProps<Kind>) {
  const isMade = useIsSignedIn() && !isOpen;
  const items = kinds.map((kind) => [kind, { label: getLabel(kind), disabled: isMade }]);
  return (
    <RegisterStepLayout footer={<StepFooter />}>
      <RegisterProgressionStepper />
      <FieldsSectionTitle>{title}</FieldsSectionTitle>
      <ControlledRadioButtons<{ kind: string }>
        aria-label={title}
        controllerName="kind"
        variant="row"
        items={Object.fromEntries(items)}
      />
    </RegisterStepLayout>
  );
}
